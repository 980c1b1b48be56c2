namespace Morvesk;

/// <summary>Where a screen of the shop buys its things, one after the other: a second tap during a purchase buys nothing.</summary>
sealed class Till(Stage stage)
{
    public bool IsBusy { get; private set; }

    /// <summary>
    /// Buys something. When the offer is over, the way leads to what is left of the shop; when the server does not answer, to the title: nobody
    /// knows whether something was bought, but the next login does. After all other failures the screen stays.
    /// </summary>
    /// <param name="costidx">Which of the prices.</param>
    /// <param name="shop">The screen with what is left, and its argument.</param>
    /// <returns>Whether it was bought.</returns>
    public async Task<bool> Buy(int itemid, int costidx, int costtype, int number, (string Screen, object? Argument) shop)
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
            if (!LeaveAfter(failure, shop))
                throw;
            return false;
        }
        finally
        {
            IsBusy = false;
        }
    }

    bool LeaveAfter(ReportedFailure failure, (string Screen, object? Argument) shop)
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
