namespace Morvesk;

/// <summary>The bar below a list of rewards: the number waiting, the player's copper, and a button to take all.</summary>
public sealed class ClaimBar : GameComponent
{
    const int Coins = 6;
    const float FlyTime = 0.45f, Between = 0.06f;

    readonly PushButton allReceiptButton;
    readonly Badge waiting;
    readonly Text purse;
    int? copper; // the amount shown in the purse

    public ClaimBar(Node foot, Func<Task> takeAll) : base(foot)
    {
        allReceiptButton = foot.GoldButton("Summing", "Take all", "present", takeAll, width: 330).At(Anchor.Right);
        waiting = allReceiptButton.Badge();
        purse = foot.Counter("coin", 170).At(Anchor.Left, 0, 4); // level with the button's text
    }

    public void Show(int count)
    {
        allReceiptButton.Interactable = count > 0;
        waiting.Count = count;
        copper ??= DATA.pc?.cp ?? 0;
        purse.Value = copper.Value.Grouped();
    }

    /// <summary>Makes the copper just received fly into the purse.</summary>
    public async Task Collect()
    {
        var (before, now) = (copper ?? 0, DATA.pc?.cp ?? 0);
        copper = now;
        if (now <= before)
            return;
        Node.MoveToFront(); // the coins fly over the list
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
