using static Morvesk.PartsMenu;
using static Morvesk.SceneManager;

namespace Morvesk;

/// <summary>
/// The hub to which everything outside a battle returns. Its tabs are screens of their own, which live and go with it; the menu at
/// the bottom switches between them without loading anything.
/// </summary>
public sealed partial class SceneHome : SceneBase
{
    SceneBase? currentscene;

    protected override async Task BeforeInitializeScreen()
    {
        // Behind the curtain nobody feels it.
        Stage.Assets.DropUnused();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Default, blocking: false);
        aeplayer.Initialize();
        await RefreshPlayer();
        await LoadPartsAsync();

        var (view, layout) = Choose(Argument as MENUPARAM);
        if (MusicOf(view) is { } music)
            SoundManager.PlayBGM(music);
        foreach (var tab in scenes)
            await Prepare(tab);
        SceneManager.SetHomeScene(view, needUpdateSceneHome: false);
        SceneManager.SetParts(layout, view);
        PartsProfile?.UpdateMoney();
        await SoundManager.LoadSeReady(Data.Sound.GetMenuSeSheetName());
    }

    protected override void InitializeScreen() => aeplayer.LoopPlay();

    /// <summary>What the player has to hear first: a lost battle, today's gift or the news.</summary>
    protected override async Task InitializeScreenCoroutine()
    {
        if (LocalStore.IsBattle)
        {
            LocalStore.IsBattle = false;
            await DialogManager.SetCommonAsync("MULTI_DISCONNECT_RESULT");
        }

        if (DATA.login_bonus is { Length: > 0 })
        {
            CommonParams.viewinformation = false;
            SceneManager.AddScene(SceneName.SceneHomeLoginBonus);
        }
        else if (CommonParams.viewinformation)
        {
            CommonParams.viewinformation = false;
            SceneManager.AddScene(SceneName.SceneInformation);
        }
    }

    public override void UpdateScene() => currentscene?.UpdateScene();

    public override SceneBase? GetCurrentSceneHome() => currentscene;

    public override void SetCurrentSceneHome(string currentscenehomename, bool needupdate)
    {
        foreach (var tab in scenes)
        {
            tab.Node.Active = tab.SceneID == currentscenehomename;
            if (!tab.Node.Active)
                continue;
            currentscene = tab;
            if (needupdate)
                tab.UpdateSceneHome();
        }
    }

    async Task RefreshPlayer()
    {
        var isBeyondTutorial = TutorialManager.CheckFinish();
        if (!isBeyondTutorial)
            CommonParams.viewinformation = false;
        // The server tells of a promotion series only while there is one.
        DATA.pc?.rank_promotion = null;
        await OrTitle(RPCPc.HomeIndex(isBeyondTutorial ? 1 : 0));
    }

    (string View, PARTSTYPE Layout) Choose(MENUPARAM? wanted)
    {
        if (wanted is null)
            return (SceneName.SceneHomeMyPage, PARTSTYPE.HOME);
        SceneManager.SetMenu(wanted.menu);
        if (wanted.sceneid == SceneName.SceneHomeMultiRoom)
            return (SceneName.SceneHomeMultiRoom, PARTSTYPE.TITLE_FOR_HOME);
        return (ViewOf(wanted.menu), wanted.shop == ShopParts.ShopType.Default ? PARTSTYPE.HOME : PARTSTYPE.TITLE);
    }

    static string ViewOf(PARTSMENUTYPE menu) => menu switch
    {
        PARTSMENUTYPE.HOME => SceneName.SceneHomeMyPage,
        PARTSMENUTYPE.BATTLE => SceneName.SceneHomeSoloPlay,
        PARTSMENUTYPE.MULTI => SceneName.SceneHomeMulti,
        PARTSMENUTYPE.CARD => SceneName.SceneHomeCard,
        PARTSMENUTYPE.SHOP => SceneName.SceneHomeShop,
        PARTSMENUTYPE.OTHER => SceneName.SceneHomeOther,
        _ => "",
    };

    int? MusicOf(string view) => view switch
    {
        SceneName.SceneHomeCard => 11000,
        SceneName.SceneHomeShop => 11001,
        "" => null,
        _ => GetBGM(),
    };

    async Task Prepare(SceneBase tab)
    {
        (tab.SceneID, tab.IsLoaded, tab.Argument) = (tab.Node.Name, true, Argument as MENUPARAM);
        await tab.PrepareAsync();
        tab.SetSceneHomeComplete();
    }
}
