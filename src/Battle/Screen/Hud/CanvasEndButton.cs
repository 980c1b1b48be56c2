using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The button that ends a turn, and whose turn it is. It shakes when time is running out.</summary>
sealed class CanvasEndButton : BattlePart, ICanvasEndButton
{
    const float Width = 156, Height = 92, FlickerSeconds = 1 / 30f;

    /// <summary>How hard the button shakes below each number of seconds left.</summary>
    static readonly (float Seconds, float Strength)[] Stages = [(1, 5), (3, 3), (5, 2)];

    readonly TurnBoard board;
    readonly PushButton button;
    readonly Node container, turnEndCircle;
    readonly Node[] bolts;
    readonly Image push;
    readonly Group pushGroup;
    readonly Text pushText;
    readonly CountdownEffects countdownEffects;
    Tween? shakeTween;
    float shakeStage = -1;

    public CanvasEndButton(Node node) : base(node)
    {
        Stage.Register<ICanvasEndButton>(this);
        Stage.Register(this);
        board = new(GameUI.uiSp);
        container = GameUI.uiTE.Box(Width, Height, "TurnEnd");
        container.Position = new(232, -314);
        turnEndCircle = container.BreathingGlow("glow-frame", 192, 128);
        turnEndCircle.Active = false;
        button = container.GoldButton("Button_TurnEnd", "End turn", "", EndTurn, width: Width);
        button.Node.Active = false;
        countdownEffects = new(container, button);
        push = container.Picture($"button-gold@{Width:0}x{Height:0}", Width, Height);
        pushGroup = new(push.Node) { Opacity = 0 };
        _ = new Ground(push.Node, Ground.Kind.Parchment);
        pushText = push.Node.Label(button.Label, 28).FitWidth(Width - 48); // same size and height as on the button
        (pushText.Node.Position, pushText.Node.Active) = (new(0, 4), false);
        bolts = [.. Enumerable.Range(1, 4).Select(bolt => container.Picture($"mark-lightning-{bolt}", 240, 240).Node)];
        foreach (var bolt in bolts)
            bolt.Active = false;
    }

    /// <summary>The button's parent.</summary>
    public Node Container => container;

    public void EndTurn()
    {
        // A large card has its own button in front of this one, and so has the window of formations, which quick players tap before it is up.
        if (Stage.Pointer.IsStray || FormationWindow.IsWindowActive || BattleOperationCore.WaitOperation
            || BattleData.turnPlayer != BattleData.myActor || !BattleData.isTurnEnd || !GameManager.Allows(static script => script.CheckEndButton()))
            return;
        Stage.Get<BattleInput>().Reset();
        SoundManager.PlaySE(SE.Confirm);
        SoundManager.PlaySE(SE.TurnEnd);
        GameManager.EndMyTurn();
    }

    public void ViewTurnEnd(bool on, Actor side)
    {
        if (on)
            board.SetTurn(side);
        if (side != BattleData.myActor || on == button.Node.Active)
            return;
        button.Node.Active = on;
        if (!on)
            _ = Run(countdownEffects.Stop);
        ViewPushTurnEnd(false);
        Burst(1.25f, 0.5f);
    }

    public void ViewPushTurnEnd(bool on) => turnEndCircle.Active = on && button.Node.Active;

    public void ActiveRayTurnEndButton(bool active) => button.Interactable = active;

    public void ResetTurnEndLimit()
    {
        board.HideTime();
        countdownEffects.UpdateButtonColour(GameManager.TURN_TIME_SEC);
        StopShaking();
    }

    public void UpdateTurnLimitFill(float left)
    {
        board.SetTime(left);
        countdownEffects.UpdateButtonColour(left);
    }

    public void UpdateTurnLimitShake(float left)
    {
        countdownEffects.StepHourglass();
        var (seconds, strength) = Array.Find(Stages, stage => left <= stage.Seconds);
        if (seconds == shakeStage || strength == 0)
            return;
        StopShaking();
        shakeStage = seconds;
        shakeTween = button.Node.Shake(strength, 99, rate: 30);
    }

    public void Thunder() => Run(PlayLightning);

    public async Task ForceTurnEnd()
    {
        board.SetTime(0);
        SoundManager.PlaySE(SE.ForcedTurnEnd);
        await Seconds(0.68f);
        TargetUI.CloseTargetUI();
        Stage.Get<BattleInput>().Reset();
        ViewTurnEnd(false, BattleData.myActor);
    }

    /// <summary>Runs lightning around the button when the last seconds begin.</summary>
    async Task PlayLightning()
    {
        SoundManager.PlaySE(SE.LastSeconds);
        await Flash(0, FlickerSeconds);
        _ = container.Shake(10, 0.25f);
        await Flash(1, FlickerSeconds);
        await Flash(2, 3 * FlickerSeconds);
        foreach (var turn in (float[])[0, 180, 90, 270, 0])
        {
            bolts[3].Rotation = new(0, 0, turn);
            await Flash(3, FlickerSeconds);
        }
        Burst(2, 0.25f);
    }

    async Task Flash(int bolt, float seconds)
    {
        bolts[bolt].Active = true;
        await Seconds(seconds);
        bolts[bolt].Active = false;
    }

    void StopShaking()
    {
        shakeTween?.Kill();
        (shakeTween, shakeStage, button.Node.Position) = (null, -1, default);
    }

    /// <summary>Lets a copy of the button grow and fade. It shows the label while the button itself is hidden.</summary>
    void Burst(float size, float seconds)
    {
        (push.Node.Scale, pushGroup.Opacity) = (new(1), 0.8f);
        _ = push.Node.ScaleTo(size, seconds, Ease.OutQuad);
        _ = pushGroup.Fade(0, seconds, Ease.InSine).OnStep(() => pushText.Node.Active = !button.Node.Active && pushGroup.Opacity > 0);
    }
}
