namespace Morvesk;

public static class ShopPurchase
{
    extension(Stage stage)
    {
        /// <summary>Tells who lacks jade where there is some.</summary>
        public async Task PurchaseInduction()
        {
            var (screens, dialogs) = (stage.Instance<SceneManager>(), stage.Instance<DialogManager>());
            if (stage.Scenes.Has(SceneName.ScenePurchase))
                await dialogs.SetCommonAsync("SHOP_PURCHASE_INDUCTION", buttonR: () => screens.AddScene(SceneName.ScenePurchase));
            else
                await dialogs.SetCommonAsync("SHOP_LACKS_JADE");
        }
    }
}
