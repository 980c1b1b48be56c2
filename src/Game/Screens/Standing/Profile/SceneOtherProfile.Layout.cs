namespace Morvesk;

partial class SceneOtherProfile
{
    const float PanelWidth = 330, RowWidth = 282;

    readonly Backdrop backdrop;
    readonly AnimatedCutin figure;
    readonly Text playerNameText;
    readonly Text idText;
    readonly Text userId;
    readonly Text rankText;
    readonly Text rankPointText;
    readonly WinRecord rankMatch;
    readonly WinRecord playerMatch;
    readonly WinRecord bestLeaderWins;
    readonly Image emblemImage;
    readonly Image titleImage;
    readonly Image rankIcon;
    readonly Node nameButton;
    readonly PushButton chooseNameButton;
    readonly PushButton rankingButton;
    readonly RankPanels rankings;

    public SceneOtherProfile(Node node) : base(node)
    {
        backdrop = new Backdrop(node, "", "ground-profile").At(Anchor.Bottom);
        var layer = Layer();
        layer.Top(78, gap: 0); // space for the title
        layer.Bottom(120, gap: 4); // space for the menu

        var buttons = layer.Bottom(96, gap: 2).Row(4);
        buttons.DarkButton("Button_LeaderResult", "Leaders", "leader", ShowLeaders, width: 206);
        buttons.DarkButton("Button_Rank", "Ranks", "star", () => Open(SceneName.SceneRankList), width: 184);
        rankingButton = buttons.GoldButton("Button_Ranking", "Ranking", "ranking", ShowRanking, width: 222);

        var records = layer.Bottom(204, gap: 0).Box(624, 204).Parchment().Row(gap: 0);
        rankMatch = new(records, "Ranked battles", "ranking");
        AddLine(records);
        playerMatch = new(records, "Player battles", "multiplayer");
        AddLine(records);
        bestLeaderWins = new(records, "Best leader");

        var standing = layer.Bottom(146, gap: 0).Box(624, 140).Panel("panel-lacquer", Ground.Kind.Lacquer).Inset(22, 14, 28, 22);
        rankIcon = standing.Left(98, gap: 14).Picture(98, 98);
        var points = standing.Left(176).Column(gap: 4).At(Anchor.Left);
        points.Get<Column>()!.Align = new(0, 0.5f);
        rankText = points.Label("", 28).FitWidth(176);
        rankText.Tint = Colours.Heading;
        rankPointText = points.Label("", 27).FitWidth(190);
        rankings = new(standing.RemainingSpace());

        // The leader stands on the floor of the painted backdrop; beside it are the player's details.
        figure = new(layer.Box(0, 0, "Floor").At(Anchor.Bottom, -152, 574), 0.9f);
        figure.Node.MoveToBack();
        var honours = layer.RemainingSpace().Box(PanelWidth, 456, "Honours").At(Anchor.Middle, 149, -2).Panel("panel-lacquer", Ground.Kind.Lacquer).Inset(24, 16, 24, 26);
        emblemImage = AddRow("Button_Emblem", 136, "edit", () => Open(SceneName.SceneSelectEmblem)).Picture(136, 136);
        AddDivider();
        var name = honours.Top(84, gap: 0);
        nameButton = MakeTappable(name.Box(RowWidth, 66, "Button_ChangeName"), "edit", ChangeName);
        playerNameText = nameButton.Label("", 34).AsPlainText().FitWidth(230).At(Anchor.Left, 4);
        playerNameText.Tint = Colours.Heading;
        chooseNameButton = name.GoldButton("Button_ChangeName", "Choose your name", "", ChangeName, width: RowWidth + 14);
        titleImage = AddRow("Button_Title", 58, "edit", () => Open(SceneName.SceneSelectTitle)).Picture(246, 45).At(Anchor.Left, -4);
        AddDivider();
        var code = AddRow("Button_ID", 84, "copy", () => RunGuarded(CopyCode));
        code.Note("Player code", 200).Aligned(TextAlign.Left).At(Anchor.TopLeft, 4, -2);
        idText = code.Label("", 27).FitWidth(230).At(Anchor.Left, 4, -8);
        userId = code.Label("", 21).FitWidth(230).At(Anchor.Left, 4, -8);

        static void AddLine(Node row) => _ = new Image(row.Box(2, 130, "Line")) { Tint = Colours.Umber with { A = 0.35f }, TakesInput = false };

        Node AddRow(string button, float height, string icon, Action onTap) =>
            MakeTappable(honours.Top(height, gap: 0).Box(RowWidth, height, button), icon, onTap);

        void AddDivider() => honours.Top(20, gap: 0).Picture("divider", RowWidth, 12);

        // The whole row is a button, not just its icon.
        static Node MakeTappable(Node row, string icon, Action onTap)
        {
            _ = new HitArea(row);
            _ = new Button(row) { PressedLook = new() { Scale = 0.97f } };
            row.OnTap(onTap);
            row.Icon(icon, 34).At(Anchor.Right);
            return row;
        }
    }
}
