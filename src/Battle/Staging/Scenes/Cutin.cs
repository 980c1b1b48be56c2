using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>A place for a unit shown large, in front of everything else.</summary>
abstract class Cutin(Node parent) : GameComponent(parent)
{
    /// <param name="facesRight">Whether it looks to the right.</param>
    public abstract Routine Show(Card card, bool facesRight);

    /// <summary>Releases whatever only this show needs.</summary>
    public abstract void Clear();
}

/// <summary>The whole figure, animated. It stands on the middle of its place.</summary>
/// <param name="size">1 shows a figure 400 units high.</param>
sealed class AnimatedCutin(Node parent, float size) : Cutin(parent)
{
    const float PictureHeight = 470;

    /// <summary>Shrinks riders, so that a horse needs no more room than somebody on foot.</summary>
    const float MountedScale = 0.8f;

    Node? figure;
    Breath? breath;

    /// <summary>The figure's pose, such as "Skill".</summary>
    public string Stance { get; set { field = value; breath?.Stance = value; } } = "Idle";

    public override Routine Show(Card card, bool facesRight)
    {
        Clear();
        var scale = SoldierKind.IsMounted(card.attribute) ? size * MountedScale : size;
        var node = figure = new Node("Figure", Node) { Scale = new(facesRight ? scale : -scale, scale, 1) };
        return Run(async () =>
        {
            var puppet = new Puppet(node) { HasShadow = true, TakesInput = false };
            if (await puppet.Load(card.AssetBundleCutin(), card.AssetPuppet()))
                breath = new(puppet) { Stance = Stance };
            else if (!node.IsGone)
                await ShowTreasure(node, card);
        });
    }

    public override void Clear()
    {
        figure?.Destroy();
        (figure, breath) = (null, null);
    }

    /// <summary>Shows a treasure, which has no figure.</summary>
    static async Task ShowTreasure(Node node, Card card)
    {
        var image = new Image(node.Box(PictureHeight * 640 / 760, PictureHeight)) { TakesInput = false };
        image.Node.Position = new(0, PictureHeight / 2);
        var loading = image.Load(card.AssetBundleCutin(), card.AssetCutin());
        // The show may end before the picture is there.
        await Until(() => loading.IsDone || node.IsGone);
    }
}

/// <summary>The upper half of the figure, on a strip that fills its place.</summary>
sealed class StripCutin : Cutin
{
    const float LineWidth = 5;

    readonly Image strip;

    public StripCutin(Node parent) : base(parent)
    {
        strip = new(new Node("Strip", parent).Fill()) { TakesInput = false };
        foreach (var (edge, y) in (ReadOnlySpan<(Anchor, float)>)[(Anchor.StretchTop, LineWidth / 2), (Anchor.StretchBottom, -LineWidth / 2)])
        {
            AddLine(edge, y, LineWidth + 4, Colours.Ink);
            AddLine(edge, y, LineWidth, Colours.Gold);
        }

        void AddLine(Anchor edge, float y, float width, Color colour) =>
            _ = new Image(new("Edge", parent) { Anchor = edge, SizeDelta = new(0, width), Position = new(0, y) }) { Tint = colour, TakesInput = false };
    }

    public override Routine Show(Card card, bool facesRight)
    {
        strip.Node.Scale = new(facesRight ? 1 : -1, 1, 1);
        return strip.Load(card.AssetBundleCutin(), card.AssetWidePicture());
    }

    public override void Clear() => strip.Sprite = null;
}
