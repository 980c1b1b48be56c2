using static Morvesk.ItemKind;

namespace Morvesk;

/// <summary>The last question before anything is bought for copper, jade, tickets or merit.</summary>
public sealed class SceneShopConfirm : SceneBase
{
    readonly Text texttitle;
    readonly Text textmessage1;
    readonly Text textmessage2;
    readonly Image imageicon;
    ParamShopConfirm? paramcost;

    public SceneShopConfirm(Node node) : base(node)
    {
        var window = Window("", 638);
        window.CloseButton(Cancel);
        texttitle = window.Title;
        var buttons = window.Inside.Bottom(92).Row(16);
        buttons.DarkButton("Button_No", "No", "close", Cancel, width: 220);
        buttons.GoldButton("Button_Yes", "Yes", "check", Accept, width: 270).Node.Tag = ITutorialManager.TUTORIAL_BUTTON;
        textmessage2 = window.Inside.Bottom(70).Board().Label("", 23).Within(470);
        var words = window.Inside.Rest();
        imageicon = words.Picture(104, 104).At(Anchor.Top, 0, 0);
        textmessage1 = words.Sentence("", 500, 29).Aligned(TextAlign.Center).At(0, -56);
        textmessage1.Face = Face.Serif;
    }

    protected override async Task BeforeInitializeScreen()
    {
        if (Argument is not ParamShopConfirm param)
            return;
        paramcost = param;
        var price = param.itemnum * param.costnum;
        if (IsMoney(param.costtype))
        {
            texttitle.Value = Home("TITLE_SHOP_CONFIRM");
            var what = param.itemnum > 1 ? $"{param.itemname} x{param.itemnum}" : param.itemname;
            textmessage1.Value = Home("MESSAGE_SHOP_CONFIRM_1", what, Data.Item.GetItemNameText(param.costtype, param.costid), $" {ShopTextController.MpText(price)}");
        }
        await Data.Item.SetCostIcon(param.costtype, param.costid, imageicon);
        var held = Stage.GetHeldCost(param.costtype, param.costid);
        textmessage2.Value = Home("MESSAGE_SHOP_CONFIRM_2", ShopTextController.MpText(held), $"<color=#FF9C00>{ShopTextController.MpText(held - price)}</color>");
    }

    void Accept()
    {
        SoundManager.PlaySE(SE.Accept);
        paramcost?.action?.Invoke();
        SceneManager.RemoveScene(SceneID);
    }
}
