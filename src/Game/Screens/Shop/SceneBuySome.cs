using R3;

namespace Morvesk;

/// <summary>Asks how many of an item the player wants, from one to ten, and buys them with the given currency.</summary>
public abstract class SceneBuySome : SceneBase
{
    protected const int Most = 10;

    readonly Text messageText;
    readonly Text priceText;
    readonly Text totalText;
    readonly Text buttonText;
    readonly Image[] iconImage;
    readonly PartsCountNumber counter;
    readonly PushButton buy;
    readonly Till till;
    ParamShopConfirm confirmParams = null!;

    /// <param name="icon">The button's icon.</param>
    protected SceneBuySome(Node node, string title, string icon, float height) : base(node)
    {
        till = new(Stage);
        var window = Window(title, height);
        window.CloseButton(Cancel);
        texttitle = window.Title;
        var purse = window.Inside.Top(44);
        totalText = purse.Label("", 25).At(16, 0);
        messageText = window.Inside.Top(70).Sentence("", 500, 25).Aligned(TextAlign.Center);
        buy = window.Inside.Bottom(92).GoldButton("Button_Buy", "-", icon, Ask, width: 400);
        var sum = window.Inside.Bottom(50);
        buttonText = sum.Label("", 32).At(22, 0);
        counter = new(window.Inside.Bottom(90), () => SoundManager.PlaySE(SE.Tap));
        counter.SetButtonM("DownBuyNum");
        counter.SetButtonP("UpBuyNum");
        var price = window.Inside.Bottom(36);
        priceText = price.Label("", 22).At(16, 0);
        iconImage = [purse.Picture(38, 38).At(-46, 2), price.Picture(32, 32).At(-56, 2), sum.Picture(44, 44).At(-46, 2)];
        showcase = window.Inside.Rest();
    }

    protected Text texttitle { get; }

    /// <summary>Holds a picture of the item.</summary>
    protected Node showcase { get; }

    /// <summary>Shows the prices. The initial number is the most that the player can afford.</summary>
    /// <param name="one">The purchase of a single item.</param>
    /// <param name="most">The most that can be bought.</param>
    /// <param name="words">Text ids for the question, the price of one, and the button.</param>
    protected async Task Offer(ParamShopConfirm one, int most, (string Question, string Price, string Button) words)
    {
        if (one.costnum <= 0)
            throw new Failure($"The goods {one.itemid} have no price.");
        confirmParams = one;
        await Data.Item.SetCostIcon(one.costtype, one.costid, iconImage[0]);
        iconImage[1].Sprite = iconImage[2].Sprite = iconImage[0].Sprite;
        messageText.Value = Home(words.Question, one.itemname);
        priceText.Value = Home(words.Price, one.costnum.Grouped());
        var totalcost = Stage.GetHeldCost(one.costtype, one.costid);
        totalText.Value = totalcost.Grouped();

        var affordable = Math.Min(totalcost / one.costnum, Math.Min(Most, most));
        counter.Initialize(1, affordable, affordable);
        counter.GetReactiveProperty().Subscribe(count =>
        {
            buttonText.Value = (count * one.costnum).Grouped();
            buy.Label = Home(words.Button, count);
            buy.Interactable = count > 0;
        }).EndWith(this);
    }

    /// <summary>Called after the purchase, while the window is still open.</summary>
    protected abstract Task OnBought(int count);

    /// <summary>The screen to open if the offer has expired.</summary>
    protected abstract (string Screen, object? Argument) Shop { get; }

    public sealed override bool BeforeTap(Node element) => !till.IsBusy;

    void Ask()
    {
        SoundManager.PlaySE(SE.Tap);
        var count = counter.GetCount();
        SceneManager.AddScene(SceneName.SceneShopConfirm, confirmParams with { itemnum = count, action = () => Launch(() => Buy(count)) });
    }

    async Task Buy(int count)
    {
        if (!await till.Buy(confirmParams.itemid, confirmParams.costidx, confirmParams.costtype, count, Shop))
            return;
        await OnBought(count);
        SceneManager.RemoveScene(SceneID);
    }
}
