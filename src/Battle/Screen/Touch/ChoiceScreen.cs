using System.Numerics;

namespace Morvesk;

/// <summary>Shared by all choices: the veil over the battle, and the task in place of the turn.</summary>
sealed class ChoiceScreen : BattlePart
{
    /// <summary>The veil is above all panels, and whatever can be chosen above the veil.</summary>
    public const int Dark = 1;

    public const int Lit = 2;

    public const float Darkness = 0.66f;

    const float Seconds = 0.25f, Edge = 34, Cross = 64, PurposeWidth = 450, BelowTask = 36;

    static readonly Vector2 Place = new(0, 411);

    readonly Group veil, head;
    readonly Node plaque;
    readonly Text targetText, purposeText;
    readonly PushButton unitCloseUI;

    /// <param name="leave">Called when the player cancels.</param>
    public ChoiceScreen(Node parent, Action leave) : base(new Node("TargetUI", parent) { Active = false }.Fill())
    {
        veil = new(new Node("TargetUI_Mask", Node) { Size = WindowArea.LargestCanvas });
        _ = new Canvas(veil.Node) { Order = Dark };
        _ = new Image(new Node("Veil", veil.Node).Fill()) { Tint = Colours.Lacquer with { A = Darkness } };
        _ = new CustomButtonEvent(veil.Node) { use_OnPointerDown = true, use_OnPointerUp = true, use_OnDrop = true };
        head = new(new Node("Task", Node) { Position = Place });
        plaque = head.Node.Place(340, 58);
        targetText = plaque.Covered("panel-red", Ground.Kind.Lacquer).Heading();
        (targetText.Size, targetText.Node.Position) = (25, new(0, 3));
        purposeText = head.Node.Sentence("", PurposeWidth, 20);
        (purposeText.Node.Pivot, purposeText.Node.Position) = (new(0.5f, 1), new(0, -BelowTask));
        purposeText.Outline = new(Colours.Lacquer, 4);
        unitCloseUI = head.Node.RoundButton("TargetUI_UnitClose", "close", leave, size: Cross);
    }

    /// <param name="canLeave">Whether the player may cancel.</param>
    /// <param name="purpose">What will happen to the chosen targets.</param>
    public void Open(string task, bool canLeave, string purpose = "")
    {
        purposeText.Value = purpose;
        unitCloseUI.Node.Active = canLeave;
        SetTask(task);
        if (Node.Active)
            return;
        Node.Active = true;
        veil.Opacity = head.Opacity = 0;
        veil.Fade(1, Seconds);
        head.Fade(1, Seconds);
        plaque.Scale = new(0.9f);
        plaque.Grow(1, Seconds, Ease.OutBack);
    }

    public void SetTask(string task)
    {
        targetText.Value = task;
        plaque.Size = plaque.Size with { X = MathF.Max(240, targetText.WantedWidth + 2 * Edge) };
        // Centre both together.
        var shift = unitCloseUI.Node.Active ? (Cross + 8) / 2 : 0;
        plaque.Position = new(-shift, 0);
        unitCloseUI.Node.Position = new(plaque.Size.X / 2 + 8 + Cross / 2 - shift, 0);
    }

    public void Close() => Node.Active = false;
}
