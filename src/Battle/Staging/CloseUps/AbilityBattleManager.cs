namespace Morvesk;

/// <summary>Plays the close-ups of duels and ambushes.</summary>
sealed class AbilityBattleManager : BattlePart, IAbilityBattleManager
{
    bool isSceneOver;

    public AbilityBattleManager(Node node) : base(node)
    {
        Stage.Put<IAbilityBattleManager>(this);
        Stage.Put(this);
    }

    public void Expect(UnitParams? caller, UnitParams? challenged) => CloseUp.Expect(caller, challenged);

    public Task PlayDuel(UnitValue? upA, UnitValue? upT, bool firstAttack) => CloseUp.Play("Duel", node => Duel(node, upA, upT, firstAttack));

    public Task PlayHukuhei() => CloseUp.Play("Ambush", async node =>
    {
        var scene = new HukuheiScene(node);
        await scene.Loaded();
        _ = new DuelState(scene.Animator);
        await UntilItEnds(scene.Animator, "SceneStart");
    });

    public void SceneEnd() => isSceneOver = true;

    async Task Duel(Node node, UnitValue? upA, UnitValue? upT, bool firstAttack)
    {
        var scene = new DuelSceneManager(node);
        await scene.SetPlayerData(upA, upT, firstAttack);
        var events = new BattleSceneEvent(node);
        if (upA is not null && scene.Player is { } player)
            events.SetPlayerEvent(EventsOf(upA, player, () => scene.ShowDefeat(isOwn: true)));
        if (upT is not null && scene.Enemy is { } enemy)
            events.SetEnemyEvent(EventsOf(upT, enemy, () => scene.ShowDefeat(isOwn: false)));

        var animator = new Animator(node, DuelClips.Machine);
        _ = new DuelState(animator);
        var isAnswered = upA is not null && upT is not null;
        var result = isAnswered ? ResultOf(upA!, upT!) : upA is null ? DuelClips.Lost : DuelClips.Won;
        animator.Set("HasDuelSkill", isAnswered);
        animator.Set("Player", isAnswered ? firstAttack : upA is not null);
        animator.Set("Result", result);
        scene.SetSeal(result switch { DuelClips.Won => "seal-victory", DuelClips.Lost => "seal-defeat", _ => "seal-draw" });
        if (upA is { value.units.isdead: false })
            upA.unit?.ViewCard(false);
        if (!isAnswered)
            _ = node.Run(async () =>
            {
                await Until(() => animator.State().Name is not ("" or DuelClips.Standby or DuelClips.PlayerIntro or DuelClips.EnemyIntro));
                scene.SetDuelWinText();
            });
        SoundManager.PlaySE(SE.Duel);
        await UntilItEnds(animator, "DuelStart");
    }

    async Task UntilItEnds(Animator animator, string start)
    {
        isSceneOver = false;
        animator.Trigger(start);
        await Until(() => isSceneOver);
    }

    SideEvents EventsOf(UnitValue value, Fighter general, Action defeat) => new(
        () => general.Act("idle"),
        () =>
        {
            SoundManager.PlaySE(value.unit!.model!.move_se);
            general.Act("charge");
        },
        () =>
        {
            SoundManager.PlaySE(SE.CloseFightHits);
            if (!value.value.units!.isdead)
            {
                general.Act("damage");
                return;
            }
            SoundManager.PlaySE(SE.UnitFalls);
            general.Die(soon: false);
            defeat();
        },
        () =>
        {
            SoundManager.PlayVoice(value.unit!.GetCardData().ID, Says.Strike);
            SoundManager.PlaySE(value.unit.model!.attack_se);
            general.IsQuick = true;
            general.Act("combat");
        },
        () => general.Act("skill"));

    static int ResultOf(UnitValue own, UnitValue other) => (own.value.units!.isdead, other.value.units!.isdead) switch
    {
        (false, true) => DuelClips.Won,
        (true, false) => DuelClips.Lost,
        _ => DuelClips.Drawn,
    };
}
