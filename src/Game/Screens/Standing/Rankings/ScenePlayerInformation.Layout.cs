namespace Morvesk;

partial class ScenePlayerInformation
{
    readonly Text nameText;
    readonly Text rankText;
    readonly Text placeText;
    readonly Text otherMessageText;
    readonly WinRecord rankMatch;
    readonly WinRecord mostWins;
    readonly Image emblemImage;
    readonly Image titleImage;
    readonly Image rankImage;
    readonly Node placeNode;
    readonly Text meeting;
    readonly PushButton followButton;
    readonly PushButton deleteButton;

    public ScenePlayerInformation(Node node) : base(node)
    {
        var window = Window("Player", 720);
        window.CloseButton(Cancel);
        var foot = window.Inside.Bottom(92);
        followButton = foot.GoldButton("Button_Follow", "Add as a friend", "friends", Follow, width: 400);
        deleteButton = foot.DarkButton("Button_Delete", "Remove as a friend", "discard", Unfollow, width: 400);

        var who = window.Inside.Top(146);
        emblemImage = who.Left(146, gap: 18).Picture(146, 146);
        nameText = who.Label("", 36).Typed().Within(350).At(Anchor.Left, 162, 28);
        titleImage = who.Picture(316, 58).At(Anchor.Left, 156, -32);

        var standing = window.Inside.Top(124, gap: 18).Board();
        rankImage = standing.Left(84, gap: 16).Picture(84, 84);
        rankText = standing.Label("", 27).Within(200).At(Anchor.Left, 100);
        rankText.Tint = Colours.Heading;
        var place = standing.Right(170);
        otherMessageText = place.Sentence("", 170, 20).Aligned(TextAlign.Center);
        placeNode = place.Place(170, 80, "Place");
        placeNode.Label(Home("SOUHA_RANK_LABEL"), 18).At(0, 22);
        placeText = placeNode.Label("", 34).Within(165).At(0, -10);

        meeting = window.Inside.Bottom(34).Note(Home("FRIEND_MEET"), 530).Aligned(TextAlign.Center);

        var records = window.Inside.Rest().Row(gap: 50);
        rankMatch = new(records, "Ranked battles", "ranking");
        mostWins = new(records, "Best leader");
    }
}
