namespace Morvesk;

/// <summary>Asks for the month of birth, once, before the first purchase of jade.</summary>
public sealed class ScenePurchaseAge : SceneBase
{
    readonly PurchaseAgeController paCon;

    public ScenePurchaseAge(Node node) : base(node)
    {
        var window = Window("", 720);
        window.CloseButton(Cancel);
        window.Content.Top(PlayMoney.Height).AddPlayMoneyNotice();
        var buttons = window.Content.Bottom(92).Row(16);
        buttons.DarkButton("Button_Cancel", "Later", "close", Cancel, width: 220);
        paCon = new(window.Content.RemainingSpace(), window.Title, buttons, Accept, OpenJadeShop);
    }

    protected override Task BeforeInitializeScreen()
    {
        paCon.Init();
        return Task.CompletedTask;
    }

    async Task Accept()
    {
        if (paCon.WasCorrected)
            return;
        if (paCon.GetCurrentAge() < 0)
        {
            await DialogManager.SetCommonAsync("SHOP_PURCHASE_AGE_UNACCEPT", buttonC: paCon.SetAgeDefault);
        }
        else if (paCon.ConfirmStatus())
        {
            SoundManager.PlaySE(SE.Accept);
            await paCon.CompleteInit();
        }
        else
        {
            SoundManager.PlaySE(SE.Tap);
            paCon.ConfirmInit();
            await BlockDoubleTap();
        }
    }

    void OpenJadeShop()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.ScenePurchase);
        SceneManager.RemoveScene(SceneID);
    }

    /// <summary>The same button now confirms, so the second tap of a double tap must not hit it.</summary>
    async Task BlockDoubleTap()
    {
        SceneManager.ViewScreenMask(true);
        await RealSeconds(0.5f);
        SceneManager.ViewScreenMask(false);
    }
}
