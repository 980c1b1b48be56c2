using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Interface;

/// <summary>Badges, seals, light, masks, and every icon.</summary>
public static class Overlays
{
    static readonly (string Name, string Characters)[] Seals =
    [
        ("victory", "勝"), ("defeat", "敗"), ("news", "報"), ("retreat", "退"), ("skill", "技"), ("formation", "陣"), ("story", "史"),
        ("reward", "賞"), ("treasure", "寶"), ("march", "出陣"), ("new", "新"), ("done", "完"), ("draw", "和"), ("lamp-shadow", "燈影"), ("warning", "慎"), ("received", "領"),
    ];

    /// <summary>The colour of the parchment near a window's edges.</summary>
    static readonly SKColor ParchmentColour = new(0xF0, 0xDB, 0xAE);

    public static IEnumerable<Painting> Pictures =>
    [
        new("badge", 40, 40, (canvas, box) => PaintBadge(canvas, box)) { Slice = new(19, 0, 19, 0) },
        new("badge-new", 70, 40, (canvas, box) =>
        {
            PaintBadge(canvas, box);
            canvas.Write("NEW", box.MidX, box.MidY + 4.5f, 17, Palette.Bone, SKTextAlign.Center);
        }) { ScalesUniformly = true },
        new("stat-attack", 84, 84, (canvas, box) => StatBadges.PaintAttackBackground(canvas, box.MidX - 2, box.MidY + 2, 58)) { ScalesUniformly = true },
        new("stat-health", 84, 84, (canvas, box) => StatBadges.PaintHealthBackground(canvas, box.MidX, box.MidY, 60)) { ScalesUniformly = true },
        new("stat-cost", 84, 84, (canvas, box) => StatBadges.PaintCostBackground(canvas, box.MidX, box.MidY, 58)) { ScalesUniformly = true },
        new("glow-lamp", 256, 256, PaintLampGlow),
        new("glow-frame", 120, 120, PaintFrameGlow) { Slice = new(40) },
        new("glow-card", 120, 120, PaintCardGlow) { Slice = new(40) },
        new("reach-own", 48, 48, (canvas, box) =>
        {
            PaintReachCell(canvas, box, Palette.Gold);
            canvas.DrawIcon(Icon.Person, box.MidX, box.MidY, 32, Palette.LacquerRed, Palette.GoldLight);
        }) { ScalesUniformly = true },
        new("reach-move", 48, 48, (canvas, box) => PaintReachCell(canvas, box, Palette.Jade.Lighter(0.15f))) { ScalesUniformly = true },
        new("reach-strike", 48, 48, (canvas, box) => canvas.DrawIcon(Icon.Attack, box.MidX, box.MidY, 33, Palette.Bone)) { ScalesUniformly = true },
        new("reach-shot", 48, 48, (canvas, box) =>
        {
            using var ring = Shapes.Circle(box.MidX, box.MidY, 18.5f);
            canvas.Stroke(ring, Palette.Ink, 7);
            canvas.Stroke(ring, Palette.Vermilion.Lighter(0.12f), 4);
        }) { ScalesUniformly = true },
        new("cursor", 120, 120, PaintCursor) { Slice = new(34) },
        CreateSolid("mask-white", SKColors.White), CreateSolid("mask-black", SKColors.Black), CreateSolid("mask-dim", Palette.Lacquer.Fade(0.74f)),
        CreateFade("shadow-down", Palette.Lacquer.Fade(0.85f), isDown: true), CreateFade("shadow-up", Palette.Lacquer.Fade(0.85f), isDown: false),
        CreateFade("mist-down", ParchmentColour, isDown: true), CreateFade("mist-up", ParchmentColour, isDown: false),
        CreateSideFade("shadow-right", Palette.Lacquer.Fade(0.85f), turn: -90), CreateSideFade("shadow-left", Palette.Lacquer.Fade(0.85f), turn: 90),
        CreateSideFade("mist-right", ParchmentColour, turn: -90), CreateSideFade("mist-left", ParchmentColour, turn: 90),
        new("wipe", 256, 256, PaintWipe), new("wipe-up", 256, 256, PaintWipeUp),
        .. Seals.Select(seal => new Painting("seal-" + seal.Name, 80, seal.Characters.Length == 1 ? 88 : 136,
            (canvas, box) => Lacquer.PaintSeal(canvas, box.MidX, box.MidY, 68, seal.Characters)) { ScalesUniformly = true }),
        .. Enum.GetValues<Icon>().SelectMany(icon => new[]
        {
            CreateIcon(icon, "", Icons.GetColour(icon), null),
            CreateIcon(icon, "-gold", Palette.Gold, null),
            CreateIcon(icon, "-dark", Palette.LacquerRed, Palette.LampCore.Fade(0.55f)),
            CreateIcon(icon, "-off", new(0x9C, 0x90, 0x84), new(0x46, 0x3C, 0x36)),
        }),
    ];

    static Painting CreateIcon(Icon icon, string kind, SKColor colour, SKColor? rim) =>
        new("icon-" + ToKebabCase(icon) + kind, 64, 64, (canvas, box) => canvas.DrawIcon(icon, box.MidX, box.MidY, MathF.Min(box.Width, box.Height) * 0.8f, colour, rim));

    internal static string ToKebabCase(Icon icon) =>
        string.Concat(icon.ToString().Select((letter, at) => (at > 0 && char.IsUpper(letter) ? "-" : "") + char.ToLowerInvariant(letter)));

    static Painting CreateSolid(string name, SKColor colour) =>
        new(name, 8, 8, (canvas, _) => canvas.Clear(colour)) { Slice = new(2) };

