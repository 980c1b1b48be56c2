namespace Morvesk;

/// <summary>The bar below a list of rewards: the number waiting, the player's copper, and a button to claim all.</summary>
public sealed class ClaimBar : GameComponent
{
    const int CoinCount = 6;
    const float FlightTime = 0.45f, CoinInterval = 0.06f;

    readonly PushButton allReceiptButton;
    readonly Badge badge;
    readonly Text purse;
    int? copper; // the amount shown in the purse

    public ClaimBar(Node footer, Func<Task> claimAll) : base(footer)
    {
        allReceiptButton = footer.GoldButton("Summing", "Take all", "present", claimAll, width: 330).At(Anchor.Right);
        badge = allReceiptButton.Badge();
        purse = footer.Counter("coin", 170).At(Anchor.Left, 0, 4); // level with the button's text
    }

    public void Show(int count)
    {
        allReceiptButton.Interactable = count > 0;
        badge.Count = count;
        copper ??= DATA.pc?.cp ?? 0;
        purse.Value = copper.Value.FormatAmount();
    }

    /// <summary>Makes the copper just received fly into the purse.</summary>
    public async Task PlayCoinAnimation()
    {
        var (before, now) = (copper ?? 0, DATA.pc?.cp ?? 0);
        copper = now;
        if (now <= before)
            return;
        Node.MoveToFront(); // the coins fly over the list
        for (var coin = 0; coin < CoinCount; coin++)
        {
            _ = Run(FlyCoin);
            await Seconds(CoinInterval);
        }
        await Seconds(FlightTime - CoinCount * CoinInterval);
        SoundManager.PlaySE(SE.Coin);
        await this.Tween(before, now, FlightTime, value => purse.Value = ((int)value).FormatAmount(), Ease.OutQuad);
    }

    async Task FlyCoin()
    {
        var coin = Node.Icon("coin", 46).Node;
        coin.Position = new(Stage.Random.Between(-60, 60), Stage.Random.Between(380, 460));
        await coin.MoveWorld(purse.Node.Parent!.WorldPosition, FlightTime, Ease.InQuad);
        coin.Destroy();
    }
}
