using R3;
using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The tab for everything besides battles, cards and the shop.</summary>
public sealed partial class SceneHomeOther : HomeMenu
{
    /// <summary>Makes screens opened from here return to this tab.</summary>
    static readonly MENUPARAM ReturnTab = new(PARTSMENUTYPE.OTHER);

    /// <summary>Whether the page for transferring the account is open.</summary>
    bool isTransferPageOpen;

    protected override void InitializeScreen()
    {
        base.InitializeScreen();
        Stage.Device.Resumed.Subscribe(_ => CheckForSignOut()).DisposeWith(this);
    }

    /// <summary>When the page for transferring the account closes, only the server knows whether that was done.</summary>
    public override void UpdateScene()
    {
        if (!isTransferPageOpen)
            return;
        isTransferPageOpen = false;
        RunGuarded(async () =>
        {
            await RPCs.CheckVantleFormalRegistry();
            if (DATA.is_formal_registered == 1)
                DialogManager.SetCommon("DATA_TRANSFER_COMPLETE");
        });
    }

    void OpenRanking()
    {
        (CommonParams.RankingBackSceneName, CommonParams.RankingBackMenuParams) = (SceneName.SceneHome, ReturnTab);
        SceneManager.SetScene(SceneName.SceneOtherRanking);
    }

    void OpenAchievements()
    {
        if (Stage.Achievement.IsAllOK())
            Stage.Achievement.Show();
        else
            DialogManager.SetCommon("NEED_LOGIN_ANDROID");
    }

    void OpenAccountTransfer()
    {
        if (DATA.is_formal_registered == 1)
        {
            DialogManager.SetCommon("DATA_TRANSFER_FINISH");
            return;
        }
        isTransferPageOpen = true;
        SceneManager.AddScene(SceneName.SceneWebView, new WEBVIEWPARAMS(GetHomeText("TITLE_DATATRANSFER"), DefineURL.DATATRANSFER_REGISTER_URL)
        {
            Form = new() { ["UUID"] = LocalStore.GetUUID() },
        });
    }

    async Task SignIn()
    {
        if (Stage.Achievement.IsAllOK())
            return;
        await Stage.Achievement.SignIn();
        if (!Stage.Achievement.IsAllOK())
            DialogManager.SetCommon("NEED_LOGIN_ANDROID");
    }

    /// <summary>If the player has signed out elsewhere, the next start doesn't sign them in again.</summary>
    void CheckForSignOut()
    {
        if (!IsActive || !LocalStore.GetAndroidSignin() || Stage.Achievement.IsAllOK())
            return;
        var settings = LocalStore.GetSetting();
        settings.android_signin = 0;
        LocalStore.SetSetting(settings);
    }
}
