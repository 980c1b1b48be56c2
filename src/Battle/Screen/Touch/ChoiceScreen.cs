using System.Numerics;

namespace Morvesk;

/// <summary>Shared by all choices: the veil over the battle, and the task in place of the turn.</summary>
sealed class ChoiceScreen : BattlePart
{
    /// <summary>The veil is above all panels, and whatever can be chosen above the veil.</summary>
    public const int VeilOrder = 1;

    public const int LiftedOrder = 2;

    public const float VeilOpacity = 0.66f;

    const float FadeSeconds = 0.25f, Padding = 34, CloseButtonSize = 64, PurposeWidth = 450, PurposeOffset = 36;

    static readonly Vector2 HeaderPosition = new(0, 411);

    readonly Group veil, header;
    readonly Node plaque;
    readonly Text targetText, purposeText;
    readonly PushButton unitCloseUI;

    /// <param name="cancel">Called when the player cancels.</param>
    public ChoiceScreen(Node parent, Action cancel) : base(new Node("TargetUI", parent) { Active = false }.Fill())
    {
        veil = new(new Node("TargetUI_Mask", Node) { Size = WindowArea.MaxCanvasSize });
        _ = new Canvas(veil.Node) { Order = VeilOrder };
        _ = new Image(new Node("Veil", veil.Node).Fill()) { Tint = Colours.Lacquer with { A = VeilOpacity } };
        _ = new CustomButtonEvent(veil.Node) { use_OnPointerDown = true, use_OnPointerUp = true, use_OnDrop = true };
        header = new(new Node("Task", Node) { Position = HeaderPosition });
        plaque = header.Node.Box(340, 58);
        targetText = plaque.Panel("panel-red", Ground.Kind.Lacquer).Heading();
        (targetText.Size, targetText.Node.Position) = (25, new(0, 3));
        purposeText = header.Node.Paragraph("", PurposeWidth, 20);
        (purposeText.Node.Pivot, purposeText.Node.Position) = (new(0.5f, 1), new(0, -PurposeOffset));
        purposeText.Outline = new(Colours.Lacquer, 4);
        unitCloseUI = header.Node.RoundButton("TargetUI_UnitClose", "close", cancel, size: CloseButtonSize);
    }

    /// <param name="canCancel">Whether the player may cancel.</param>
    /// <param name="purpose">What will happen to the chosen targets.</param>
    public void Open(string task, bool canCancel, string purpose = "")
    {
        purposeText.Value = purpose;
        unitCloseUI.Node.Active = canCancel;
        SetTask(task);
        if (Node.Active)
            return;
        Node.Active = true;
        veil.Opacity = header.Opacity = 0;
        veil.Fade(1, FadeSeconds);
        header.Fade(1, FadeSeconds);
        plaque.Scale = new(0.9f);
        plaque.ScaleTo(1, FadeSeconds, Ease.OutBack);
    }

    public void SetTask(string task)
    {
        targetText.Value = task;
        plaque.Size = plaque.Size with { X = MathF.Max(240, targetText.PreferredWidth + 2 * Padding) };
        // Centre both together.
        var shift = unitCloseUI.Node.Active ? (CloseButtonSize + 8) / 2 : 0;
        plaque.Position = new(-shift, 0);
        unitCloseUI.Node.Position = new(plaque.Size.X / 2 + 8 + CloseButtonSize / 2 - shift, 0);
    }

    public void Close() => Node.Active = false;
}
