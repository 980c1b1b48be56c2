namespace Morvesk;

/// <summary>The opening: both leaders enter the field and raise their weapons. Their names, the field and the weather are shown.</summary>
sealed class OpeningScene : Cutscene
{
    const float EntryDistance = 420, Distance = 154, FigureSize = 1.08f, FloorY = -284;

    /// <summary>The sign holds a field's name in one row, or a story's sentence in two or three.</summary>
    const float BoardWidth = 410, BoardHeight = 104, VerticalPadding = 46, NameFontSize = 34, SentenceFontSize = 24;

    readonly Node board, weather;
    readonly Text field;
    readonly Side[] sides;

    public OpeningScene(Node parent) : base(parent)
    {
        var players = Objects[2] = Node.Box(640, 130, "Players");
        players.Position = new(0, -454);
        sides = [new(this, players, -1, "ribbon-red", firstImage: 0, name: 0, leaderName: 4), new(this, players, 1, "ribbon-blue", firstImage: 4, name: 1, leaderName: 5)];

        board = Node.Box(470, BoardHeight, "Field");
        field = Texts[2] = board.Board().Paragraph(width: BoardWidth, size: NameFontSize).Aligned(TextAlign.Center);
        (field.Face, field.Tint, field.LineHeight) = (FontFace.Serif, Colours.Heading, 1.2f);
        weather = Node.Box(560, 60, "Weather");
        var line = weather.Row(gap: 10);
        Images[8] = line.Picture(44, 44);
        Texts[3] = line.Label("", 22).FitWidth(480);
        (Objects[0], Objects[1]) = (Images[8].Node, Texts[3].Node);
    }

    protected override Sequence Play()
    {
        field.Size = NameFontSize;
        field.Size = Math.Clamp(NameFontSize * 0.98f * BoardWidth / Math.Max(1, field.PreferredWidth), SentenceFontSize, NameFontSize);
        board.Size = board.Size with { Y = MathF.Max(BoardHeight, field.GetPreferredHeight(BoardWidth) + VerticalPadding) };
        (board.Position, weather.Position, weather.Scale) = (new(0, 720), new(0, 356), new(0));
        var show = this.Sequence().At(0, board.MoveY(378 + board.Size.Y / 2, 0.5f, Ease.OutBack)).At(0.5f, weather.ScaleTo(1, 0.3f, Ease.OutCubic));
        foreach (var side in sides)
            side.Enter(show);
        return show.At(0.8f, () => Array.ForEach(sides, static side => side.Leader.Stance = "Skill")).Pause(1.5f);
    }

    /// <summary>A leader's figure and name. Below is the name of the player; the computer has none.</summary>
    sealed class Side
    {
        readonly int side;
        readonly Node floor, ribbon;

        /// <param name="side">−1 for the left side.</param>
        public Side(OpeningScene scene, Node players, int side, string colour, int firstImage, int name, int leaderName)
        {
            this.side = side;
            floor = scene.Node.Box(0, 0, "Floor");
            scene.Cutins[firstImage] = Leader = new(floor, FigureSize);

            ribbon = scene.Node.Box(316, 84, "Name");
            ribbon.Position = new(side * 158, -366);
            var title = scene.Texts[leaderName] = ribbon.Panel(colour, Ground.Kind.Lacquer).Heading().FitWidth(210);
            title.Node.Position = new(0, 6);

            var player = players.Box(300, 130, "Player");
            player.Position = new(side * 158, 0);
            var details = player.Column(gap: 4);
            var line = details.Row(gap: 8);
            scene.Images[firstImage + 1] = line.Picture(48, 48);
            scene.Texts[name] = line.Label("", 23).AsPlainText().FitWidth(180);
            scene.Images[firstImage + 3] = line.Picture(44, 44);
            scene.Images[firstImage + 2] = details.Picture(220, 44);
        }

        public AnimatedCutin Leader { get; }

        public void Enter(Sequence show)
        {
            Leader.Stance = "Charge";
            floor.Position = new(side * (Distance + EntryDistance), FloorY);
            ribbon.Scale = new(0, 1, 1);
            show.At(0, floor.MoveX(side * Distance, 0.6f, Ease.OutCubic)).At(0.45f, ribbon.ScaleX(1, 0.3f, Ease.OutBack));
        }
    }
}
