using R3;

namespace Morvesk;

/// <summary>Asks how many of a thing the player wants, from one to ten, and buys them in one of the ways to pay.</summary>
public abstract class SceneBuySome : SceneBase
{
    protected const int Most = 10;

    readonly Text textmessage;
    readonly Text textprice;
    readonly Text texttotal;
    readonly Text buttonprice;
    readonly Image[] imageicon;
    readonly PartsCountNumber partscounter;
    readonly PushButton buy;
    readonly Till till;
    ParamShopConfirm confirmparams = null!;

    /// <param name="icon">On the button.</param>
    protected SceneBuySome(Node node, string title, string icon, float height) : base(node)
    {
        till = new(Stage);
        var window = Window(title, height);
        window.CloseButton(Cancel);
        texttitle = window.Title;
        var purse = window.Inside.Top(44);
        texttotal = purse.Label("", 25).At(16, 0);
        textmessage = window.Inside.Top(70).Sentence("", 500, 25).Aligned(TextAlign.Center);
        buy = window.Inside.Bottom(92).GoldButton("Button_Buy", "-", icon, Ask, width: 400);
        var sum = window.Inside.Bottom(50);
        buttonprice = sum.Label("", 32).At(22, 0);
        partscounter = new(window.Inside.Bottom(90), () => SoundManager.PlaySE(SE.Tap));
        partscounter.SetButtonM("DownBuyNum");
        partscounter.SetButtonP("UpBuyNum");
        var price = window.Inside.Bottom(36);
        textprice = price.Label("", 22).At(16, 0);
        imageicon = [purse.Picture(38, 38).At(-46, 2), price.Picture(32, 32).At(-56, 2), sum.Picture(44, 44).At(-46, 2)];
        showcase = window.Inside.Rest();
    }

    protected Text texttitle { get; }

    /// <summary>For a picture of the thing.</summary>
    protected Node showcase { get; }

    /// <summary>Shows the prices, and begins with as many as the player can pay.</summary>
    /// <param name="one">The purchase of one of them.</param>
    /// <param name="most">How many there are.</param>
    /// <param name="words">The ids of the texts for the question, for the price of one, and for the button.</param>
    protected async Task Offer(ParamShopConfirm one, int most, (string Question, string Price, string Button) words)
    {
        if (one.costnum <= 0)
            throw new Failure($"The goods {one.itemid} have no price.");
        confirmparams = one;
        await Data.Item.SetCostIcon(one.costtype, one.costid, imageicon[0]);
        imageicon[1].Sprite = imageicon[2].Sprite = imageicon[0].Sprite;
        textmessage.Value = Home(words.Question, one.itemname);
        textprice.Value = Home(words.Price, one.costnum.Grouped());
        var totalcost = Stage.GetHeldCost(one.costtype, one.costid);
        texttotal.Value = totalcost.Grouped();

        var affordable = Math.Min(totalcost / one.costnum, Math.Min(Most, most));
        partscounter.Initialize(1, affordable, affordable);
        partscounter.GetReactiveProperty().Subscribe(count =>
        {
            buttonprice.Value = (count * one.costnum).Grouped();
            buy.Label = Home(words.Button, count);
            buy.Interactable = count > 0;
        }).EndWith(this);
    }

    /// <summary>They are the player's. The window is still open.</summary>
    protected abstract Task OnBought(int count);

    /// <summary>Where the way leads when the offer is over.</summary>
    protected abstract (string Screen, object? Argument) Shop { get; }

    public sealed override bool BeforeTap(Node element) => !till.IsBusy;

    void Ask()
    {
        SoundManager.PlaySE(SE.Tap);
        var count = partscounter.GetCount();
        SceneManager.AddScene(SceneName.SceneShopConfirm, confirmparams with { itemnum = count, action = () => Launch(() => Buy(count)) });
    }

    async Task Buy(int count)
    {
        if (!await till.Buy(confirmparams.itemid, confirmparams.costidx, confirmparams.costtype, count, Shop))
            return;
        await OnBought(count);
        SceneManager.RemoveScene(SceneID);
    }
}
