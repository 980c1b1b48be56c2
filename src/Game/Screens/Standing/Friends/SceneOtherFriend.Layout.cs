namespace Morvesk;

partial class SceneOtherFriend
{
    readonly Toggle toggleF;
    readonly Toggle toggleH;
    readonly Text countText;
    readonly Node followListNode;
    readonly Node historyListNode;
    readonly EmptyListView noFollowsView;
    readonly EmptyListView noHistoryView;
    readonly ScrollController followController;
    readonly ScrollController historyController;

    public SceneOtherFriend(Node node) : base(node)
    {
        var page = Page();
        var header = page.Top(62, gap: 10);
        var tabs = header.Row(gap: 0).At(Anchor.Left, -4);
        toggleF = tabs.Tab("Button_Follow", "Friends", () => SelectTab(toggleF!, VisibleFollowList), width: 240);
        toggleH = tabs.Tab("Button_History", "Past opponents", () => SelectTab(toggleH!, VisibleHistoryList), width: 240);
        countText = header.Label("", 28).At(Anchor.Right, -8);
        (countText.Tint, countText.Outline) = (Colours.Ink, null);

        var lists = page.RemainingSpace();
        followListNode = new Node("Follow", lists).Fill();
        historyListNode = new Node("History", lists).Fill();
        followController = new(Widen(followListNode), list => new FriendItem(list, entry => followList[entry], ShowPlayer));
        historyController = new(Widen(historyListNode), list => new FriendItem(list, entry => historyList[entry], ShowPlayer));
        noFollowsView = new(followListNode, "friend", "Nobody yet. Look at a past opponent, and add them as a friend.",
            "Button_Opponents", "Past opponents", "friends", () => SelectTab(toggleH, VisibleHistoryList));
        noHistoryView = new(historyListNode, "opponent", "You have not played against anybody yet.");

        static Node Widen(Node parent) => parent.Inset(-6, 0, -6, 0);
    }
}
