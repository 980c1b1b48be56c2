namespace Morvesk;

partial class SceneOtherProfile
{
    const float PanelWidth = 330, RowWidth = 282;

    readonly Backdrop ground;
    readonly LivingCutin figure;
    readonly Text playerNameText;
    readonly Text idText;
    readonly Text userId;
    readonly Text rankText;
    readonly Text rankPointText;
    readonly WinRecord rankMatch;
    readonly WinRecord playerMatch;
    readonly WinRecord leaderResult;
    readonly Image emblemImage;
    readonly Image titleImage;
    readonly Image rankIcon;
    readonly Node named;
    readonly PushButton unnamed;
    readonly PushButton rankingButton;
    readonly RankPanels rankings;

    public SceneOtherProfile(Node node) : base(node)
    {
        ground = new Backdrop(node, "", "ground-profile").At(Anchor.Bottom);
        var layer = Layer();
        layer.Top(78, gap: 0); // space for the title
        layer.Bottom(120, gap: 4); // space for the menu

        var ways = layer.Bottom(96, gap: 2).Row(4);
        ways.DarkButton("Button_LeaderResult", "Leaders", "leader", ShowLeaders, width: 206);
        ways.DarkButton("Button_Rank", "Ranks", "star", () => Open(SceneName.SceneRankList), width: 184);
        rankingButton = ways.GoldButton("Button_Ranking", "Ranking", "ranking", ShowRanking, width: 222);

        var records = layer.Bottom(204, gap: 0).Place(624, 204).Parchment().Row(gap: 0);
        rankMatch = new(records, "Ranked battles", "ranking");
        Line(records);
        playerMatch = new(records, "Player battles", "multiplayer");
        Line(records);
        leaderResult = new(records, "Best leader");

        var standing = layer.Bottom(146, gap: 0).Place(624, 140).Covered("panel-lacquer", Ground.Kind.Lacquer).Inside(22, 14, 28, 22);
        rankIcon = standing.Left(98, gap: 14).Picture(98, 98);
        var points = standing.Left(176).Column(gap: 4).At(Anchor.Left);
        points.Get<Column>()!.Align = new(0, 0.5f);
        rankText = points.Label("", 28).Within(176);
        rankText.Tint = Colours.Heading;
        rankPointText = points.Label("", 27).Within(190);
        rankings = new(standing.Rest());

        // The leader stands on the floor of the painted ground; beside it are the player's details.
        figure = new(layer.Place(0, 0, "Floor").At(Anchor.Bottom, -152, 574), 0.9f);
        figure.Node.MoveToBack();
        var honours = layer.Rest().Place(PanelWidth, 456, "Honours").At(Anchor.Middle, 149, -2).Covered("panel-lacquer", Ground.Kind.Lacquer).Inside(24, 16, 24, 26);
        emblemImage = Row("Button_Emblem", 136, "edit", () => Open(SceneName.SceneSelectEmblem)).Picture(136, 136);
        Divide();
        var name = honours.Top(84, gap: 0);
        named = Tappable(name.Place(RowWidth, 66, "Button_ChangeName"), "edit", ChangeName);
        playerNameText = named.Label("", 34).Typed().Within(230).At(Anchor.Left, 4);
        playerNameText.Tint = Colours.Heading;
        unnamed = name.GoldButton("Button_ChangeName", "Choose your name", "", ChangeName, width: RowWidth + 14);
        titleImage = Row("Button_Title", 58, "edit", () => Open(SceneName.SceneSelectTitle)).Picture(246, 45).At(Anchor.Left, -4);
        Divide();
        var code = Row("Button_ID", 84, "copy", () => Launch(CopyCode));
        code.Note("Player code", 200).Aligned(TextAlign.Left).At(Anchor.TopLeft, 4, -2);
        idText = code.Label("", 27).Within(230).At(Anchor.Left, 4, -8);
        userId = code.Label("", 21).Within(230).At(Anchor.Left, 4, -8);

        static void Line(Node row) => _ = new Image(row.Place(2, 130, "Line")) { Tint = Colours.Umber with { A = 0.35f }, TakesInput = false };

        Node Row(string button, float height, string sign, Action act) => Tappable(honours.Top(height, gap: 0).Place(RowWidth, height, button), sign, act);

        void Divide() => honours.Top(20, gap: 0).Picture("divider", RowWidth, 12);

        // The whole row is a button, not just its icon.
        static Node Tappable(Node row, string sign, Action act)
        {
            _ = new Zone(row);
            _ = new Button(row) { WhenPressed = new() { Scale = 0.97f } };
            row.OnTap(act);
            row.Icon(sign, 34).At(Anchor.Right);
            return row;
        }
    }
}
