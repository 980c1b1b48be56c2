namespace Morvesk;

static class MasterDataLoading
{
    /// <summary>Updates the master data to the game server's version. If that fails, the player is told why, and may try again.</summary>
    /// <exception cref="Failure">The update failed, and the player has given up.</exception>
    public static async Task LoadMasterData(this Stage stage)
    {
        var master = stage.Get<StaticDataManager>();
        var dialogs = stage.Instance<DialogManager>();
        while (true)
        {
            await stage.RPCs.TopIndex();
            if (await stage.CallScreens.RunLocked(() => Load(stage, master)))
                return;
            await dialogs.SetCommonAsync(StaticDataException.DialogId, buttonL: () =>
            {
                master.ResetStaticDataVersion();
                dialogs.SetSceneTitle();
            });
        }
    }

    static async Task<bool> Load(Stage stage, StaticDataManager master)
    {
        try
        {
            // Runs on the stage: the data must arrive complete even if the screen closes.
            await stage.Run(() => master.Load(stage.DATA.version!.data_version, stage.DefineURL.STATICDATA_URL));
            _ = stage.RulesVersionSuffix.Compute(); // the next call needs it
            return true;
        }
        catch (StaticDataException error)
        {
            stage.Log.Write("master data", $"{error.Message} {error.InnerException?.Message}");
            return false;
        }
    }
}
