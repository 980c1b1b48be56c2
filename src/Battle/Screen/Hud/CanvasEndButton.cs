using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The button that ends a turn, and whose turn it is. It shakes when time is running out.</summary>
sealed class CanvasEndButton : BattlePart, ICanvasEndButton
{
    const float Width = 156, Height = 92, Flicker = 1 / 30f;

    /// <summary>How hard the button shakes below each number of seconds left.</summary>
    static readonly (float Seconds, float Strength)[] Stages = [(1, 5), (3, 3), (5, 2)];

    readonly TurnBoard board;
    readonly PushButton button;
    readonly Node place, turnEndCircle;
    readonly Node[] thunders;
    readonly Image push;
    readonly Group pushLook;
    readonly Text pushWords;
    readonly LastSeconds lastSeconds;
    Tween? shakeTween;
    float shakeTime = -1;

    public CanvasEndButton(Node node) : base(node)
    {
        Stage.Put<ICanvasEndButton>(this);
        Stage.Put(this);
        board = new(GameUI.uiSp);
        place = GameUI.uiTE.Place(Width, Height, "TurnEnd");
        place.Position = new(232, -314);
        turnEndCircle = place.BreathingGlow("glow-frame", 192, 128);
        turnEndCircle.Active = false;
        button = place.GoldButton("Button_TurnEnd", "End turn", "", EndTurn, width: Width);
        button.Node.Active = false;
        lastSeconds = new(place, button);
        push = place.Picture($"button-gold@{Width:0}x{Height:0}", Width, Height);
        pushLook = new(push.Node) { Opacity = 0 };
        _ = new Ground(push.Node, Ground.Kind.Parchment);
        pushWords = push.Node.Label(button.Label, 28).Within(Width - 48); // same size and height as on the button
        (pushWords.Node.Position, pushWords.Node.Active) = (new(0, 4), false);
        thunders = [.. Enumerable.Range(1, 4).Select(bolt => place.Picture($"mark-lightning-{bolt}", 240, 240).Node)];
        foreach (var bolt in thunders)
            bolt.Active = false;
    }

    /// <summary>The button's parent.</summary>
    public Node Place => place;

    public void EndTurn()
    {
        if (BattleOperationCore.WaitOperation || BattleData.turnPlayer != BattleData.myActor || !BattleData.isTurnEnd
            || !GameManager.Allows(static script => script.CheckEndButton()))
            return;
        Stage.One<BattleInput>().Reset();
        SoundManager.PlaySE(SE.Agree);
        SoundManager.PlaySE(SE.TurnEnds);
        GameManager.EndTurn();
    }

    public void ViewTurnEnd(bool on, Actor side)
    {
        if (on)
            board.SetTurn(side);
        if (side != BattleData.myActor || on == button.Node.Active)
            return;
        button.Node.Active = on;
        if (!on)
            _ = Run(lastSeconds.Stop);
        ViewPushTurnEnd(false);
        Burst(1.25f, 0.5f);
    }

    public void ViewPushTurnEnd(bool on) => turnEndCircle.Active = on && button.Node.Active;

    public void ActiveRayTurnEndButton(bool active) => button.Interactable = active;

    public void ResetTurnEndLimit()
    {
        board.HideTime();
        lastSeconds.Darken(GameManager.TURN_TIME_SEC);
        StopShaking();
    }

    public void UpdateTurnLimitFill(float left)
    {
        board.SetTime(left);
        lastSeconds.Darken(left);
    }

    public void UpdateTurnLimitShake(float left)
    {
        lastSeconds.Roll();
        var (seconds, strength) = Array.Find(Stages, stage => left <= stage.Seconds);
        if (seconds == shakeTime || strength == 0)
            return;
        StopShaking();
        shakeTime = seconds;
        shakeTween = button.Node.Shake(strength, 99, rate: 30);
    }

    public void Thunder() => Run(Strike);

    public async Task ForceTurnEnd()
    {
        board.SetTime(0);
        SoundManager.PlaySE(SE.LateTurnEnds);
        await Seconds(0.68f);
        TargetUI.CloseTargetUI();
        Stage.One<BattleInput>().Reset();
        ViewTurnEnd(false, BattleData.myActor);
    }

    /// <summary>Runs lightning around the button when the last seconds begin.</summary>
    async Task Strike()
    {
        SoundManager.PlaySE(SE.LastSeconds);
        await Flash(0, Flicker);
        _ = place.Shake(10, 0.25f);
        await Flash(1, Flicker);
        await Flash(2, 3 * Flicker);
        foreach (var turn in (float[])[0, 180, 90, 270, 0])
        {
            thunders[3].Rotation = new(0, 0, turn);
            await Flash(3, Flicker);
        }
        Burst(2, 0.25f);
    }

    async Task Flash(int bolt, float seconds)
    {
        thunders[bolt].Active = true;
        await Seconds(seconds);
        thunders[bolt].Active = false;
    }

    void StopShaking()
    {
        shakeTween?.Kill();
        (shakeTween, shakeTime, button.Node.Position) = (null, -1, default);
    }

    /// <summary>Lets a copy of the button grow and fade. It shows the label while the button itself is hidden.</summary>
    void Burst(float size, float seconds)
    {
        (push.Node.Scale, pushLook.Opacity) = (new(1), 0.8f);
        _ = push.Node.Grow(size, seconds, Ease.OutQuad);
        _ = pushLook.Fade(0, seconds, Ease.InSine).OnStep(() => pushWords.Node.Active = !button.Node.Active && pushLook.Opacity > 0);
    }
}