    static void PaintReachCell(SKCanvas canvas, SKRect box, SKColor colour)
    {
        using var cell = Shapes.Box(Lacquer.Shrink(box, 2), 5);
        canvas.FillGradient(cell, colour.Lighter(0.14f), colour);
        canvas.Stroke(cell, Palette.Ink.Fade(0.7f), 2);
    }

    static void PaintBadge(SKCanvas canvas, SKRect box)
    {
        using var pill = Shapes.Box(new Borders(4, 3, 4, 5).Shrink(box), box.Height / 2 - 4);
        using (var shade = pill.Moved(0, 1.6f)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.6f), 1.4f);
        canvas.FillGradient(pill, Palette.Vermilion.Lighter(0.22f), Palette.Vermilion);
        canvas.Stroke(pill, Palette.Bone, 2.2f);
    }

    /// <summary>Soft light, to be laid over or under one thing at a time.</summary>
    static void PaintLampGlow(SKCanvas canvas, SKRect box)
    {
        using var disc = Shapes.Circle(box.MidX, box.MidY, box.Width / 2);
        canvas.FillRadialGradient(disc, new(box.MidX, box.MidY), box.Width / 2, Palette.LampCore.Fade(0.95f), new SKColor(0xFF, 0xC8, 0x6A).Fade(0.5f),
            new SKColor(0xFF, 0xA8, 0x48).Fade(0.16f), new SKColor(0xFF, 0xA8, 0x48).Fade(0));
    }

    /// <summary>A warm edge of light around a card that can be used now.</summary>
    static void PaintFrameGlow(SKCanvas canvas, SKRect box)
    {
        using var inner = Shapes.Box(Lacquer.Shrink(box, 18), 8);
        canvas.Save();
        canvas.ClipPath(inner, SKClipOperation.Difference, true);
        canvas.FillBlurred(inner, new SKColor(0xFF, 0xB4, 0x4A), 8);
        canvas.FillBlurred(inner, Palette.LampCore, 3);
        canvas.Restore();
        canvas.Stroke(inner, Palette.LampCore, 2);
    }

    /// <summary>The same as a thin edge, for cards that lie side by side.</summary>
    static void PaintCardGlow(SKCanvas canvas, SKRect box)
    {
        using var edge = Shapes.Box(Lacquer.Shrink(box, 18), 10);
        canvas.Save();
        canvas.ClipPath(edge, SKClipOperation.Difference, true);
        canvas.FillBlurred(edge, new(0xFF, 0xB8, 0x50), 6);
        canvas.Restore();
        canvas.Stroke(edge, Palette.GoldLight, 4);
    }

    /// <summary>Four gold brackets around the selected item.</summary>
    static void PaintCursor(SKCanvas canvas, SKRect box)
    {
        var frame = Lacquer.Shrink(box, 6);
        foreach (var (x, y, turn) in new[] { (frame.Left, frame.Top, 0), (frame.Right, frame.Top, 90), (frame.Right, frame.Bottom, 180),
            (frame.Left, frame.Bottom, 270) })
            canvas.DrawAt(x, y, 1, () =>
            {
                canvas.Stroke("M0,24 L0,0 L24,0 M7,7 L12,7", Palette.Lacquer, 9);
                canvas.Stroke("M0,24 L0,0 L24,0 M7,7 L12,7", Palette.GoldLight, 4);
            }, turn: turn);
    }

    /// <summary>Fades out content that goes on beyond the edge, into the dark or into the parchment.</summary>
    static Painting CreateFade(string name, SKColor colour, bool isDown) => new(name, 16, 64, (canvas, box) =>
    {
        using var sheet = Shapes.Box(box);
        if (isDown) canvas.FillGradient(sheet, colour, colour.Fade(0.35f), colour.Fade(0));
        else canvas.FillGradient(sheet, colour.Fade(0), colour.Fade(0.35f), colour);
    }) { Slice = new(4, 0, 4, 0) };

    static Painting CreateSideFade(string name, SKColor colour, float turn) => new(name, 64, 16, (canvas, box) => canvas.DrawAt(box.MidX, box.MidY, 1, () =>
    {
        using var sheet = Shapes.Box(new(-box.Height / 2, -box.Width / 2, box.Height / 2, box.Width / 2));
        canvas.FillGradient(sheet, colour, colour.Fade(0.35f), colour.Fade(0));
    }, turn)) { Slice = new(0, 4, 0, 4) };

    /// <summary>A mask that opens as its threshold falls: opacity decreases from left to right, a little differently for every hair of the brush.</summary>
    static void PaintWipe(SKCanvas canvas, SKRect box)
    {
        var dice = new Dice(5);
        var midpoint = 0.5f;
        for (var y = box.Top; y < box.Bottom; y++)
        {
            // Neighbouring hairs differ little.
            midpoint += (dice.Between(0.35f, 0.65f) - midpoint) * 0.2f;
            using var shader = SKShader.CreateLinearGradient(new(box.Left, 0), new(box.Right, 0),
                [SKColors.White, SKColors.White.WithAlpha(128), SKColors.White.WithAlpha(2)], [0, midpoint, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader };
            canvas.DrawRect(box.Left, y, box.Width, 1, paint);
        }
    }

    /// <summary>The same from below, with the hem of a curtain that is drawn up.</summary>
    static void PaintWipeUp(SKCanvas canvas, SKRect box)
    {
        for (var x = box.Left; x < box.Right; x++)
        {
            var hem = 0.5f + 0.05f * MathF.Abs(MathF.Sin((x - box.Left) / box.Width * MathF.PI * 6));
            using var shader = SKShader.CreateLinearGradient(new(0, box.Bottom), new(0, box.Top),
                [SKColors.White, SKColors.White.WithAlpha(128), SKColors.White.WithAlpha(2)], [0, hem, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader };
            canvas.DrawRect(x, box.Top, 1, box.Height, paint);
        }
    }
}
