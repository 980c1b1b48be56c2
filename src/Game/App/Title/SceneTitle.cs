namespace Morvesk;

/// <summary>
/// The title screen. Failures anywhere in the game lead here, so it clears the state of the last session; Start begins from
/// scratch.
/// </summary>
public sealed partial class SceneTitle : SceneBase
{
    bool isTransferring;

    protected override async Task BeforeInitializeScreen()
    {
        Stage.SetFrameRateState(FrameRateState.Normal);
        Stage.RPCClient.DisconnectRoom?.Invoke(); // leaves the room that the player may be in
        Stage.RPCClient.Initialize();
        CommonParams.viewinformation = true;
        Stage.Assets.UnloadUnused();

        version.Value = $"Version: {Stage.ApplicationManager.Version()}";
        userId.Value = LocalStore.SupportID is { Length: > 0 } id ? $"ID: {id}" : "";
        transferButton.Node.Active = !LocalStore.isUID() || LocalStore.HasLostPlayer;

        await SoundManager.Init();
        SoundManager.SetBGMVolume(LocalStore.GetBGM());
        SoundManager.SetSEVolume(LocalStore.GetSE());
        SoundManager.SetVoiceVolume(LocalStore.GetVoice());

        if (LocalStore.GetAndroidSignin())
            _ = Run(Stage.Achievement.SignIn);
        if (Stage.ApplicationManager.TryClaimInvitation())
            SceneManager.SetScene(SceneName.SceneLoading);
    }

    protected override void InitializeScreen()
    {
        stage.Begin();
        SoundManager.StopBGM();
        SoundManager.PlayTitleCall();
    }

    void Begin()
    {
        SoundManager.PlaySE(SE.SpecialAccept);
        SoundManager.PlayBGM(BGM.Menus);
        // Without the server's addresses there is no way in.
        SceneManager.SetScene(DefineURL.PLON_VANTLE_URL.Length > 0 ? SceneName.SceneLoading : SceneName.SceneBoot);
    }

    void OpenSupport()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneWebView, Stage.GetSupportPage());
    }

    void OpenTransfer()
    {
        SoundManager.PlaySE(SE.Tap);
        isTransferring = true;
        SceneManager.AddScene(SceneName.SceneWebView, new WEBVIEWPARAMS(GetTopText("TITLE_DATA_TRANSFER"), DefineURL.DATATRANSFER_URL)
        {
            Form = new() { ["UUID"] = Stage.ApplicationManager.GetOrCreateAccountUUID() },
        });
    }

    async Task ConfirmCacheClear()
    {
        SoundManager.PlaySE(SE.Tap);
        if (await DialogManager.SetCommonAsync("CACHE_CLEAR") == DialogChoice.Right)
            await CacheClear();
    }

    async Task ConfirmQuit()
    {
        SoundManager.PlaySE(SE.Tap);
        if (await DialogManager.SetCommonAsync("APP_FINISH") == DialogChoice.Right)
            Stage.Device.Quit();
    }

    /// <summary>The page for transferring a player from another device was closed. Only the server knows whether a transfer took place.</summary>
    public override void UpdateScene()
    {
        if (!isTransferring)
            return;
        isTransferring = false;
        RunGuarded(async () =>
        {
            if (!await Stage.ApplicationManager.LoginVantle(istransfer: true) || DATA.create)
                return;
            LocalStore.CreatedUID();
            transferButton.Node.Hide();
        });
    }

    async Task CacheClear()
    {
        SceneManager.ViewScreenMask(true);
        await Stage.ClearCache();
        await DialogManager.SetCommonAsync("CACHE_CLEAR_DONE");
        SceneManager.ViewScreenMask(false);
        SceneManager.SetScene(SceneName.SceneBoot);
    }
}
