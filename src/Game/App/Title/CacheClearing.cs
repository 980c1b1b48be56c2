namespace Morvesk;

static class CacheClearing
{
    /// <summary>Deletes everything that the game can fetch again.</summary>
    public static async Task ClearCache(this Stage stage)
    {
        var master = stage.Get<StaticDataManager>();
        // This first: if the game were closed in between, its next start would look for a deleted file.
        master.ResetStaticDataVersion();
        await InBackground(master.DeleteAll);
        stage.ABLoader.UnloadAllAssetBundle();
        await InBackground(stage.AssetBundleManager.CleanCache);
        stage.LocalStore.CleanCache();
    }
}
