namespace Morvesk;

static class PurchaseFailures
{
    extension(Stage stage)
    {
        /// <summary>
        /// Leaves a screen after a purchase that failed for good. An offer that is over leads to what is left of the shop, a server that did not
        /// answer to the title: nobody knows whether something was bought, but the next login does. All else is no reason to go.
        /// </summary>
        public bool LeaveAfter(ReportedFailure failure, string shop, object? argument)
        {
            var screens = stage.Instance<SceneManager>();
            switch (failure.Message)
            {
                case "NETWORK_ERROR":
                    screens.SetScene(SceneName.SceneTitle);
                    return true;
                case "WARNING_SHOP_TIMELIMIT":
                    screens.ResetLastScene();
                    screens.SetScene(shop, argument);
                    return true;
                default:
                    return false;
            }
        }
    }
}
