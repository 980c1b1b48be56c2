namespace Morvesk;

static class CacheClearing
{
    /// <summary>Deletes everything that the game can fetch again.</summary>
    public static async Task ClearCache(this Stage stage)
    {
        var master = stage.One<StaticDataManager>();
        // First: closed in between, the game would look for the deleted file at its next start.
        master.ResetStaticDataVersion();
        await InBackground(master.DeleteAll);
        stage.ABLoader.UnloadAllAssetBundle();
        await InBackground(stage.AssetBundleManager.CleanCache);
        stage.LocalStore.CleanCache();
    }
}
