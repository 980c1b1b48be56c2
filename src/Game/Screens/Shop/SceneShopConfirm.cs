using static Morvesk.ItemKind;

namespace Morvesk;

/// <summary>Asks for confirmation before any purchase with copper, jade, tickets or merit.</summary>
public sealed class SceneShopConfirm : SceneBase
{
    readonly Text titleText;
    readonly Text firstMessageText;
    readonly Text secondMessageText;
    readonly Image iconImage;
    ParamShopConfirm? costParam;

    public SceneShopConfirm(Node node) : base(node)
    {
        var window = Window("", 638);
        window.CloseButton(Cancel);
        titleText = window.Title;
        var buttons = window.Content.Bottom(92).Row(16);
        buttons.DarkButton("Button_No", "No", "close", Cancel, width: 220);
        buttons.GoldButton("Button_Yes", "Yes", "check", Accept, width: 270).Node.Tag = ITutorialManager.TUTORIAL_BUTTON;
        secondMessageText = window.Content.Bottom(70).Board().Label("", 23).FitWidth(470);
        var textArea = window.Content.RemainingSpace();
        iconImage = textArea.Picture(104, 104).At(Anchor.Top, 0, 0);
        firstMessageText = textArea.Paragraph("", 500, 29).Aligned(TextAlign.Center).At(0, -56);
        firstMessageText.Face = FontFace.Serif;
    }

    protected override async Task BeforeInitializeScreen()
    {
        if (Argument is not ParamShopConfirm param)
            return;
        costParam = param;
        var price = param.itemnum * param.costnum;
        if (IsCurrency(param.costtype))
        {
            titleText.Value = GetHomeText("TITLE_SHOP_CONFIRM");
            var what = param.itemnum > 1 ? $"{param.itemname} × {param.itemnum}" : param.itemname;
            firstMessageText.Value = GetHomeText("MESSAGE_SHOP_CONFIRM_1", what, Data.Item.GetItemNameText(param.costtype, param.costid), $" {ShopTextController.MpText(price)}");
        }
        await Data.Item.SetCostIcon(param.costtype, param.costid, iconImage);
        var held = Stage.GetHeldCost(param.costtype, param.costid);
        secondMessageText.Value = GetHomeText("MESSAGE_SHOP_CONFIRM_2", ShopTextController.MpText(held), $"<color=#FF9C00>{ShopTextController.MpText(held - price)}</color>");
    }

    /// <summary>"Yes" may lie where the price was tapped, so the second half of a double tap must not hit it.</summary>
    public override bool AcceptTap(Node element) => !Stage.Pointer.IsStray;

    void Accept()
    {
        SoundManager.PlaySE(SE.Accept);
        costParam?.action?.Invoke();
        SceneManager.RemoveScene(SceneID);
    }
}
