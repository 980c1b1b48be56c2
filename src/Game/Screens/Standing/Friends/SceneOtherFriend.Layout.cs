namespace Morvesk;

partial class SceneOtherFriend
{
    readonly Toggle toggleF;
    readonly Toggle toggleH;
    readonly Text textnum;
    readonly Node rtfollowlist;
    readonly Node rthistorylist;
    readonly Vigil follownone;
    readonly Vigil historynone;
    readonly ScrollController controllerF;
    readonly ScrollController controllerH;

    public SceneOtherFriend(Node node) : base(node)
    {
        var page = Page();
        var head = page.Top(62, gap: 10);
        var tabs = head.Row(gap: 0).At(Anchor.Left, -4);
        toggleF = tabs.Tab("Button_Follow", "Friends", () => Turn(toggleF!, VisibleFollowList), width: 240);
        toggleH = tabs.Tab("Button_History", "Past opponents", () => Turn(toggleH!, VisibleHistoryList), width: 240);
        textnum = head.Label("", 28).At(Anchor.Right, -8);
        (textnum.Tint, textnum.Outline) = (Colours.Ink, null);

        var lists = page.Rest();
        rtfollowlist = new Node("Follow", lists).Fill();
        rthistorylist = new Node("History", lists).Fill();
        controllerF = new(Wide(rtfollowlist), list => new FriendItem(list, entry => followlist[entry], ShowPlayer));
        controllerH = new(Wide(rthistorylist), list => new FriendItem(list, entry => historylist[entry], ShowPlayer));
        follownone = new(rtfollowlist, "friend", "Nobody yet. Look at a past opponent, and add him as a friend.",
            "Button_Opponents", "Past opponents", "friends", () => Turn(toggleH, VisibleHistoryList));
        historynone = new(rthistorylist, "opponent", "You have not played against anybody yet.");

        static Node Wide(Node place) => place.Inside(-6, 0, -6, 0);
    }
}
