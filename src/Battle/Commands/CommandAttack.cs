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
            TellOwnLoss(pair[1]);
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
    void TellOwnLoss(UnitValue struck)
    {
        if (struck is { unit: { } guard, value: { units: { } record, hpDown: >= 0 } blow } && !BattleData.fighters.Contains(guard))
            blow.hpDown = Math.Max(0, guard.NowHP - record.HP());
    }

    async Task BattleStart(UnitValue striker, UnitValue struck)
    {
        BattleData.leaderDead = struck.IsFallenLeader || striker.IsFallenLeader;
        var wantsScenes = LocalStore.GetBattleScene() && BattleSettings.vsmode == BattleSettings.VS_MODE.NPC;
        if (param == EffectAttack || !BattleData.leaderDead && !wantsScenes)
        {
            await UnitActionPlayer.PlayBoardBattle(striker, struck, BattleData.IsRanged);
            return;
        }
        if (striker.IsFallenLeader)
            GameManager.SetFinishUnit(struck.unit);
        if (struck.IsFallenLeader)
            GameManager.SetFinishUnit(striker.unit);
        BattleData.AddBlow(struck);
        if (BattleData.battleScene)
            return;
        BattleData.battleScene = true;
        BattleData.battleActor = actor;
    }
}
