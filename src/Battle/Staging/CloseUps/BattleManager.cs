using staticdata;

namespace Morvesk;

/// <summary>Plays a fight as a close-up, with the troops of both units.</summary>
sealed class BattleManager : BattlePart, IBattleManager
{
    bool isSceneOver;

    public BattleManager(Node node) : base(node)
    {
        Stage.Put<IBattleManager>(this);
        Stage.Put(this);
    }

    /// <summary>Loads the figures of leaders and common soldiers in advance, since nearly every battle ends with a leader's fall.</summary>
    public Task Prepare()
    {
        var leaders = new[] { GameManager.GetMyLeader().model, GameManager.GetLeader(BattleData.enemyActor).model }.OfType<Model>();
        var soldiers = GameManager.game.data.allCards.Select(card => card.sdata.zouhyou_id).Distinct()
            .Select(id => Array.Find(SD.sd_Model, row => row.ID == id)).OfType<Model>().SelectMany(static model => new[] { (model, model.player_unit), (model, model.enemy_unit) });
        return All(leaders.Select(static model => (model, model.scene_player)).Concat(soldiers)
            .Select(figure => Stage.Assets.Load<PuppetSheet>(figure.model.AssetBundle(), figure.Item2, owner: this)));
    }

    public void Expect(UnitParams attacker, UnitParams target)
    {
        if (LocalStore.GetBattleScene() || IsFallenLeader(attacker) || IsFallenLeader(target))
            CloseUp.Expect(attacker, target);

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
            await CloseUp.Play("Fight", node => Show(node, unitA, unitT), canSkip: !unitA.IsFallenLeader && !unitT.IsFallenLeader);
        }
        finally
        {
            GameLock.ReleaseMask();
        }
        // Repeat the losses on the board.
        foreach (var (struck, before) in data.blows)
        {
            if (struck.value.hpDown is not (>= 0 and var loss))
                continue;
            // A skill may already have shown a newer state.
            if (struck.unit!.Told == before)
                struck.unit.UpdateParam(struck.value.units!);
            UnitActionPlayer.PlayDamage(struck, loss, data.IsRanged, shake: false);
        }
    }

    public void SceneEnd() => isSceneOver = true;

    async Task Show(Node node, UnitValue unitA, UnitValue unitT)
    {
        var scene = new BattleSceneManager(node);
        var events = new BattleSceneEvent(node);
        var (own, other) = unitA.value.units!.owner == BattleData.myActor ? (unitA, unitT) : (unitT, unitA);
        var (player, enemy) = (new Troop(scene.PlayerPlace, own, isOwn: true), new Troop(scene.EnemyPlace, other, isOwn: false));
        (player.Strikes, enemy.Strikes) = (enemy.Loss is not null, player.Loss is not null);
        await scene.SetPlayerData(player, enemy);
        if (player.IsEmpty && enemy.IsEmpty)
            return;
        events.SetPlayerEvent(EventsOf(player, enemy, scene));
        events.SetEnemyEvent(EventsOf(enemy, player, scene));

        SoundManager.PlaySE(SE.TroopsMeet);
        var animator = new Animator(node, FightClips.Machine);
        _ = new BattleState(animator);
        animator.Set("BattleStart_Visible", player.IsFallenLeader || enemy.IsFallenLeader);
        animator.Set("PlayerFalls", player.IsFallenLeader);
        // The attacker here is whoever strikes first, which may be the unit that was attacked.
        animator.Set("Player", unitA == own);
        animator.Set("IsAnswered", (unitA == own ? enemy : player).Strikes);
        animator.Set("AttackType", FightClips.TypeOf(unitA.unit!.model!, unitT.unit!.model!, BattleData.IsRanged, isAnswered: player.Strikes && enemy.Strikes));
        isSceneOver = false;
        animator.Trigger("SceneStart");
        await Until(() => isSceneOver);
    }

    SideEvents EventsOf(Troop troop, Troop other, BattleSceneManager scene) => new(troop.Idle, troop.Charge, () =>
    {
        troop.Damage();
        other.Land();
        scene.ShowHit(troop);
    }, troop.Combat, troop.Ability);
}
