namespace Morvesk;

/// <summary>Handles the purchases of a screen, one at a time: a second tap during a purchase has no effect.</summary>
sealed class Checkout(Stage stage)
{
    public bool IsBusy { get; private set; }

    /// <summary>
    /// Buys something. If the offer has expired, it opens the shop with what is left; if the server doesn't answer, the title screen, since only the
    /// next login shows whether the purchase went through. After other failures the screen stays.
    /// </summary>
    /// <param name="costidx">The index of the price.</param>
    /// <param name="shopIfExpired">The shop's screen and its argument.</param>
    /// <returns>Whether it was bought.</returns>
    /// <exception cref="ReportedFailure">Any other failure. The player has been told.</exception>
    public async Task<bool> Buy(int itemid, int costidx, int costtype, int number, (string Screen, object? Argument) shopIfExpired)
    {
        if (IsBusy)
            return false;
        IsBusy = true;
        try
        {
            await stage.RPCs.ShopBuyGoodsAsync(itemid, costidx, costtype, number);
            return true;
        }
        catch (ReportedFailure failure)
        {
            if (!HandleFailure(failure, shopIfExpired))
                throw;
            return false;
        }
        finally
        {
            IsBusy = false;
        }
    }

    bool HandleFailure(ReportedFailure failure, (string Screen, object? Argument) shop)
    {
        var screens = stage.Instance<SceneManager>();
        switch (failure.Message)
        {
            case "NETWORK_ERROR":
                screens.SetScene(SceneName.SceneTitle);
                return true;
            case "WARNING_SHOP_TIMELIMIT":
                screens.ResetLastScene();
                screens.SetScene(shop.Screen, shop.Argument);
                return true;
            default:
                return false;
        }
    }
}
