using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>A place for a unit shown large, in front of everything else.</summary>
abstract class Cutin(Node place) : GameComponent(place)
{
    /// <param name="right">Whether it looks to the right.</param>
    public abstract Routine Show(Card card, bool right);

    /// <summary>Releases whatever only this show needs.</summary>
    public abstract void Leave();
}

/// <summary>The whole figure, animated. It stands on the middle of its place.</summary>
/// <param name="size">1 shows a figure 400 units high.</param>
sealed class LivingCutin(Node place, float size) : Cutin(place)
{
    const float PictureHeight = 470;

    /// <summary>Shrinks riders, so that a horse needs no more room than somebody on foot.</summary>
    const float MountedSize = 0.8f;

    Node? figure;
    Breath? breath;

    /// <summary>The figure's pose, such as "Skill".</summary>
    public string Stance { get; set { field = value; breath?.Stance = value; } } = "Idle";

    public override Routine Show(Card card, bool right)
    {
        Leave();
        var scale = Soldier.IsMounted(card.attribute) ? size * MountedSize : size;
        var node = figure = new Node("Figure", Node) { Scale = new(right ? scale : -scale, scale, 1) };
        return Run(async () =>
        {
            var puppet = new Puppet(node) { HasShadow = true, TakesInput = false };
            if (await puppet.Load(card.AssetBundleCutin(), card.AssetPuppet()))
                breath = new(puppet) { Stance = Stance };
            else if (!node.IsGone)
                await ShowThing(node, card);
        });
    }

    public override void Leave()
    {
        figure?.Destroy();
        (figure, breath) = (null, null);
    }

    /// <summary>Shows a treasure, which has no figure.</summary>
    static async Task ShowThing(Node node, Card card)
    {
        var thing = new Image(node.Place(PictureHeight * 640 / 760, PictureHeight)) { TakesInput = false };
        thing.Node.Position = new(0, PictureHeight / 2);
        var loading = thing.Load(card.AssetBundleCutin(), card.AssetCutin());
        // The show may end before the picture is there.
        await Until(() => loading.IsDone || node.IsGone);
    }
}

/// <summary>The upper half of the figure, on a strip that fills its place.</summary>
sealed class StripCutin : Cutin
{
    const float Line = 5;

    readonly Image strip;

    public StripCutin(Node place) : base(place)
    {
        strip = new(new Node("Strip", place).Fill()) { TakesInput = false };
        foreach (var (edge, y) in (ReadOnlySpan<(Anchor, float)>)[(Anchor.AcrossTop, Line / 2), (Anchor.AcrossBottom, -Line / 2)])
        {
            Draw(edge, y, Line + 4, Colours.Ink);
            Draw(edge, y, Line, Colours.Gold);
        }

        void Draw(Anchor edge, float y, float width, Color colour) =>
            _ = new Image(new("Edge", place) { Anchor = edge, SizeDelta = new(0, width), Position = new(0, y) }) { Tint = colour, TakesInput = false };
    }

    public override Routine Show(Card card, bool right)
    {
        strip.Node.Scale = new(right ? 1 : -1, 1, 1);
        return strip.Load(card.AssetBundleCutin(), card.AssetBand());
    }

    public override void Leave() => strip.Sprite = null;
}
