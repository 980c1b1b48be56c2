using static Morvesk.PartsMenu;
using static Morvesk.SceneManager;

namespace Morvesk;

/// <summary>
/// The hub to which all screens outside battles return. Its tabs are screens of their own, which open and close with it; the menu at
/// the bottom switches between them without loading anything.
/// </summary>
public sealed partial class SceneHome : SceneBase
{
    SceneBase? currentScene;

    protected override async Task BeforeInitializeScreen()
    {
        // The curtain hides the delay.
        Stage.Assets.DropUnused();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Default, blocking: false);
        player.Initialize();
        await RefreshPlayer();
        await LoadPartsAsync();

        var wanted = Argument as MENUPARAM;
        if (wanted is not null)
            SceneManager.SetMenu(wanted.menu);
        var view = TabFor(wanted);
        if (Array.Find(scenes, tab => tab.Node.Name == view) is { } shown)
            SoundManager.PlayBGM(shown is HomeMenu menu ? menu.Music : GetBGM());
        foreach (var tab in scenes)
            await Prepare(tab, wanted);
        SceneManager.SetHomeScene(view, needUpdateSceneHome: false);
        SceneManager.SetParts(BarsFor(wanted), view);
        await Stage.PurchaseManager.RetryInCompleteTransaction();
        PartsProfile?.UpdateMoney();
        await SoundManager.LoadSeReady(Data.Sound.GetMenuSeSheetName());
        // What is new opens before the curtain rises, or it would cover the page as soon as the player sees it.
        if (!HasBattleToTell)
            await Launch(ShowWhatIsNew);
    }

    protected override void InitializeScreen() => player.LoopPlay();

    /// <summary>Tells the player first how an interrupted battle ended, then about today's gift, this screen, or the news.</summary>
    protected override async Task InitializeScreenCoroutine()
    {
        if (HasBattleToTell)
        {
            LocalStore.IsBattle = false;
            await DialogManager.SetCommonAsync("MULTI_DISCONNECT_RESULT", message: HowItHasEnded());
            await ShowWhatIsNew();
        }
        if (currentScene is SceneHomeMyPage { IsUnknown: true } page && !SceneManager.CheckScene(SceneName.SceneHomeLoginBonus))
            await page.Explain(); // after a login bonus, UpdateScene does this
    }

    bool HasBattleToTell => LocalStore.IsBattle && DATA.last_battle is not "";

    async Task ShowWhatIsNew()
    {
        var wantsNews = CommonParams.viewinformation;
        CommonParams.viewinformation = false;
        if (DATA.login_bonus is { Length: > 0 } && LocalStore.GetDebugLoginBonus())
            await SceneManager.AddSceneCoroutine(SceneName.SceneHomeLoginBonus); // which shows the news afterwards
        else if (wantsNews && await Stage.HasNewsToTell())
            await SceneManager.AddSceneCoroutine(SceneName.SceneInformation, DATA.information);
    }

    string HowItHasEnded() => $"{DialogManager.GetDialogMessage("MULTI_DISCONNECT_RESULT")} {DATA.last_battle switch
    {
        LastBattle.Won => Home("LAST_BATTLE_WON"),
        LastBattle.Lost => Home("LAST_BATTLE_LOST"),
        LastBattle.Void => Home("LAST_BATTLE_VOID"),
        _ => "",
    }}".TrimEnd();

    public override void UpdateScene() => currentScene?.UpdateScene();

    public override SceneBase? GetCurrentSceneHome() => currentScene;

    public override void SetCurrentSceneHome(string currentscenehomename, bool needupdate)
    {
        foreach (var tab in scenes)
            tab.Node.Active = tab.SceneID == currentscenehomename;
        if (Array.Find(scenes, static tab => tab.Node.Active) is not { } shown)
            return;
        currentScene = shown;
        if (needupdate)
            shown.UpdateSceneHome();
    }

    async Task RefreshPlayer()
    {
        var isBeyondTutorial = TutorialManager.CheckFinish();
        if (!isBeyondTutorial)
            CommonParams.viewinformation = false;
        // The server sends a promotion series only while there is one.
        DATA.pc?.rank_promotion = null;
        await OrTitle(RPCPc.HomeIndex(isBeyondTutorial ? 1 : 0));
    }

    static string TabFor(MENUPARAM? wanted) => wanted switch
    {
        { sceneid: SceneName.SceneHomeMultiRoom } => SceneName.SceneHomeMultiRoom,
        null or { menu: PARTSMENUTYPE.HOME } => SceneName.SceneHomeMyPage,
        { menu: PARTSMENUTYPE.BATTLE } => SceneName.SceneHomeSoloPlay,
        { menu: PARTSMENUTYPE.MULTI } => SceneName.SceneHomeMulti,
        { menu: PARTSMENUTYPE.CARD } => SceneName.SceneHomeCard,
        { menu: PARTSMENUTYPE.SHOP } => SceneName.SceneHomeShop,
        { menu: PARTSMENUTYPE.OTHER } => SceneName.SceneHomeOther,
        _ => "",
    };

    static PARTSTYPE BarsFor(MENUPARAM? wanted) => wanted switch
    {
        { sceneid: SceneName.SceneHomeMultiRoom } => PARTSTYPE.TITLE_FOR_HOME,
        null or { shop: ShopType.Default } => PARTSTYPE.HOME,
        _ => PARTSTYPE.TITLE,
    };

    static async Task Prepare(SceneBase tab, MENUPARAM? argument)
    {
        (tab.SceneID, tab.IsLoaded, tab.Argument) = (tab.Node.Name, true, argument);
        await tab.PrepareAsync();
        tab.SetSceneHomeComplete();
    }
}
