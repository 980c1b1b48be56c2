namespace Morvesk;

static class CacheClearing
{
    /// <summary>Deletes everything that the game can fetch again.</summary>
    public static async Task ClearCache(this Stage stage)
    {
        var master = stage.One<StaticDataManager>();
        await InBackground(master.DeleteAll);
        master.ResetStaticDataVersion();
        stage.ABLoader.UnloadAllAssetBundle();
        await InBackground(stage.AssetBundleManager.CleanCache);
        stage.LocalStore.CleanCache();
    }
}
