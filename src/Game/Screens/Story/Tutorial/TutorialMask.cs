using System.Numerics;

namespace Morvesk;

/// <summary>A dark layer over all screens. It shows a copy of the one button that the player should tap, and a hand that points to it.</summary>
sealed class TutorialMask : GameComponent
{
    const float FadeTime = 0.68f, Darkness = 0.66f;

    readonly Group maskGroup;
    Node? targetButton, clonedButton;
    DoTutorialTap? tapAnimation;
    TutorialTelop? telop;
    Vector2 offset;

    public TutorialMask(Node parent) : base(new Node("TutorialMask", parent).Fill())
    {
        _ = new Canvas(Node) { Order = DrawingOrder.Tutorial };
        _ = new Image(new Node("Dark", Node).Fill()) { Tint = Color.Black with { A = Darkness } };
        maskGroup = new(Node);
        Node.Hide();
    }

    /// <summary>Blocks all taps on the screens below, while still invisible.</summary>
    public void BlockInput()
    {
        if (Node.Active)
            return;
        maskGroup.Opacity = 0;
        Node.Show();
    }

    /// <summary>Highlights a button. Completes as soon as it can be tapped.</summary>
    /// <param name="offset">Moves the hand away from its usual place on the button.</param>
    public async Task Highlight(Node button, Vector2 offset, bool isHandBelow)
    {
        BlockInput();
        await WaitUntilStill(button);
        // The hand must not cover the text.
        var side = isHandBelow ? new Vector2(0.27f, -0.22f) : new(-0.27f, 0.22f);
        (targetButton, this.offset) = (button, offset + button.Size * side);
        clonedButton = button.CopyLook(Node);
        _ = new Button(clonedButton) { PressedLook = new() { Scale = 0.97f } };
        var original = button.Get<ElementEvents>();
        new CustomButtonClickEvent(clonedButton) { OnTap = original?.OnTap, sendobject = button }.SetRoot(original?.GetRoot());
        tapAnimation = Stage.TutorialManager.GetTutorialTap(Node);
        tapAnimation.Node.Angle = isHandBelow ? 180 : 0;
        UpdatePosition();
        _ = maskGroup.Fade(1, FadeTime); // the button can be tapped before this ends
    }

    public void SetTelop(string message)
    {
        ReleaseTelop();
        telop = new(Node.Box(0, 0, "Telop"));
        telop.SetTopPosition();
        telop.SetText(message);
    }

    /// <summary>Removes the highlight.</summary>
    public void Hide()
    {
        clonedButton?.Destroy();
        tapAnimation?.Node.Destroy();
        (targetButton, clonedButton, tapAnimation) = (null, null, null);
        ReleaseTelop();
        Node.Hide();
    }

    /// <summary>The button can move when the window changes.</summary>
    protected override void OnLateUpdate()
    {
        if (targetButton is null)
            return;
        if (targetButton.IsGone)
            TutorialManager.ResetTutorialButton(); // the button's screen has closed by itself
        else
            UpdatePosition();
    }

    /// <summary>Waits until the button stops moving: while a screen opens, a copy would have the wrong size.</summary>
    static async Task WaitUntilStill(Node button)
    {
        Matrix4x4 before;
        do
        {
            before = button.WorldTransform;
            await NextFrame;
        }
        while (button.WorldTransform != before);
    }

    void UpdatePosition()
    {
        clonedButton!.WorldPosition = targetButton!.WorldPosition;
        tapAnimation!.Node.Position = targetButton.Bounds.Center + offset;
    }

    void ReleaseTelop()
    {
        telop?.Node.Destroy();
        telop = null;
    }
}
