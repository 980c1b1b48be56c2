namespace Morvesk;

partial class ScenePlayerInformation
{
    readonly Text textname;
    readonly Text textrank;
    readonly Text textrankmatchnum;
    readonly Text textothermessage;
    readonly WinRecord rankmatch;
    readonly WinRecord mostwin;
    readonly Image imageemblem;
    readonly Image imagetitle;
    readonly Image imagerank;
    readonly Node gonumber;
    readonly Text meeting;
    readonly PushButton buttonfollow;
    readonly PushButton buttondelete;

    public ScenePlayerInformation(Node node) : base(node)
    {
        var window = Window("Player", 720);
        window.CloseButton(Cancel);
        var foot = window.Inside.Bottom(92);
        buttonfollow = foot.GoldButton("Button_Follow", "Add as a friend", "friends", Follow, width: 400);
        buttondelete = foot.DarkButton("Button_Delete", "Remove as a friend", "discard", Unfollow, width: 400);

        var who = window.Inside.Top(146);
        imageemblem = who.Left(146, gap: 18).Picture(146, 146);
        textname = who.Label("", 36).Typed().Within(350).At(Anchor.Left, 162, 28);
        imagetitle = who.Picture(316, 58).At(Anchor.Left, 156, -32);

        var standing = window.Inside.Top(124, gap: 18).Board();
        imagerank = standing.Left(84, gap: 16).Picture(84, 84);
        textrank = standing.Label("", 27).Within(200).At(Anchor.Left, 100);
        textrank.Tint = Colours.Heading;
        var place = standing.Right(170);
        textothermessage = place.Sentence("", 170, 20).Aligned(TextAlign.Center);
        gonumber = place.Place(170, 80, "Place");
        gonumber.Label(Home("SOUHA_RANK_LABEL"), 18).At(0, 22);
        textrankmatchnum = gonumber.Label("", 34).Within(165).At(0, -10);

        meeting = window.Inside.Bottom(34).Note(Home("FRIEND_MEET"), 530).Aligned(TextAlign.Center);

        var records = window.Inside.Rest().Row(gap: 50);
        rankmatch = new(records, "Ranked battles", "ranking");
        mostwin = new(records, "Best leader");
    }
}
