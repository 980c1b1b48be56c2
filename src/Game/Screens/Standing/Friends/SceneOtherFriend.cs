using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The people whom the player follows, and the player's latest opponents.</summary>
public sealed partial class SceneOtherFriend : SceneBase
{
    const string PAGE_NUM = "{0}/{1}";

    FollowParams[] followList = [];
    FollowParams[] historyList = [];

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        SceneManager.SetMenu(PARTSMENUTYPE.OTHER);
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        await OpenTitleOnFailure(RPCPc.GetFollowList());
        await UpdateLists(static list => list.Init());
        VisibleFollowList();
    }

    /// <summary>The player may have followed or unfollowed somebody.</summary>
    public override void UpdateScene() => RunGuarded(async () =>
    {
        SceneManager.ViewScreenMask(true);
        await UpdateLists(static list => list.ScrollViewReflesh());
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

    Task UpdateLists(Func<ScrollController, Task> refresh)
    {
        followList = RPCPc.GetFollowParamsList();
        historyList = RPCPc.GetHistoryParamsList() ?? [];
        (followController.totalItem, historyController.totalItem) = (followList.Length, historyList.Length);
        return All(refresh(followController), refresh(historyController));
    }

    /// <param name="show">Shows the tab's list, and marks the tab as selected.</param>
    void SelectTab(Toggle tab, Action show)
    {
        if (tab.IsOn.Value)
            return;
        SoundManager.PlaySE(SE.Choose);
        show();
    }

    void VisibleFollowList()
    {
        Show(isFollow: true, "TITLE_FRIEND_LIST");
        countText.Value = string.Format(PAGE_NUM, followList.Length, ScenePlayerInformation.MaxFriends);
    }

    void VisibleHistoryList()
    {
        Show(isFollow: false, "TITLE_MATCH_LIST");
        countText.Value = "";
    }

    void Show(bool isFollow, string title)
    {
        PartsTitle?.SetTitle(GetHomeText(title));
        (toggleF.IsOn.Value, toggleH.IsOn.Value) = (isFollow, !isFollow);
        (followListNode.Active, historyListNode.Active) = (isFollow, !isFollow);
        (noFollowsView.Node.Active, noHistoryView.Node.Active) = (followList.Length == 0, historyList.Length == 0);
    }

    void ShowPlayer(FollowParams other)
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.ScenePlayerInformation, other);
    }
}
