using System.Globalization;
using R3;

namespace Morvesk;

/// <summary>Takes some copies of a treasure for merit.</summary>
public sealed class SceneShopHoumotsu : SceneBase
{
    const int Most = 10;

    readonly Text textmessage;
    readonly Text textprice;
    readonly Text texttotal;
    readonly Text buttonprice;
    readonly Image[] imageicon;
    readonly CardInformation card;
    readonly PartsCountNumber partscounter;
    readonly PushButton buy;
    GachaData gachaparam = null!;
    string cardname = "";
    bool isbuying;

    public SceneShopHoumotsu(Node node) : base(node)
    {
        var window = Window("Exchange", 900);
        window.CloseButton();
        var purse = window.Inside.Top(44);
        texttotal = purse.Label("", 25).At(16, 0);
        textmessage = window.Inside.Top(70).Sentence("", 500, 25).Aligned(TextAlign.Center);
        buy = window.Inside.Bottom(92).GoldButton("Button_Buy", "-", "treasure", width: 400);
        var sum = window.Inside.Bottom(50);
        buttonprice = sum.Label("", 32).At(22, 0);
        partscounter = new(window.Inside.Bottom(90));
        partscounter.SetButtonM("DownBuyNum");
        partscounter.SetButtonP("UpBuyNum");
        var price = window.Inside.Bottom(36);
        textprice = price.Label("", 22).At(16, 0);
        imageicon = [purse.Picture(38, 38).At(-46, 2), price.Picture(32, 32).At(-56, 2), sum.Picture(44, 44).At(-46, 2)];
        card = new(window.Inside.Rest(), 218);
    }

    /// <param name="num">Merit for one.</param>
    /// <param name="action">Brings the list up to date when some were taken.</param>
    public sealed record GachaData(int id, int costindex, int type, int cost, int num, int maxnum, Func<Task> action);

    protected override async Task BeforeInitializeScreen()
    {
        gachaparam = (GachaData)Argument!;
        if (gachaparam.num <= 0)
            throw new Failure($"The goods {gachaparam.id} have no price.");
        await Data.Item.SetCostIcon(gachaparam.type, gachaparam.cost, imageicon[0]);
        imageicon[1].Sprite = imageicon[2].Sprite = imageicon[0].Sprite;
        textprice.Value = Home("MESSAGE_SHOP_HOUMOTSU_2", ShopTextController.EpText(gachaparam.num));
        var totalcost = Stage.GetHeldCost(gachaparam.type, gachaparam.cost);
        texttotal.Value = ShopTextController.EpText(totalcost);

        var id = Data.Shop.GetItemInfo(gachaparam.id).item_id[0];
        cardname = Data.Card.GetCardData(id)!.name;
        textmessage.Value = Home("MESSAGE_SHOP_HOUMOTSU_1", cardname);
        var most = Math.Min(totalcost / gachaparam.num, Math.Min(Most, gachaparam.maxnum));
        partscounter.Initialize(1, most, most);
        partscounter.GetReactiveProperty().Subscribe(count =>
        {
            buttonprice.Value = ShopTextController.MpText(count * gachaparam.num);
            buy.Label = Home("BUTTON_SHOP_HOUMOTSU", count);
        }).EndWith(this);
        card.Initialize(id, my_card: false);
        await card.SetCardAsync();
    }

    public override Task OnPointerClick(Node element)
    {
        if (isbuying)
            return Task.CompletedTask;
        switch (element.Name)
        {
            case "Button_Accept" or "Button_Close" or "Button_Back":
                SoundManager.PlaySE(SE.Cancel);
                SceneManager.RemoveScene(SceneID);
                break;
            case "UpBuyNum":
                SoundManager.PlaySE(SE.Tap);
                partscounter.UpdateValue(1);
                break;
            case "DownBuyNum":
                SoundManager.PlaySE(SE.Tap);
                partscounter.UpdateValue(-1);
                break;
            case "Button_Buy":
                SoundManager.PlaySE(SE.Tap);
                var count = partscounter.GetCount();
                SceneManager.AddScene(SceneName.SceneShopConfirm, new ParamShopConfirm(
                    gachaparam.id, cardname, count, gachaparam.costindex, gachaparam.type, gachaparam.cost, gachaparam.num, () => Launch(() => Exchange(count))));
                break;
        }
        return Task.CompletedTask;
    }

    async Task Exchange(int count)
    {
        if (isbuying)
            return;
        isbuying = true;
        try
        {
            await RPCs.ShopBuyGoodsAsync(gachaparam.id, gachaparam.costindex, gachaparam.type, count);
        }
        catch (ReportedFailure failure)
        {
            if (!Stage.LeaveAfter(failure, SceneName.SceneShopHoumotsuList, new ShopParts.SHOPDATA(ShopParts.ShopType.Houmotsu)))
                throw;
            return;
        }
        finally
        {
            isbuying = false;
        }
        await gachaparam.action();
        await DialogManager.SetCommonAsync("SHOP_CHANGE_CONFIRM", message: string.Format(CultureInfo.InvariantCulture, DialogManager.GetDialogMessage("SHOP_CHANGE_CONFIRM"), cardname));
        SceneManager.RemoveScene(SceneID);
    }
}
