using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>Whom the player follows, and against whom he has played.</summary>
public sealed partial class SceneOtherFriend : SceneBase
{
    const string PAGE_NUM = "{0}/{1}";

    FollowParams[] followlist = [];
    FollowParams[] historylist = [];

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        SceneManager.SetMenu(PARTSMENUTYPE.OTHER);
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        await OrTitle(RPCPc.GetFollowList());
        await Fill(static list => list.Init());
        VisibleFollowList();
    }

    /// <summary>The player may have begun or ceased to follow somebody.</summary>
    public override void UpdateScene() => Launch(async () =>
    {
        SceneManager.ViewScreenMask(true);
        await Fill(static list => list.ScrollViewReflesh());
        if (toggleF.IsOn.Value)
            VisibleFollowList();
        SceneManager.ViewScreenMask(false);
    });

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.GoHome(PARTSMENUTYPE.OTHER);
        return Task.CompletedTask;
    }

    Task Fill(Func<ScrollController, Task> refresh)
    {
        followlist = RPCPc.GetFollowParamsList();
        historylist = RPCPc.GetHistoryParamsList() ?? [];
        (controllerF.totalItem, controllerH.totalItem) = (followlist.Length, historylist.Length);
        return All(refresh(controllerF), refresh(controllerH));
    }

    void Turn(Toggle tab, Action show)
    {
        if (tab.IsOn.Value)
            return;
        SoundManager.PlaySE(SE.Choose);
        show();
    }

    void VisibleFollowList()
    {
        Show(isFollow: true, "TITLE_FRIEND_LIST");
        textnum.Value = string.Format(PAGE_NUM, followlist.Length, ScenePlayerInformation.MostFriends);
    }

    void VisibleHistoryList()
    {
        Show(isFollow: false, "TITLE_MATCH_LIST");
        textnum.Value = "";
    }

    void Show(bool isFollow, string title)
    {
        PartsTitle?.SetTitle(Home(title));
        (toggleF.IsOn.Value, toggleH.IsOn.Value) = (isFollow, !isFollow);
        (rtfollowlist.Active, rthistorylist.Active) = (isFollow, !isFollow);
        (follownone.Node.Active, historynone.Node.Active) = (followlist.Length == 0, historylist.Length == 0);
    }

    void ShowPlayer(FollowParams other)
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.ScenePlayerInformation, other);
    }
}
