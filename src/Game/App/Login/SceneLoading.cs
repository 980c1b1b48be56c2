namespace Morvesk;

/// <summary>Logs the player in. On a device without one it first asks for consent, then makes a new player.</summary>
public sealed class SceneLoading : SceneBase
{
    /// <summary>The name of all players who have not chosen one yet.</summary>
    public const string DEFAULT_NAME = "Nameless";

    public SceneLoading(Node node) : base(node) => _ = new TitleStage(node);

    protected override async Task InitializeScreenCoroutine()
    {
        DATA.native_token = "";
        var hasPlayer = LocalStore.isUID();
        if (!hasPlayer && LocalStore.HasLostPlayer)
            await ConfirmNewPlayer();
        if (!hasPlayer)
            await Onboard();

        if (!await Stage.ApplicationManager.LoginVantle(istransfer: false))
        {
            SceneManager.SetScene(SceneName.SceneTitle);
            return;
        }
        if (DATA.create)
        {
            if (hasPlayer)
                await ConfirmNewPlayer();
            await OpenTitleOnFailure(RPCs.RegisterUser(DEFAULT_NAME));
        }
        else
            await Stage.ApplicationManager.LoginGameServer();
        LocalStore.CreatedUID();
        SceneManager.SetScene(SceneName.SceneDownload);
    }

    /// <summary>Asks before replacing a lost player, who may return with a transfer code, or when the server has its data back.</summary>
    Task ConfirmNewPlayer()
    {
        LocalStore.HasLostPlayer = true; // so the title offers to transfer one
        return RequireConfirmation("PLAYER_LOST");
    }

    async Task Onboard()
    {
        await OpenTitleOnFailure(RPCs.CheckMaintenance());
        Stage.ApplicationManager.GetOrCreateAccountUUID();
        await RequireConfirmation("FOR_MINORS");

        var accepted = new TaskCompletionSource();
        SceneManager.AddScene(SceneName.SceneTerms, new Listener(_ => accepted.TrySetResult()));
        await For(accepted.Task);
        Stage.ApplicationManager.SetPushBackendSettings();
        await Stage.Achievement.SignIn();
    }

    /// <summary>Declining leads back to the title.</summary>
    async Task RequireConfirmation(string question)
    {
        if (await DialogManager.SetCommonAsync(question) == DialogChoice.Right)
            return;
        SceneManager.SetScene(SceneName.SceneTitle);
        throw new SceneTitleException();
    }
}
