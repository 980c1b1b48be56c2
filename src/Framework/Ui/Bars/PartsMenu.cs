namespace Morvesk;

/// <summary>The tabs at the bottom. Inside the home screen they switch its tabs, from elsewhere they lead there.</summary>
public sealed partial class PartsMenu : SlidingBar
{
    /// <summary>The tabs, and what the home screen shows for them.</summary>
    public enum PARTSMENUTYPE { HOME, BATTLE, MULTI, CARD, SHOP, OTHER }

    /// <summary>The tab with which the home screen opens.</summary>
    /// <param name="shop">A page of the shop, or none.</param>
    /// <param name="sceneid">A screen to show in place of the tab's own, or empty.</param>
    public sealed record MENUPARAM(PARTSMENUTYPE menu, ShopType shop = ShopType.Default, string sceneid = "");

    static readonly string[] Screens =
    [
        SceneName.SceneHomeMyPage, SceneName.SceneHomeSoloPlay, SceneName.SceneHomeMulti,
        SceneName.SceneHomeCard, SceneName.SceneHomeShop, SceneName.SceneHomeOther,
    ];

    MENUPARAM menuParam = new(PARTSMENUTYPE.HOME);

    /// <summary>Highlights a tab, and shows the bar at once.</summary>
    public void SetButtonOn(PARTSMENUTYPE menutype)
    {
        if (Enum.IsDefined(menutype))
        {
            for (var i = 0; i < tabs.Length; i++)
                tabs[i].IsOn.Value = i == (int)menutype;
        }
        menuParam = new(menutype);
        SetIn();
    }

    public MENUPARAM GetMenuParam() => menuParam;

    protected override Task BeforeInitializeScreen()
    {
        SetButtonOn((Argument as MENUPARAM)?.menu ?? PARTSMENUTYPE.HOME);
        return Task.CompletedTask;
    }

    void Open(PARTSMENUTYPE menu)
    {
        var screen = Screens[(int)menu];
        if (SceneManager.GetCurrentScene()?.SceneID == screen)
            return;
        SoundManager.PlaySE(SE.Choose);
        if (SceneManager.GetLastScene() == SceneName.SceneHome)
        {
            SetButtonOn(menu);
            SceneManager.SetHomeScene(screen, needUpdateSceneHome: true);
        }
        else
        {
            SceneManager.GoHome(menu);
        }
    }
}
