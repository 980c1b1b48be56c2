namespace Morvesk;

partial class SceneOtherFriend
{
    readonly Toggle toggleF;
    readonly Toggle toggleH;
    readonly Text countText;
    readonly Node followListNode;
    readonly Node historyListNode;
    readonly Vigil followNone;
    readonly Vigil historyNone;
    readonly ScrollController followController;
    readonly ScrollController historyController;

    public SceneOtherFriend(Node node) : base(node)
    {
        var page = Page();
        var head = page.Top(62, gap: 10);
        var tabs = head.Row(gap: 0).At(Anchor.Left, -4);
        toggleF = tabs.Tab("Button_Follow", "Friends", () => Turn(toggleF!, VisibleFollowList), width: 240);
        toggleH = tabs.Tab("Button_History", "Past opponents", () => Turn(toggleH!, VisibleHistoryList), width: 240);
        countText = head.Label("", 28).At(Anchor.Right, -8);
        (countText.Tint, countText.Outline) = (Colours.Ink, null);

        var lists = page.Rest();
        followListNode = new Node("Follow", lists).Fill();
        historyListNode = new Node("History", lists).Fill();
        followController = new(Wide(followListNode), list => new FriendItem(list, entry => followList[entry], ShowPlayer));
        historyController = new(Wide(historyListNode), list => new FriendItem(list, entry => historyList[entry], ShowPlayer));
        followNone = new(followListNode, "friend", "Nobody yet. Look at a past opponent, and add them as a friend.",
            "Button_Opponents", "Past opponents", "friends", () => Turn(toggleH, VisibleHistoryList));
        historyNone = new(historyListNode, "opponent", "You have not played against anybody yet.");

        static Node Wide(Node place) => place.Inside(-6, 0, -6, 0);
    }
}
