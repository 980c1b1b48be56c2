namespace Morvesk.Gallery;

/// <summary>A board seen by a camera. A tap on a cell sends the nearest figure there; the button moves the eye to its next place.</summary>
static class ViewPage
{
    const int Columns = 5, Rows = 6;

    static readonly (Vector3 Position, float Angle, float Tilt)[] Views =
    [
        (new(0, 34.15f, -8.75f), 77, 0.22f), (new(0, 30, -13), 69.8f, 0.2f), (new(0, 26, -18.6f), 58, 0.14f),
        (new(0, 22, -23), 45, 0.06f), (new(0, 18, -25), 38, 0),
    ];

    public static void Build(Node page)
    {
        var world = new Node("World", page);
        var camera = new Camera(world);
        var view = 0;
        SetView(camera, Views[view]);

        var figures = new List<Node>();
        for (var row = 0; row < Rows; row++)
        {
            for (var column = 0; column < Columns; column++)
            {
                var cell = new Node($"Field_{column}_{row}", world)
                {
                    Size = new(1.9f),
                    Rotation = new(90, 0, 0),
                    LocalPosition = new(column * 2 - Columns + 1, 0, Rows - 1 - row * 2),
                };
                _ = new Image(cell) { Tint = Color.Hex(0x3A5A50) };
                new Button(cell).Clicked += () => figures.MinBy(figure => Distance(figure, cell))!.MoveWorld(cell.WorldPosition, 0.5f);
            }
        }
        foreach (var card in page.Stage.SD.sd_Card.Where(card => card.attribute is 1 or 301 or 501).DistinctBy(card => card.name).Take(6))
            figures.Add(AddFigure(world, card, figures.Count));

        page.GoldButton("Button_View", "Next view", "", () =>
        {
            view = (view + 1) % Views.Length;
            SetView(camera, Views[view]);
        }).At(Anchor.Bottom, 0, 60);
    }

    static void SetView(Camera camera, (Vector3 Position, float Angle, float Tilt) view)
    {
        (camera.Eye.LocalPosition, camera.Eye.Rotation, camera.PictureTilt) = (view.Position, new(view.Angle, 0, 0), view.Tilt);
        camera.Fit(Rect.Centered(new Vector2(Columns, Rows) * 2), Rect.Centered(new(600, 700)));
    }

    static Node AddFigure(Node world, staticdata.Card card, int index)
    {
        var figure = new Node(card.name, world) { LocalPosition = new(index % 3 * 4 - 4, 0, index < 3 ? 3 : -3), Scale = new(0.0065f) };
        _ = new Billboard(figure);
        var puppet = new Puppet(figure.Box(0, 0));
        puppet.Run(() => puppet.Load(card.AssetBundleCutin(), card.AssetPuppet()));
        figure.Label(card.name, 40).At(Anchor.Middle, 0, -40);
        return figure;
    }

    static float Distance(Node node, Node other) => Vector3.Distance(node.WorldPosition, other.WorldPosition);
}
