namespace Morvesk;

/// <summary>Below a list of rewards: how many wait, what the player has, and the way to take them all.</summary>
public sealed class ClaimBar : GameComponent
{
    const int Coins = 6;
    const float FlyTime = 0.45f, Between = 0.06f;

    readonly string one, many;
    readonly PushButton allReceiptButton;
    readonly Group waiting;
    readonly Text waitingText;
    readonly Text purse;
    int? copper; // in the purse, as the player sees it

    /// <param name="one">Text id for a single one that waits.</param>
    /// <param name="many">For several.</param>
    public ClaimBar(Node foot, string one, string many, Func<Task> takeAll) : base(foot)
    {
        (this.one, this.many) = (one, many);
        allReceiptButton = foot.GoldButton("Summing", "Take all", "present", takeAll, width: 330).At(Anchor.Right);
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
        copper ??= DATA.pc?.cp ?? 0;
        purse.Value = copper.Value.Grouped();
        purse.At(0, count > 0 ? -14 : 4);
    }

    /// <summary>What the player has just seen flies into his purse.</summary>
    public async Task Collect()
    {
        var (before, now) = (copper ?? 0, DATA.pc?.cp ?? 0);
        copper = now;
        if (now <= before)
            return;
        Node.MoveToFront(); // the coins come over the list
        for (var coin = 0; coin < Coins; coin++)
        {
            _ = Run(Fly);
            await Seconds(Between);
        }
        await Seconds(FlyTime - Coins * Between);
        SoundManager.PlaySE(SE.Coin);
        await this.Tween(before, now, FlyTime, value => purse.Value = ((int)value).Grouped(), Ease.OutQuad);
    }

    async Task Fly()
    {
        var coin = Node.Icon("coin", 46).Node;
        coin.Position = new(Stage.Random.Between(-60, 60), Stage.Random.Between(380, 460));
        await coin.MoveWorld(purse.Node.Parent!.WorldPosition, FlyTime, Ease.InQuad);
        coin.Destroy();
    }
}
