using R3;

namespace Morvesk;

/// <summary>Asks how many of an item the player wants, from one to ten, and buys them with the given currency.</summary>
public abstract class SceneBuyQuantity : SceneBase
{
    protected const int MaxCount = 10;

    readonly Text messageText;
    readonly Text priceText;
    readonly Text heldText;
    readonly Text totalPriceText;
    readonly Image[] iconImage;
    readonly PartsCountNumber counter;
    readonly PushButton buyButton;
    readonly Checkout checkout;
    ParamShopConfirm confirmParams = null!;

    /// <param name="icon">The button's icon.</param>
    protected SceneBuyQuantity(Node node, string title, string icon, float height) : base(node)
    {
        checkout = new(Stage);
        var window = Window(title, height);
        window.CloseButton(Cancel);
        texttitle = window.Title;
        var purse = window.Content.Top(44);
        heldText = purse.Label("", 25).At(16, 0);
        messageText = window.Content.Top(70).Paragraph("", 500, 25).Aligned(TextAlign.Center);
        buyButton = window.Content.Bottom(92).GoldButton("Button_Buy", "-", icon, ConfirmPurchase, width: 400);
        var sum = window.Content.Bottom(50);
        totalPriceText = sum.Label("", 32).At(22, 0);
        counter = new(window.Content.Bottom(90), () => SoundManager.PlaySE(SE.Tap));
        counter.SetButtonM("DownBuyNum");
        counter.SetButtonP("UpBuyNum");
        var price = window.Content.Bottom(36);
        priceText = price.Label("", 22).At(16, 0);
        iconImage = [purse.Picture(38, 38).At(-46, 2), price.Picture(32, 32).At(-56, 2), sum.Picture(44, 44).At(-46, 2)];
        showcase = window.Content.RemainingSpace();
    }

    protected Text texttitle { get; }

    /// <summary>Holds a picture of the item.</summary>
    protected Node showcase { get; }

    /// <summary>Shows the prices. The initial number is the most that the player can afford.</summary>
    /// <param name="purchase">The purchase of a single item.</param>
    /// <param name="limit">The most that can be bought.</param>
    /// <param name="textIds">Text ids for the question, the price of one, and the button.</param>
    protected async Task ShowOffer(ParamShopConfirm purchase, int limit, (string Question, string Price, string Button) textIds)
    {
        if (purchase.costnum <= 0)
            throw new Failure($"The goods {purchase.itemid} have no price.");
        confirmParams = purchase;
        await Data.Item.SetCostIcon(purchase.costtype, purchase.costid, iconImage[0]);
        iconImage[1].Sprite = iconImage[2].Sprite = iconImage[0].Sprite;
        messageText.Value = GetHomeText(textIds.Question, purchase.itemname);
        priceText.Value = GetHomeText(textIds.Price, purchase.costnum.FormatAmount());
        var totalcost = Stage.GetHeldCost(purchase.costtype, purchase.costid);
        heldText.Value = totalcost.FormatAmount();

        var affordable = Math.Min(totalcost / purchase.costnum, Math.Min(MaxCount, limit));
        counter.Initialize(1, affordable, affordable);
        counter.GetReactiveProperty().Subscribe(count =>
        {
            totalPriceText.Value = (count * purchase.costnum).FormatAmount();
            buyButton.Label = GetHomeText(textIds.Button, count);
            buyButton.Interactable = count > 0;
        }).DisposeWith(this);
    }

    /// <summary>Called after the purchase, while the window is still open.</summary>
    protected abstract Task OnPurchased(int count);

    /// <summary>The screen to open if the offer has expired.</summary>
    protected abstract (string Screen, object? Argument) Shop { get; }

    public sealed override bool AcceptTap(Node element) => !checkout.IsBusy;

    void ConfirmPurchase()
    {
        SoundManager.PlaySE(SE.Tap);
        var count = counter.GetCount();
        SceneManager.AddScene(SceneName.SceneShopConfirm, confirmParams with { itemnum = count, action = () => RunGuarded(() => Buy(count)) });
    }

    async Task Buy(int count)
    {
        if (!await checkout.Buy(confirmParams.itemid, confirmParams.costidx, confirmParams.costtype, count, Shop))
            return;
        await OnPurchased(count);
        SceneManager.RemoveScene(SceneID);
    }
}
