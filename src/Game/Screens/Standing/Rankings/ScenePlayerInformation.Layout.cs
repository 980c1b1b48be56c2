namespace Morvesk;

partial class ScenePlayerInformation
{
    readonly Text nameText;
    readonly Text rankText;
    readonly Text placeText;
    readonly Text noPlaceText;
    readonly WinRecord rankMatch;
    readonly WinRecord mostWins;
    readonly Image emblemImage;
    readonly Image titleImage;
    readonly Image rankImage;
    readonly Node placeNode;
    readonly Text invitationHint;
    readonly PushButton followButton;
    readonly PushButton unfollowButton;

    public ScenePlayerInformation(Node node) : base(node)
    {
        var window = Window("Player", 720);
        window.CloseButton(Cancel);
        var footer = window.Content.Bottom(92);
        followButton = footer.GoldButton("Button_Follow", "Add as a friend", "friends", ConfirmFollow, width: 400);
        unfollowButton = footer.DarkButton("Button_Delete", "Remove as a friend", "discard", ConfirmUnfollow, width: 400);

        var header = window.Content.Top(146);
        emblemImage = header.Left(146, gap: 18).Picture(146, 146);
        nameText = header.Label("", 36).AsPlainText().FitWidth(350).At(Anchor.Left, 162, 28);
        titleImage = header.Picture(316, 58).At(Anchor.Left, 156, -32);

        var standing = window.Content.Top(124, gap: 18).Board();
        rankImage = standing.Left(84, gap: 16).Picture(84, 84);
        rankText = standing.Label("", 27).FitWidth(200).At(Anchor.Left, 100);
        rankText.Tint = Colours.Heading;
        var column = standing.Right(170);
        noPlaceText = column.Paragraph("", 170, 20).Aligned(TextAlign.Center);
        placeNode = column.Box(170, 80, "Place");
        placeNode.Label(GetHomeText("SOUHA_RANK_LABEL"), 18).At(0, 22);
        placeText = placeNode.Label("", 34).FitWidth(165).At(0, -10);

        invitationHint = window.Content.Bottom(34).Note(GetHomeText("FRIEND_MEET"), 530).Aligned(TextAlign.Center);

        var records = window.Content.RemainingSpace().Row(gap: 50);
        rankMatch = new(records, "Ranked battles", "ranking");
        mostWins = new(records, "Best leader");
    }
}
