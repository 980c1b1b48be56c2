namespace Morvesk;

partial class ScenePurchase
{
    /// <summary>Height of the window without its rows.</summary>
    const float FrameHeight = 380;

    const string PaymentAct = "BUTTON_PAYMENT_SYSTEM_ACT", CommerceAct = "BUTTON_SPECIFIED_COMMERCIAL_TRANSACTION_ACT";

    readonly Window window;
    readonly ScrollController scon;
    readonly Image balanceImage;
    readonly Text balanceText;

    public ScenePurchase(Node node) : base(node)
    {
        window = Window("Jade");
        window.CloseButton(() => SceneManager.RemoveScene(SceneID));
        window.Content.Top(PlayMoney.Height).AddPlayMoneyNotice();
        var purse = window.Content.Top(72);
        balanceImage = purse.Picture(48, 48).At(Anchor.Left, 16);
        balanceText = purse.Label("", 32).At(Anchor.Left, 76);
        purse.FlatButton("Button_PurchaseConfirm", "Your purse", "info", OpenPurse, width: 220, height: 68).At(Anchor.Right, -10);
        var pages = window.Content.Bottom(68).Row(12);
        pages.FlatButton("Button_SystemAct", GetHomeText(PaymentAct), "", () => OpenLegalPage(PaymentAct, DefineURL.SHIKIN_URL), width: 256, height: 68);
        pages.FlatButton("Button_CommercialAct", GetHomeText(CommerceAct), "", () => OpenLegalPage(CommerceAct, DefineURL.TOKUSYOUHOU_URL), width: 256, height: 68);
        scon = new(window.Content.RemainingSpace(), list => new PurchaseItem(list, Choose));
    }
}
