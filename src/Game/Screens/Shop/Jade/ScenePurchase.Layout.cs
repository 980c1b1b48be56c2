namespace Morvesk;

partial class ScenePurchase
{
    /// <summary>Height of the window without its rows.</summary>
    const float Frame = 380;

    const string Payment = "BUTTON_PAYMENT_SYSTEM_ACT", Commerce = "BUTTON_SPECIFIED_COMMERCIAL_TRANSACTION_ACT";

    readonly Window window;
    readonly ScrollController scon;
    readonly Image balanceImage;
    readonly Text balanceText;

    public ScenePurchase(Node node) : base(node)
    {
        window = Window("Jade");
        window.CloseButton(() => SceneManager.RemoveScene(SceneID));
        window.Inside.Top(PlayMoney.Height).PlayMoneyLine();
        var purse = window.Inside.Top(72);
        balanceImage = purse.Picture(48, 48).At(Anchor.Left, 16);
        balanceText = purse.Label("", 32).At(Anchor.Left, 76);
        purse.FlatButton("Button_PurchaseConfirm", "Your purse", "info", ShowPurse, width: 220, height: 68).At(Anchor.Right, -10);
        var pages = window.Inside.Bottom(68).Row(12);
        pages.FlatButton("Button_SystemAct", Home(Payment), "", () => ReadAct(Payment, DefineURL.SHIKIN_URL), width: 256, height: 68);
        pages.FlatButton("Button_CommercialAct", Home(Commerce), "", () => ReadAct(Commerce, DefineURL.TOKUSYOUHOU_URL), width: 256, height: 68);
        scon = new(window.Inside.Rest(), list => new PurchaseItem(list, Choose));
    }
}
