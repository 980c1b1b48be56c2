namespace Morvesk;

/// <summary>Below a list of rewards: how many wait, what the player has, and the way to take them all.</summary>
public sealed class ClaimBar : GameComponent
{
    readonly string one, many;
    readonly PushButton allReceiptButton;
    readonly Group waiting;
    readonly Text waitingText;
    readonly Text purse;

    /// <param name="one">Text id for a single one that waits.</param>
    /// <param name="many">For several.</param>
    public ClaimBar(Node foot, string one, string many) : base(foot)
    {
        (this.one, this.many) = (one, many);
        allReceiptButton = foot.GoldButton("Summing", "Take all", "present", width: 330).At(Anchor.Right);
        var words = foot.Left(250);
        purse = words.Counter("coin", 170).At(Anchor.Left);
        waitingText = words.Label("", 21).Within(240).At(Anchor.Left, 2, 26);
        (waitingText.Tint, waitingText.Outline) = (Colours.Ink, null); // the ground of these screens is light
        waiting = new(waitingText.Node);
    }

    public void Show(int count)
    {
        allReceiptButton.Interactable = count > 0;
        waitingText.Value = Home(count == 1 ? one : many, count);
        waiting.Opacity = count > 0 ? 1 : 0;
        purse.Value = (DATA.pc?.cp ?? 0).Grouped();
        purse.At(0, count > 0 ? -14 : 4);
    }
}
