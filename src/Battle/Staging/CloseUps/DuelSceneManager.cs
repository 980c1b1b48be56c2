using staticdata;

namespace Morvesk;

/// <summary>The scene of a duel: two generals in front of lamp-lit paper, with the field showing through. One of them may be missing.</summary>
sealed class DuelSceneManager : CloseUpStage
{
    /// <summary>How far a blow carries the generals: until the blades meet, or with a horse, until just short of its head.</summary>
    const float Lunge = 110, MountedLunge = 36;

    const float PaperOpacity = 0.9f;

    const string Paper = "ground-duel";

    readonly SpeechBalloon playerBalloon, enemyBalloon;
    readonly Image seal;
    CardMessage? playerMessage, enemyMessage;

    public DuelSceneManager(Node node) : base(node)
    {
        var paper = Scenery.Node.Picture(Paper, WindowArea.MaxCanvasSize.X, WindowArea.MaxCanvasSize.Y);
        paper.SetAlpha(PaperOpacity);
        (playerBalloon, enemyBalloon) = (new(Node, isOwn: true), new(Node, isOwn: false));
        seal = CreateHiddenNode("Seal", Node).Picture(260, 286);
        (seal.Node.Angle, seal.Node.Position) = (6, new(0, 96));
        // Each general enters when it is their turn to speak.
        PlayerSide.Position = new(-DuelClips.EntryDistance, 0);
        EnemySide.Position = new(DuelClips.EntryDistance, 0);
    }

    /// <summary>None if this general did not come.</summary>
    public Fighter? Player { get; private set; }

    /// <inheritdoc cref="Player"/>
    public Fighter? Enemy { get; private set; }

    /// <summary>The speed of both generals while <see cref="AnimStart"/> is set. It is controlled by clips.</summary>
    public float AnimSpeed { get; set; } = 1;

    /// <inheritdoc cref="AnimSpeed"/>
    public bool AnimStart { get; set; }

    /// <param name="firstAttack">Whether the player's side started the duel.</param>
    public async Task SetPlayerData(UnitValue? upA, UnitValue? upT, bool firstAttack)
    {
        playerMessage = Fill(upA, OwnPlaque, playerBalloon, firstAttack);
        enemyMessage = Fill(upT, OtherPlaque, enemyBalloon, !firstAttack);
        await All(SetCutsceneBack(), Stage.Assets.Load<Sprite>("", Paper), SetUnit(upA, isOwn: true), SetUnit(upT, isOwn: false));
        if (Player is { HasHorse: true } || Enemy is { HasHorse: true })
        {
            Player?.Lunge = MountedLunge;
            Enemy?.Lunge = MountedLunge;
        }
    }

    /// <summary>Gives the challenger the last word, as nobody has answered.</summary>
    public void SetDuelWinText()
    {
        if (playerMessage is not null)
            playerBalloon.Line = playerMessage.Message_duelWin;
        if (enemyMessage is not null)
            enemyBalloon.Line = enemyMessage.Message_duelWin;
    }

    /// <summary>Sets the result that a clip will stamp between the two, or where a missing general would stand.</summary>
    public void SetSeal(string name)
    {
        seal.Show("", $"{name}@260x286");
        if (Player is null || Enemy is null)
            seal.Node.Position = new(Player is null ? -150 : 150, -60);
    }

    /// <summary>Called by clips: the blades meet.</summary>
    public void Clash()
    {
        LandBlows();
        SoundManager.PlaySE(SE.LightSword);
        Burst.PlayAndDestroy(new("Clash", Light.Parent!) { Position = new(0, -130) }, 1, CloseUpEffects.Sparks(withSplinters: false));
    }

    public void Stamp() => SoundManager.PlaySE(SE.Stamp);

    /// <summary>Called by clips: wind blows where nobody stands.</summary>
    public void Wind_Player() => Burst.PlayAndDestroy(new("Wind", PlayerSide) { Position = new(-420, -120) }, 2, CloseUpEffects.Wind());

    /// <inheritdoc cref="Wind_Player"/>
    public void Wind_Enemy() => Burst.PlayAndDestroy(new("Wind", EnemySide) { Position = new(-420, -120) }, 2, CloseUpEffects.Wind());

    /// <summary>Shows the last blow against the loser.</summary>
    public void ShowDefeat(bool isOwn)
    {
        LandBlows();
        ShowBlow(isOwn, isHurt: true);
        (isOwn ? OwnPlaque : OtherPlaque).SetHealth(0);
    }

    void LandBlows()
    {
        Player?.SkipToHit();
        Enemy?.SkipToHit();
    }

    protected override void OnUpdate()
    {
        if (AnimStart)
        {
            Player?.Speed = AnimSpeed;
            Enemy?.Speed = AnimSpeed;
        }
    }

    CardMessage? Fill(UnitValue? value, Plaque plaque, SpeechBalloon balloon, bool isChallenger)
    {
        plaque.Node.Active = value is not null;
        var message = value is null ? null : Array.Find(SD.sd_CardMessage, row => row.ID == value.unit!.GetCardData().line);
        balloon.Line = (isChallenger ? message?.Message_duel : message?.Message_duelOther) ?? "";
        if (value is { unit: { } unit })
            plaque.Show(unit, value.value.units!.isdead ? unit.NowHP : value.value.units!.HP());
        return message;
    }

    async Task SetUnit(UnitValue? value, bool isOwn)
    {
        if (value?.unit?.model is not { } model)
            return;
        var fighter = await Fighter.Load(isOwn ? PlayerSide : EnemySide, Ranks.Duellist, model, Fighter.GetFigureName(model, isOwn), Lunge);
        if (isOwn)
            Player = fighter;
        else
            Enemy = fighter;
    }
}
