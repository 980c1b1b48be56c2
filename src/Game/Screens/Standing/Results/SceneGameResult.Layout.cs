namespace Morvesk;

partial class SceneGameResult
{
    const float RowWidth = 540, BonusWidth = 320;

    /// <summary>The height from the panel's bottom to the curtain, and how much of it the tallest figure needs.</summary>
    const float CurtainHeight = 860, MaxLeaderHeight = 620;

    /// <summary>Above the panel's final bottom. Its ribbon is then level with the battle's last banner.</summary>
    const float InitialPanelTop = 175;

    readonly Backdrop victoryBackdrop;
    readonly Backdrop defeatBackdrop;
    readonly Node floor;
    readonly AnimatedCutin leader;
    readonly Node victoryHeading;
    readonly Node defeatHeading;
    readonly Image kindIcon;
    readonly Group leaderTextGroup;
    readonly Text leaderText;

    readonly Node resultMenu;
    readonly Node panel;
    readonly Node rankPointObj;
    readonly Node masterPointObj;
    readonly Node battlePointNode;
    readonly Node streakNode;
    readonly Node puzzleNameNode;
    readonly Text puzzleName;
    readonly Node puzzleTask;
    readonly Node rankupObj;
    readonly Text winningStreak;
    readonly RankupBattleUI rankupBattleUI;
    readonly ResultRankPoint rrp;
    readonly ResultBattlePoint rbp;
    readonly ResultMasterPoint rmp;

    readonly Group ButtonCanvas;
    readonly Node buttons;
    readonly PushButton leftButton;

    public SceneGameResult(Node node) : base(node)
    {
        (victoryBackdrop, defeatBackdrop) = (new(node, "", "ground-victory"), new(node, "", "ground-defeat"));
        _ = new HitArea(node);
        node.OnTap(Skip); // also gets the taps on panels and banners

        var layer = Layer();
        var footer = layer.Bottom(112);
        ButtonCanvas = new(footer) { Opacity = 0, CatchesPointer = false };
        buttons = footer.Row(16);
        leftButton = buttons.GoldButton("LeftButton", GetGameText("RESULT_ONEMORE_BATTLE"), "attack", PlayAgain, width: 340);

        resultMenu = layer.Box(600, 0, "Result").At(Anchor.Bottom, 0, 124);
        panel = resultMenu.Panel("panel-lacquer", Ground.Kind.Lacquer);
        var rows = panel.Inset(30, 70, 30, 34).Column(8);

        rankupObj = rows.Box(RowWidth, 118, "Series");
        rankupBattleUI = new(rankupObj);
        rankPointObj = rows.Box(RowWidth, 112, "RankPoints");
        rrp = CreateRankPoints(rankPointObj);
        masterPointObj = rows.Box(RowWidth, 50, "MasterPoints");
        rmp = new(masterPointObj, FillPointsRow(masterPointObj, GetGameText("RESULT_MASTER_POINT"), "ranking", out var gainText), gainText);
        battlePointNode = rows.Box(RowWidth, 50, "BattlePoints");
        rbp = new(battlePointNode, FillPointsRow(battlePointNode, "Battle points in all", "attack", out gainText), gainText);
        streakNode = rows.Box(RowWidth, 44, "Streak");
        winningStreak = streakNode.Label("", 27);
        winningStreak.Tint = Colours.Heading;
        puzzleNameNode = rows.Box(RowWidth, 44, "Puzzle");
        puzzleName = puzzleNameNode.Heading();
        puzzleTask = rows.Box(RowWidth, 34, "Task");
        _ = puzzleTask.Label(GetGameText("RESULT_PUZZLE_LOST"), 23).FitWidth(RowWidth);

        var ribbon = resultMenu.Box(590, 122, "Ribbon").At(Anchor.Top, 0, 72);
        (victoryHeading, defeatHeading) = (AddHeading("ribbon-red", "VICTORY"), AddHeading("ribbon-blue", "DEFEAT"));
        kindIcon = ribbon.Picture("round-dark@72x72", 72, 72).At(Anchor.Top, 0, 40).Node.Picture(44, 44).At(0, 2);

        floor = resultMenu.Box(0, 0, "Floor").At(Anchor.Top, 0, 34);
        floor.MoveToBack();
        leader = new(floor, 1.15f);

        var speech = layer.Box(560, 116, "Speech").At(Anchor.Top, 0, -24);
        leaderTextGroup = new(speech) { Opacity = 0 };
        leaderText = speech.Panel("balloon-middle", Ground.Kind.Parchment).Paragraph("", 500, 25).Aligned(TextAlign.Center).At(0, 10);

        Node AddHeading(string picture, string title)
        {
            var heading = ribbon.Panel(picture, Ground.Kind.Lacquer);
            var text = heading.Title(title).At(0, 9);
            text.Size = 54;
            return heading;
        }
    }

    static ResultRankPoint CreateRankPoints(Node row)
    {
        var now = row.Label("", 29).At(Anchor.TopLeft, 0, 2);
        var gainText = row.Label("", 29).At(Anchor.TopRight, 0, 2);
        var name = row.Label("", 25).FitWidth(300).At(Anchor.Top, 0, -1);
        name.Tint = Colours.Heading;
        var gauge = new RankGauge(row.Gauge("red", RowWidth).At(0, 2));
        var next = row.Label("", 20).At(Anchor.BottomLeft, 0, 2);
        return new(row)
        {
            rankGauge = gauge, rankName = name, nowPointText = now, nextPointText = next, addPointText = gainText,
            streakBonusLine = AddBonusLine("RESULT_WINBONUS"), opponentBonusLine = AddBonusLine("RESULT_DIFFERENCE_BONUS"),
        };

        ResultRankPoint.BonusLine AddBonusLine(string textid)
        {
            var line = row.Box(BonusWidth, 30, "Bonus").At(Anchor.BottomRight);
            var amount = line.Label("", 22).At(Anchor.Right);
            line.Label(row.Stage.Data.TableText.GetGameText(textid), 22).At(Anchor.Right, -64);
            return new(new(line) { Opacity = 0 }, amount);
        }
    }

    static Text FillPointsRow(Node row, string label, string icon, out Text gainText)
    {
        row.Icon(icon, 40).At(Anchor.Left);
        row.Label(label, 24).FitWidth(228).At(Anchor.Left, 54); // the points won are beside it
        gainText = row.Label("", 27).At(Anchor.Right, -168);
        return row.Label("", 31).At(Anchor.Right);
    }

    /// <summary>Fits the panel to its rows, and scales the leader so that their weapon stays below the curtain.</summary>
    void FitPanel()
    {
        Node[] rows = [rankupObj, rankPointObj, masterPointObj, battlePointNode, streakNode, puzzleNameNode, puzzleTask];
        var shown = rows.Where(row => row.Active).ToArray();
        panel.Active = shown.Length > 0;
        resultMenu.Size = new(600, 104 + shown.Sum(row => row.Size.Y) + 8 * Math.Max(0, shown.Length - 1));
        floor.Scale = new(Math.Min(1, (CurtainHeight - resultMenu.Size.Y) / MaxLeaderHeight));
    }
}
