using System.Numerics;

namespace Morvesk;

/// <summary>A dark cloth over all screens. The one button that the player is to tap lies on it as a copy, and a hand shows it.</summary>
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

    /// <summary>Takes all taps from the screens below, though nothing is seen of it yet.</summary>
    public void Block()
    {
        if (Node.Active)
            return;
        maskGroup.Opacity = 0;
        Node.Show();
    }

    /// <summary>Lifts a button out of the dark.</summary>
    /// <param name="offset">From the middle of the button to where the hand points.</param>
    /// <param name="isFromBelow">Whether the hand comes from below.</param>
    public async Task Lift(Node button, Vector2 offset, bool isFromBelow)
    {
        Block();
        await Rest(button);
        // The hand must not hide the words.
        var side = isFromBelow ? new Vector2(0.27f, -0.22f) : new(-0.27f, 0.22f);
        (targetButton, this.offset) = (button, offset + button.Size * side);
        clonedButton = button.CopyLook(Node);
        _ = new Button(clonedButton) { WhenPressed = new() { Scale = 0.97f } };
        var real = button.Get<ElementEvents>();
        new CustomButtonClickEvent(clonedButton) { Act = real?.Act, sendobject = button }.SetRoot(real?.GetRoot());
        tapAnimation = Stage.TutorialManager.GetTutorialTap(Node);
        tapAnimation.Node.Angle = isFromBelow ? 180 : 0;
        Follow();
        _ = maskGroup.Fade(1, FadeTime); // a quick finger need not wait for it
    }

    public void SetTelop(string message)
    {
        ReleaseTelop();
        telop = new(Node.Place(0, 0, "Telop"));
        telop.SetTopPosition();
        telop.SetText(message);
    }

    /// <summary>Takes everything away.</summary>
    public void Drop()
    {
        clonedButton?.Destroy();
        tapAnimation?.Node.Destroy();
        (targetButton, clonedButton, tapAnimation) = (null, null, null);
        ReleaseTelop();
        Node.Hide();
    }

    /// <summary>The screens below lay themselves out anew when the window changes.</summary>
    protected override void OnLateUpdate()
    {
        if (targetButton is null)
            return;
        if (targetButton.IsGone)
            TutorialManager.ResetTutorialButton(); // its screen has closed by itself
        else
            Follow();
    }

    /// <summary>A screen that has just opened lays its words out first, and its window springs up: a copy would stay as small as it was then.</summary>
    static async Task Rest(Node button)
    {
        Matrix4x4 before;
        do
        {
            before = button.World;
            await NextFrame;
        }
        while (button.World != before);
    }

    void Follow()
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
