namespace Morvesk;

/// <summary>Asks once for the month of birth, before the first jade is bought.</summary>
public sealed class ScenePurchaseAge : SceneBase
{
    readonly PurchaseAgeController paCon;

    public ScenePurchaseAge(Node node) : base(node)
    {
        var window = Window("", 720);
        window.CloseButton();
        window.Inside.Top(PlayMoney.Height).PlayMoneyLine();
        var buttons = window.Inside.Bottom(92).Row(16);
        buttons.DarkButton("Button_Cancel", "Later", "close", width: 220);
        paCon = new(window.Inside.Rest(), window.Title, buttons);
    }

    protected override Task BeforeInitializeScreen()
    {
        paCon.Init();
        return Task.CompletedTask;
    }

    public override async Task OnPointerClick(Node element)
    {
        switch (element.Name)
        {
            case "Button_Back" or "Button_Close" or "Button_Cancel":
                Cancel();
                break;
            case "Button_Accept" when paCon.IsCorrected:
                break;
            case "Button_Accept" when paCon.GetCurrentAge() < 0:
                await DialogManager.SetCommonAsync("SHOP_PURCHASE_AGE_UNACCEPT", buttonC: paCon.SetAgeDefault);
                break;
            case "Button_Accept" when paCon.ConfirmStatus():
                SoundManager.PlaySE(SE.Accept);
                await paCon.CompleteInit();
                break;
            case "Button_Accept":
                SoundManager.PlaySE(SE.Tap);
                paCon.ConfirmInit();
                await Unhurried();
                break;
            case "Button_Complete":
                SoundManager.PlaySE(SE.Tap);
                SceneManager.AddScene(SceneName.ScenePurchase);
                SceneManager.RemoveScene(SceneID);
                break;
        }
    }

    /// <summary>The same button now says yes for good, and the second half of a double tap must not.</summary>
    async Task Unhurried()
    {
        SceneManager.ViewScreenMask(true);
        await RealSeconds(0.5f);
        SceneManager.ViewScreenMask(false);
    }
}
