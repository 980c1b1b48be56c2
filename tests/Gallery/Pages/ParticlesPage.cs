using SkiaSharp;

namespace Morvesk.Gallery;

/// <summary>Bursts with different settings, each again every two seconds. A tap anywhere sparkles.</summary>
static class ParticlesPage
{
    public static void Build(Node page)
    {
        var (glow, leaf) = (CreateSprite(page, PaintGlow), CreateSprite(page, PaintLeaf));
        var sparks = new ParticleSettings
        {
            Sprite = glow, IsAdditive = true, Count = 24, Speed = (120, 420), Drag = 4, Acceleration = new(0, -260),
            Sizes = [26, 14, 0], Colors = [Color.White, Color.Hex(0xFFC060), Color.Hex(0xC03010)],
        };
        (string Name, ParticleSettings Settings)[] examples =
        [
            ("Sparks", sparks),
            ("Dust", new()
            {
                Sprite = glow, Count = 16, Direction = (10, 170), Speed = (40, 150), Drag = 3, Area = new(90, 10), Life = (0.5f, 0.9f),
                Sizes = [24, 70, 90], Colors = [Color.Hex(0xC8AA80) with { A = 0.7f }, Color.Hex(0xC8AA80) with { A = 0 }],
            }),
            ("Petals", new()
            {
                Sprite = leaf, Count = 30, Duration = 1, Area = new(180, 20), Direction = (250, 290), Speed = (20, 50),
                Acceleration = new(12, -30), Life = (1.4f, 2),
                Angle = (0, 360), Spin = (-200, 200), Sizes = [16], Scale = (0.7f, 1.3f), Colors = [Color.White, Color.White, Color.Clear],
            }),
            ("Fountain", sparks with { Count = 60, Duration = 1.2f, Direction = (75, 105), Speed = (260, 380), Drag = 0, Acceleration = new(0, -520), Life = (1, 1.3f), AlignsToVelocity = true, Sizes = [20] }),
        ];

        var grid = page.Grid(270, 330, columns: 2, gap: 14);
        foreach (var (name, settings) in examples)
        {
            var cell = grid.Box(270, 330);
            _ = new Image(cell) { Tint = Color.Hex(0x241014) };
            cell.Label(name).At(Anchor.Bottom);
            Repeat(new(cell.Box(0, 0), settings));
        }
        AddTrail(page, sparks with { IsTrail = true, Count = 60, Duration = 2, Speed = (0, 30), Acceleration = default });
        _ = new Touch(page.Box(0, 0), sparks with { Count = 8 });
    }

    static void Repeat(Particles particles) => particles.Run(async () =>
    {
        while (true)
        {
            particles.Emit();
            await Seconds(2);
        }
    });

    /// <summary>What flies past leaves its light behind.</summary>
    static void AddTrail(Node page, ParticleSettings settings)
    {
        var comet = new Particles(page.Box(0, 0), settings);
        comet.Node.Position = new(-280, 0);
        comet.Node.MoveX(280, 2, Ease.InOutSine).PingPong();
        Repeat(comet);
    }

    static Sprite CreateSprite(Node page, Action<SKCanvas> paint)
    {
        var picture = Picture.Paint(64, 64, paint);
        page.RegisterForDispose(picture);
        return new(picture);
    }

    static void PaintGlow(SKCanvas canvas)
    {
        using var shader = SKShader.CreateRadialGradient(new(32, 32), 32, [SKColors.White, SKColors.White.WithAlpha(90), SKColors.Transparent], [0, 0.35f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawPaint(paint);
    }

    static void PaintLeaf(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = new(0xF0, 0xA0, 0xB4) };
        canvas.DrawOval(32, 32, 28, 14, paint);
    }

    sealed class Touch(Node node, ParticleSettings settings) : Component(node)
    {
        readonly Particles particles = new(node, settings);

        protected override void OnUpdate()
        {
            if (Stage.Pointer.WasPressed)
                particles.Emit(Node.ToLocal(Stage.Pointer.Point) ?? default);
        }
    }
}
