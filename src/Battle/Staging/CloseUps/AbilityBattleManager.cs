namespace Morvesk;

/// <summary>Plays the close-ups of duels and ambushes.</summary>
sealed class AbilityBattleManager : BattlePart, IAbilityBattleManager
{
    bool isSceneOver;

    public AbilityBattleManager(Node node) : base(node)
    {
        Stage.Register<IAbilityBattleManager>(this);
        Stage.Register(this);
    }

    public void PreloadDuel(UnitParams? challenger, UnitParams? challenged) => CloseUp.Preload(challenger, challenged);

    public Task PlayDuel(UnitValue? upA, UnitValue? upT, bool firstAttack) => CloseUp.Play("Duel", node => ShowDuel(node, upA, upT, firstAttack));

    public Task PlayHukuhei() => CloseUp.Play("Ambush", async node =>
    {
        var scene = new HukuheiScene(node);
        await scene.LoadPictures();
        _ = new DuelState(scene.Animator);
        await PlayToEnd(scene.Animator, "SceneStart");
    });

    public void SceneEnd() => isSceneOver = true;

    async Task ShowDuel(Node node, UnitValue? upA, UnitValue? upT, bool firstAttack)
    {
        var scene = new DuelSceneManager(node);
        await scene.SetPlayerData(upA, upT, firstAttack);
        var events = new BattleSceneEvent(node);
        if (upA is not null && scene.Player is { } player)
            events.SetPlayerEvent(CreateEvents(upA, player, () => scene.ShowDefeat(isOwn: true)));
        if (upT is not null && scene.Enemy is { } enemy)
            events.SetEnemyEvent(CreateEvents(upT, enemy, () => scene.ShowDefeat(isOwn: false)));

        var animator = new Animator(node, DuelClips.Machine);
        _ = new DuelState(animator);
        var hasOpponent = upA is not null && upT is not null;
        var result = hasOpponent ? GetResult(upA!, upT!) : upA is null ? DuelClips.Lost : DuelClips.Won;
        animator.Set("HasDuelSkill", hasOpponent);
        animator.Set("Player", hasOpponent ? firstAttack : upA is not null);
        animator.Set("Result", result);
        scene.SetSeal(result switch { DuelClips.Won => "seal-victory", DuelClips.Lost => "seal-defeat", _ => "seal-draw" });
        if (upA is { value.units.isdead: false })
            upA.unit?.ViewCard(false);
        if (!hasOpponent)
            _ = node.Run(async () =>
            {
                await Until(() => animator.GetState().Name is not ("" or DuelClips.Standby or DuelClips.PlayerIntro or DuelClips.EnemyIntro));
                scene.SetDuelWinText();
            });
        SoundManager.PlaySE(SE.Duel);
        await PlayToEnd(animator, "DuelStart");
    }

    async Task PlayToEnd(Animator animator, string start)
    {
        isSceneOver = false;
        animator.Trigger(start);
        await Until(() => isSceneOver);
    }

    SideEvents CreateEvents(UnitValue value, Fighter general, Action onDefeat) => new(
        () => general.Animate("idle"),
        () =>
        {
            SoundManager.PlaySE(value.unit!.model!.move_se);
            general.Animate("charge");
        },
        () =>
        {
            SoundManager.PlaySE(SE.MeleeHit);
            if (!value.value.units!.isdead)
            {
                general.Animate("damage");
                return;
            }
            SoundManager.PlaySE(SE.UnitDeath);
            general.Die(isDelayed: false);
            onDefeat();
        },
        () =>
        {
            SoundManager.PlayVoice(value.unit!.GetCardData().ID, VoiceLine.Strike);
            SoundManager.PlaySE(value.unit.model!.attack_se);
            general.IsNextBlowQuick = true;
            general.Animate("combat");
        },
        () => general.Animate("skill"));

    static int GetResult(UnitValue own, UnitValue other) => (own.value.units!.isdead, other.value.units!.isdead) switch
    {
        (false, true) => DuelClips.Won,
        (true, false) => DuelClips.Lost,
        _ => DuelClips.Drawn,
    };
}
