namespace Morvesk;

/// <summary>Shows the blows of a fight on the board. If there is a close-up, they wait for its end.</summary>
sealed class CommandAttack(Node node) : BattleCommandBase(node)
{
    const int EffectAttack = 1;

    public override async Task LogCoroutineCommand()
    {
        var pairs = unitValue.Chunk(2).Where(pair => pair.Length == 2).ToArray();
        foreach (var pair in pairs)
        {
            CorrectGuardDamage(pair[1]);
            await BattleStart(pair[0], pair[1]);
        }
        if (pairs.Length == 1)
            await Seconds(0.2f);
        if (BattleData.battleScene && pairs is [[var first, var second], ..])
        {
            BattleData.SetUnitA(first);
            BattleData.SetUnitT(second);
            foreach (var value in unitValue)
            {
                BattleData.SetUnitA(value);
                BattleData.SetUnitT(value);
            }
        }
    }

    /// <summary>For a guard, the record states what its leader would have lost. The guard's own shield or armour may have reduced it.</summary>
    void CorrectGuardDamage(UnitValue target)
    {
        if (target is { unit: { } guard, value: { units: { } record, hpDown: >= 0 } blow } && !BattleData.fighters.Contains(guard))
            blow.hpDown = Math.Max(0, guard.NowHP - record.HP());
    }

    async Task BattleStart(UnitValue attacker, UnitValue target)
    {
        BattleData.leaderDead = target.IsDeadLeader || attacker.IsDeadLeader;
        var isSceneEnabled = LocalStore.GetBattleScene() && BattleSettings.vsmode == BattleSettings.VS_MODE.NPC;
        if (param == EffectAttack || !BattleData.leaderDead && !isSceneEnabled)
        {
            await UnitActionPlayer.PlayBoardBattle(attacker, target, BattleData.IsRanged);
            return;
        }
        if (attacker.IsDeadLeader)
            GameManager.SetFinishUnit(target.unit);
        if (target.IsDeadLeader)
            GameManager.SetFinishUnit(attacker.unit);
        BattleData.AddHit(target);
        if (BattleData.battleScene)
            return;
        BattleData.battleScene = true;
        BattleData.battleActor = actor;
    }
}
