namespace Morvesk;

static class MasterDataLoading
{
    /// <summary>Brings the master data to the version of the game server. What goes wrong is told to the player, who may try again.</summary>
    /// <exception cref="Failure">It did not work, and the player has given up.</exception>
    public static async Task LoadMasterData(this Stage stage)
    {
        var master = stage.One<StaticDataManager>();
        var dialogs = stage.Instance<DialogManager>();
        while (true)
        {
            await stage.RPCs.TopIndex();
            if (await stage.CallScreens.Locked(() => Load(stage, master)))
                return;
            await dialogs.SetCommonAsync(StaticDataException.NoticeId, buttonL: () =>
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
            // Not the screen's work: the data must come whole even if it closes.
            await stage.Run(() => master.Load(stage.DATA.version!.data_version, stage.DefineURL.STATICDATA_URL));
            _ = stage.RulesMark.Find(); // the next call needs it
            return true;
        }
        catch (StaticDataException error)
        {
            stage.Log.Write("master data", $"{error.Message} {error.InnerException?.Message}");
            return false;
        }
    }
}
