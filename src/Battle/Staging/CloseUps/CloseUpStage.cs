using System.Numerics;

namespace Morvesk;

/// <summary>Shared by fights and duels: scenery behind paper and light, a place and a plaque for each side, and the effects of a blow.</summary>
/// <remarks>Clips find the parts by the names of their nodes.</remarks>
abstract class CloseUpStage : BattlePart
{
    static readonly Vector2 Whole = WindowArea.LargestCanvas;

    /// <summary>The chest of a struck general on the right side, from the middle of the canvas.</summary>
    static readonly Vector2 Chest = new(128, -170);

    static readonly Color Paper = Color.Hex(0xFFE9B8);

    /// <summary>Vertical position of the middle of the player's plaque.</summary>
    const float OwnHeight = -488;

    readonly Node field, blows, front;

    protected CloseUpStage(Node node) : base(node)
    {
        var wiped = new Node("Wiped", Node).Fill();
        _ = new BattleWipe_V(wiped);
        // Doesn't move with the field, so that it is painted only once.
        Scenery = wiped.Picture(Whole.X, Whole.Y);
        field = new Node("Field", wiped) { Size = Whole };
        Sky = new("Sky", field);
        Light = Shown("Light", field);
        Flat("Paper", Light, Paper);
        var sign = Light.Label("斬", 500);
        (sign.Node.Name, sign.Tint, sign.Node.Position, sign.Outline) = ("Sign", Colours.Vermilion, new(0, 60), null);
        (PlayerPlace, EnemyPlace) = (new Node("Player", field), new Node("Enemy", field) { Scale = new(-1, 1, 1) });
        blows = new Node("Blows", field);
        Flat("Shade", Shown("Night", field), Colours.Lacquer);
        front = new Node("Front", wiped);
        var valance = wiped.Picture("valance", Whole.X, 170);
        valance.Node.Position = new(0, 568 - 62);
        AddEdge(wiped, OwnHeight);
        var plaques = new Node("Plaques", wiped);
        _ = new Group(plaques);
        (OtherPlaque, OwnPlaque) = (new(plaques, isOwn: false, 416), new(plaques, isOwn: true, OwnHeight));
    }

    protected Image Scenery { get; }

    /// <summary>The node for weather effects.</summary>
    protected Node Sky { get; }

    /// <summary>Light in front of the scenery and behind the figures.</summary>
    protected Node Light { get; }

    /// <summary>The parents of both sides. The player's faces right, and the opponent's is its mirror image.</summary>
    public Node PlayerPlace { get; }

    /// <inheritdoc cref="PlayerPlace"/>
    public Node EnemyPlace { get; }

    public Plaque OwnPlaque { get; }
    public Plaque OtherPlaque { get; }

    /// <summary>Loads the field of this battle, as seen from the ground.</summary>
    protected async Task SetCutsceneBack()
    {
        var stage = GameManager.GetStage();
        if (!await Scenery.Load(stage.AssetBundle(), stage.AssetScenery()))
            await Scenery.Load("", "ground-plain");
    }

    /// <summary>Shows a brush stroke, a spark and splinters on the struck unit.</summary>
    /// <param name="isOwn">Whether the player's side is struck.</param>
    protected void ShowBlow(bool isOwn, bool isHurt, bool isShot = false)
    {
        var side = isOwn ? -1 : 1;
        var place = new Node("Blow", blows) { Position = Chest * new Vector2(side, 1), Scale = new(side, 1, 1) };
        if (!isShot)
            Flash(place.Picture("stroke", 600, 400).Node, new(-246, 152), 0.16f);
        if (isHurt)
            Flash(place.Picture("spark", 300, 300).Node, default, 0.12f);
        Burst.Play(place, 1.5f, CloseBlows.Splinters(isHurt));
    }

    /// <summary>Drops the loss over the struck unit, and shortens its health bar.</summary>
    protected void ShowLoss(bool isOwn, int loss, int left)
    {
        _ = field.Shake(4 + Math.Min(loss, 6) * 2, 0.25f);
        (isOwn ? OwnPlaque : OtherPlaque).Lose(left);
        _ = Run(() => FallLoss(isOwn ? -1 : 1, loss));
    }

    static void Flash(Node node, Vector2 place, float seconds)
    {
        node.Position = place;
        var look = new Group(node);
        _ = look.Sequence().Pause(seconds).Then(look.Fade(0, 0.12f));
    }

    async Task FallLoss(int side, int loss)
    {
        var number = front.Label(loss > 0 ? $"-{loss}" : "0", 150);
        (number.Tint, number.Outline, number.Node.Position, number.Node.Scale) = (Colours.Bone, new(Colours.Lacquer, 10), new(side * (loss > 9 ? 146 : 176), 240), new(1.5f));
        _ = number.Node.Grow(1, 0.16f, Ease.InQuad);
        await number.Node.MoveY(196, 0.16f, Ease.InQuad);
        await Seconds(0.7f);
        await number.Fade(0, 0.2f);
    }

    /// <summary>Hides the lower ends of the puppets' rods, so that the text there can be read.</summary>
    static void AddEdge(Node wiped, float top)
    {
        wiped.Picture("shadow-up", Whole.X, 70).Node.Position = new(0, top + 35);
        var height = top + Whole.Y / 2;
        _ = new Image(new("Edge", wiped) { Size = new(Whole.X, height), Position = new(0, top - height / 2) }) { Tint = Colours.Lacquer, TakesInput = false };
    }

    static void Flat(string name, Node parent, Color colour) => _ = new Image(new(name, parent) { Size = Whole * 1.4f }) { Tint = colour, TakesInput = false };

    /// <summary>A part hidden until a clip shows it.</summary>
    protected static Node Shown(string name, Node parent)
    {
        var node = new Node(name, parent);
        _ = new Group(node) { Opacity = 0 };
        return node;
    }
}
