namespace Morvesk;

/// <summary>Reminds minors to ask for permission before they buy jade. Its argument is the item's id.</summary>
public sealed class SceneShopParentalConsent : SceneBase
{
    public SceneShopParentalConsent(Node node) : base(node)
    {
        var window = Window("Have you asked?", 480);
        window.CloseButton(Cancel);
        window.Content.Top(PlayMoney.Height).AddPlayMoneyNotice();
        var buttons = window.Content.Bottom(92).Row(16);
        buttons.DarkButton("Button_No", "No", "close", Cancel, width: 220);
        buttons.GoldButton("Button_Yes", "Yes", "check", Buy, width: 270);
        window.Content.RemainingSpace().Paragraph("You are not twenty yet. Do your parents know that you are buying jade?", 490).Aligned(TextAlign.Center);
    }

    void Buy()
    {
        SoundManager.PlaySE(SE.Accept);
        SceneManager.RemoveScene(SceneID);
        SceneManager.GetScene<ScenePurchase>()?.ConfirmPurchase((int)Argument!);
    }
}
