using staticdata;

namespace Morvesk;

/// <summary>Plays a fight as a close-up, with the troops of both units.</summary>
sealed class BattleManager : BattlePart, IBattleManager
{
    bool isSceneOver;

    public BattleManager(Node node) : base(node)
    {
        Stage.Register<IBattleManager>(this);
        Stage.Register(this);
    }

    /// <summary>Loads the figures of leaders and common soldiers in advance, since nearly every battle ends with a leader's fall.</summary>
    public Task PreloadFigures()
    {
        var leaders = new[] { GameManager.GetMyLeader().model, GameManager.GetLeader(BattleData.enemyActor).model }.OfType<Model>();
        var soldiers = GameManager.game.data.allCards.Select(card => card.sdata.zouhyou_id).Distinct()
            .Select(id => Array.Find(SD.sd_Model, row => row.ID == id)).OfType<Model>().SelectMany(static model => new[] { (model, model.player_unit), (model, model.enemy_unit) });
        return All(leaders.Select(static model => (model, model.scene_player)).Concat(soldiers)
            .Select(figure => Stage.Assets.Load<PuppetSheet>(figure.model.AssetBundle(), figure.Item2, owner: this)));
    }

    public void PreloadFight(UnitParams attacker, UnitParams target)
    {
        if (LocalStore.GetBattleScene() || IsFallenLeader(attacker) || IsFallenLeader(target))
            CloseUp.Preload(attacker, target);

        // The engine is ahead of what is shown, and already knows the outcome.
        static bool IsFallenLeader(UnitParams unit) => unit.qaUnit.isdead && unit.qaUnit.soldier.IsLeader();
    }

    public async Task PlayBattle(BattleData data)
    {
        if (data.unitA is not { unit.model: not null } unitA || data.unitT is not { unit.model: not null } unitT)
            return;
        GameLock.SetMask();
        try
        {
            await CloseUp.Play("Fight", node => Show(node, unitA, unitT), canSkip: !unitA.IsDeadLeader && !unitT.IsDeadLeader);
        }
        finally
        {
            GameLock.ReleaseMask();
        }
        // Repeat the losses on the board.
        foreach (var (target, before) in data.hits)
        {
            if (target.value.hpDown is not (>= 0 and var damage))
                continue;
            // A skill may already have shown a newer state.
            if (target.unit!.ShownRecord == before)
                target.unit.UpdateParam(target.value.units!);
            UnitActionPlayer.PlayDamage(target, damage, data.IsRanged, shake: false);
        }
    }

    public void SceneEnd() => isSceneOver = true;

    async Task Show(Node node, UnitValue unitA, UnitValue unitT)
    {
        var scene = new BattleSceneManager(node);
        var events = new BattleSceneEvent(node);
        var (own, other) = unitA.value.units!.owner == BattleData.myActor ? (unitA, unitT) : (unitT, unitA);
        var (player, enemy) = (new Troop(scene.PlayerSide, own, isOwn: true), new Troop(scene.EnemySide, other, isOwn: false));
        (player.WillStrike, enemy.WillStrike) = (enemy.DamageTaken is not null, player.DamageTaken is not null);
        await scene.SetPlayerData(player, enemy);
        if (player.IsEmpty && enemy.IsEmpty)
            return;
        events.SetPlayerEvent(CreateEvents(player, enemy, scene));
        events.SetEnemyEvent(CreateEvents(enemy, player, scene));

        SoundManager.PlaySE(SE.TroopClash);
        var animator = new Animator(node, FightClips.Machine);
        _ = new BattleState(animator);
        animator.Set("BattleStart_Visible", player.IsDyingLeader || enemy.IsDyingLeader);
        animator.Set("PlayerFalls", player.IsDyingLeader);
        // The attacker here is whoever strikes first, which may be the unit that was attacked.
        animator.Set("Player", unitA == own);
        animator.Set("IsAnswered", (unitA == own ? enemy : player).WillStrike);
        animator.Set("AttackType", FightClips.GetAttackType(unitA.unit!.model!, unitT.unit!.model!, BattleData.IsRanged,
            hasCounterattack: player.WillStrike && enemy.WillStrike));
        isSceneOver = false;
        animator.Trigger("SceneStart");
        await Until(() => isSceneOver);
    }

    SideEvents CreateEvents(Troop troop, Troop other, BattleSceneManager scene) => new(troop.Idle, troop.Charge, () =>
    {
        troop.Damage();
        other.FinishStrike();
        scene.ShowHitEffects(troop);
    }, troop.Combat, troop.Ability);
}
