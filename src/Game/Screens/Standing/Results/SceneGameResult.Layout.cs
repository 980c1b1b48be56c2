namespace Morvesk;

partial class SceneGameResult
{
    const float Wide = 540, Narrow = 320;

    /// <summary>The height from the panel's bottom to the curtain, and how much of it the tallest figure needs.</summary>
    const float BelowCurtain = 860, TallestLeader = 620;

    /// <summary>The panel's height at which its ribbon would be level with the battle's last banner.</summary>
    const float HeightAtBanner = 175;

    readonly Backdrop victory;
    readonly Backdrop defeat;
    readonly Node floor;
    readonly LivingCutin leader;
    readonly Node won;
    readonly Node lost;
    readonly Image mark;
    readonly Group leaderTextGroup;
    readonly Text leaderText;

    readonly Node resultMenu;
    readonly Node panel;
    readonly Node rankPointObj;
    readonly Node masterPointObj;
    readonly Node battlePointNode;
    readonly Node winCountNode;
    readonly Node puzzleObj;
    readonly Text puzzleName;
    readonly Node puzzleTask;
    readonly Node rankupObj;
    readonly Text winningStreak;
    readonly RankupBattleUI rankupBattleUI;
    readonly ResultRankPoint rrp;
    readonly ResultBattlePoint rbp;
    readonly ResultMasterPoint rmp;

    readonly Group ButtonCanvas;
    readonly PushButton leftButton;
    readonly PushButton rightButton;

    public SceneGameResult(Node node) : base(node)
    {
        (victory, defeat) = (new(node, "", "ground-victory"), new(node, "", "ground-defeat"));
        var around = new Node("AllSkip", node).Fill();
        _ = new Zone(around);
        around.OnTap(Skip);

        var layer = Layer();
        var foot = layer.Bottom(112);
        ButtonCanvas = new(foot) { Opacity = 0, TakesInput = false };
        var buttons = foot.Row(16);
        leftButton = buttons.GoldButton("LeftButton", Game("RESULT_ONEMORE_BATTLE"), "attack", Again, width: 340);
        rightButton = buttons.DarkButton("RightButton", Game("RESULT_HOME"), "back", GoOn, width: 240);

        resultMenu = layer.Place(600, 0, "Result").At(Anchor.Bottom, 0, 124);
        panel = resultMenu.Covered("panel-lacquer", Ground.Kind.Lacquer);
        var rows = panel.Inside(30, 70, 30, 34).Column(8);

        rankupObj = rows.Place(Wide, 118, "Series");
        rankupBattleUI = new(rankupObj);
        rankPointObj = rows.Place(Wide, 112, "RankPoints");
        rrp = RankPoints(rankPointObj);
        masterPointObj = rows.Place(Wide, 50, "MasterPoints");
        rmp = new(masterPointObj, Points(masterPointObj, Game("RESULT_MASTER_POINT"), "ranking", out var more), more);
        battlePointNode = rows.Place(Wide, 50, "BattlePoints");
        rbp = new(battlePointNode, Points(battlePointNode, "Battle points in all", "attack", out more), more);
        winCountNode = rows.Place(Wide, 44, "Streak");
        winningStreak = winCountNode.Label("", 27);
        winningStreak.Tint = Colours.Heading;
        puzzleObj = rows.Place(Wide, 44, "Puzzle");
        puzzleName = puzzleObj.Heading();
        puzzleTask = rows.Place(Wide, 34, "Task");
        _ = puzzleTask.Label(Game("RESULT_PUZZLE_LOST"), 23).Within(Wide);

        var ribbon = resultMenu.Place(590, 122, "Ribbon").At(Anchor.Top, 0, 72);
        (won, lost) = (Heading("ribbon-red", "VICTORY"), Heading("ribbon-blue", "DEFEAT"));
        mark = ribbon.Picture("round-dark@72x72", 72, 72).At(Anchor.Top, 0, 40).Node.Picture(44, 44).At(0, 2);

        floor = resultMenu.Place(0, 0, "Floor").At(Anchor.Top, 0, 34);
        floor.MoveToBack();
        leader = new(floor, 1.15f);

        var speech = layer.Place(560, 116, "Speech").At(Anchor.Top, 0, -24);
        leaderTextGroup = new(speech) { Opacity = 0, BlocksInput = false };
        leaderText = speech.Covered("balloon-middle", Ground.Kind.Parchment).Sentence("", 500, 25).Aligned(TextAlign.Center).At(0, 10);

        Node Heading(string picture, string title)
        {
            var heading = ribbon.Covered(picture, Ground.Kind.Lacquer);
            var text = heading.Title(title).At(0, 9);
            text.Size = 54;
            return heading;
        }
    }

    static ResultRankPoint RankPoints(Node row)
    {
        var now = row.Label("", 29).At(Anchor.TopLeft, 0, 2);
        var add = row.Label("", 29).At(Anchor.TopRight, 0, 2);
        var name = row.Label("", 25).Within(300).At(Anchor.Top, 0, -1);
        name.Tint = Colours.Heading;
        var gauge = new RankGauge(row.Gauge("red", Wide).At(0, 2));
        var next = row.Label("", 20).At(Anchor.BottomLeft, 0, 2);
        return new(row)
        {
            rankGauge = gauge, rankName = name, nowPointText = now, nextPointText = next, addPointText = add,
            winBonus = Bonus("RESULT_WINBONUS"), gapBonus = Bonus("RESULT_DIFFERENCE_BONUS"),
        };

        ResultRankPoint.BonusLine Bonus(string textid)
        {
            var line = row.Place(Narrow, 30, "Bonus").At(Anchor.BottomRight);
            var amount = line.Label("", 22).At(Anchor.Right);
            line.Label(row.Stage.Data.TableText.GetGameText(textid), 22).At(Anchor.Right, -64);
            return new(new(line) { Opacity = 0 }, amount);
        }
    }

    static Text Points(Node row, string label, string icon, out Text more)
    {
        row.Icon(icon, 40).At(Anchor.Left);
        row.Label(label, 24).Within(228).At(Anchor.Left, 54); // the points won are beside it
        more = row.Label("", 27).At(Anchor.Right, -168);
        return row.Label("", 31).At(Anchor.Right);
    }

    /// <summary>Fits the panel to its rows, and scales the leader so that their weapon stays below the curtain.</summary>
    void FitPanel()
    {
        Node[] rows = [rankupObj, rankPointObj, masterPointObj, battlePointNode, winCountNode, puzzleObj, puzzleTask];
        var shown = rows.Where(row => row.Active).ToArray();
        panel.Active = shown.Length > 0;
        resultMenu.Size = new(600, 104 + shown.Sum(row => row.Size.Y) + 8 * Math.Max(0, shown.Length - 1));
        floor.Scale = new(Math.Min(1, (BelowCurtain - resultMenu.Size.Y) / TallestLeader));
    }
}
