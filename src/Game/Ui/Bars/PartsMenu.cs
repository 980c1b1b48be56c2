namespace Morvesk;

/// <summary>The tabs at the bottom. Inside the home screen they switch its tabs, from elsewhere they lead there.</summary>
public sealed partial class PartsMenu : SlidingBar
{
    /// <summary>The tabs, and what the home screen shows for them.</summary>
    public enum PARTSMENUTYPE { HOME, BATTLE, MULTI, CARD, SHOP, OTHER }

    /// <summary>With which tab the home screen opens.</summary>
    /// <param name="shop">A page of the shop, or none.</param>
    /// <param name="sceneid">A screen to show in place of the tab's own, or empty.</param>
    public sealed record MENUPARAM(PARTSMENUTYPE menu, ShopType shop = ShopType.Default, string sceneid = "");

    static readonly string[] Screens =
    [
        SceneName.SceneHomeMyPage, SceneName.SceneHomeSoloPlay, SceneName.SceneHomeMulti,
        SceneName.SceneHomeCard, SceneName.SceneHomeShop, SceneName.SceneHomeOther,
    ];

    MENUPARAM menuparam = new(PARTSMENUTYPE.HOME);

    /// <summary>Highlights a tab, and shows the bar at once.</summary>
    public void SetButtonOn(PARTSMENUTYPE menutype)
    {
        if (Enum.IsDefined(menutype))
        {
            for (var i = 0; i < tabs.Length; i++)
                tabs[i].IsOn.Value = i == (int)menutype;
        }
        menuparam = new(menutype);
        SetIn();
    }

    public MENUPARAM GetMenuParam() => menuparam;

    protected override Task BeforeInitializeScreen()
    {
        SetButtonOn((Argument as MENUPARAM)?.menu ?? PARTSMENUTYPE.HOME);
        return Task.CompletedTask;
    }

    public override Task OnPointerClick(Node element)
    {
        var tab = Array.FindIndex(tabs, tab => tab.Node.Name == element.Name);
        if (tab < 0 || SceneManager.GetCurrentScene()?.SceneID == Screens[tab])
            return Task.CompletedTask;

        SoundManager.PlaySE(SE.Choose);
        var menu = (PARTSMENUTYPE)tab;
        if (SceneManager.GetLastScene() == SceneName.SceneHome)
        {
            SetButtonOn(menu);
            SceneManager.SetHomeScene(Screens[tab], needUpdateSceneHome: true);
        }
        else
        {
            SceneManager.GoHome(menu);
        }
        return Task.CompletedTask;
    }
}
