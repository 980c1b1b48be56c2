namespace Morvesk;

/// <summary>Logs the player in. On a device without one it first asks for consent, then makes a new player.</summary>
public sealed class SceneLoading : SceneBase
{
    const string DEFAULT_NAME = "無名";

    public SceneLoading(Node node) : base(node) => _ = new TitleStage(node);

    protected override async Task InitializeScreenCoroutine()
    {
        DATA.native_token = "";
        if (!ApplicationManager.IsScheme() && !LocalStore.isUID())
            await Welcome();

        if (!await ApplicationManager.LoginVantle(istransfer: false))
        {
            SceneManager.SetScene(SceneName.SceneTitle);
            return;
        }
        if (DATA.create)
            await OrTitle(RPCs.RegisterUser(DEFAULT_NAME));
        else
            await ApplicationManager.LoginGameServer();
        LocalStore.CreatedUID();
        SceneManager.SetScene(SceneName.SceneDownload);
    }

    /// <summary>Whoever declines finds himself at the title.</summary>
    async Task Welcome()
    {
        await OrTitle(RPCs.CheckMaintenance());
        ApplicationManager.AccountUUID();
        if (await DialogManager.SetCommonAsync("FOR_MINORS") != DialogChoice.Right)
        {
            SceneManager.SetScene(SceneName.SceneTitle);
            throw new SceneTitleException();
        }

        var accepted = new TaskCompletionSource();
        SceneManager.AddScene(SceneName.SceneTerms, new Listener(_ => accepted.TrySetResult()));
        await For(accepted.Task);
        ApplicationManager.SetPushBackendSettings();
        await Stage.Achievement.SignIn();
    }
}
