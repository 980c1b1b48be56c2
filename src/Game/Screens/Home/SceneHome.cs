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
        Stage.Assets.UnloadUnused();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Default, blocking: false);
        player.Initialize();
        await RefreshPlayer();
        await LoadPartsAsync();

        var menuParam = Argument as MENUPARAM;
        if (menuParam is not null)
            SceneManager.SetMenu(menuParam.menu);
        var view = GetTabName(menuParam);
        if (Array.Find(scenes, tab => tab.Node.Name == view) is { } shown)
            SoundManager.PlayBGM(shown is HomeMenu menu ? menu.Music : GetBGM());
        foreach (var tab in scenes)
            await PrepareTab(tab, menuParam);
        SceneManager.SetHomeScene(view, needUpdateSceneHome: false);
        SceneManager.SetParts(GetPartsType(menuParam), view);
        await Stage.PurchaseManager.RetryInCompleteTransaction();
        PartsProfile?.UpdateMoney();
        await SoundManager.LoadSeReady(Data.Sound.GetMenuSeSheetName());
        // Bonus and news open before the curtain rises, or they would cover the page as soon as the player sees it.
        if (!HasInterruptedBattle)
            await RunGuarded(ShowBonusOrNews);
    }

    protected override void InitializeScreen() => player.LoopPlay();

    /// <summary>Tells the player first how an interrupted battle ended, then about today's gift, this screen, or the news.</summary>
    protected override async Task InitializeScreenCoroutine()
    {
        if (HasInterruptedBattle)
        {
            LocalStore.IsBattle = false;
            await DialogManager.SetCommonAsync("MULTI_DISCONNECT_RESULT", message: GetLastBattleText());
            await ShowBonusOrNews();
        }
        if (currentScene is SceneHomeMyPage { NeedsIntroduction: true } page && !SceneManager.CheckScene(SceneName.SceneHomeLoginBonus))
            await page.ShowIntroduction(); // after a login bonus, UpdateScene does this
    }

    bool HasInterruptedBattle => LocalStore.IsBattle && DATA.last_battle is not "";

    async Task ShowBonusOrNews()
    {
        var isNewsRequested = CommonParams.viewinformation;
        CommonParams.viewinformation = false;
        if (DATA.login_bonus is { Length: > 0 } && LocalStore.GetDebugLoginBonus())
            await SceneManager.AddSceneCoroutine(SceneName.SceneHomeLoginBonus); // which shows the news afterwards
        else if (isNewsRequested && await Stage.TryLoadUnseenNews())
            await SceneManager.AddSceneCoroutine(SceneName.SceneInformation, DATA.information);
    }

    string GetLastBattleText() => $"{DialogManager.GetDialogMessage("MULTI_DISCONNECT_RESULT")} {DATA.last_battle switch
    {
        LastBattle.Won => GetHomeText("LAST_BATTLE_WON"),
        LastBattle.Lost => GetHomeText("LAST_BATTLE_LOST"),
        LastBattle.Void => GetHomeText("LAST_BATTLE_VOID"),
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
        var hasFinishedTutorial = TutorialManager.CheckFinish();
        if (!hasFinishedTutorial)
            CommonParams.viewinformation = false;
        // The server sends a promotion series only while there is one.
        DATA.pc?.rank_promotion = null;
        await OpenTitleOnFailure(RPCPc.HomeIndex(hasFinishedTutorial ? 1 : 0));
    }

    static string GetTabName(MENUPARAM? menuParam) => menuParam switch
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

    static PARTSTYPE GetPartsType(MENUPARAM? menuParam) => menuParam switch
    {
        { sceneid: SceneName.SceneHomeMultiRoom } => PARTSTYPE.TITLE_FOR_HOME,
        null or { shop: ShopType.Default } => PARTSTYPE.HOME,
        _ => PARTSTYPE.TITLE,
    };

    static async Task PrepareTab(SceneBase tab, MENUPARAM? argument)
    {
        (tab.SceneID, tab.IsLoaded, tab.Argument) = (tab.Node.Name, true, argument);
        await tab.PrepareAsync();
        tab.SetSceneHomeComplete();
    }
}
