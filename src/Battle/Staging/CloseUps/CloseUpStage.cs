using System.Numerics;

namespace Morvesk;

/// <summary>Shared by fights and duels: scenery behind paper and light, a place and a plaque for each side, and the effects of a blow.</summary>
/// <remarks>Clips find the parts by the names of their nodes.</remarks>
abstract class CloseUpStage : BattlePart
{
    static readonly Vector2 CanvasSize = WindowArea.MaxCanvasSize;

    /// <summary>The chest of a struck general on the right side, from the middle of the canvas.</summary>
    static readonly Vector2 Chest = new(128, -170);

    static readonly Color Paper = Color.Hex(0xFFE9B8);

    /// <summary>Vertical position of the middle of the player's plaque.</summary>
    const float OwnPlaqueY = -488;

    readonly Node field, blows, front;

    protected CloseUpStage(Node node) : base(node)
    {
        var content = new Node("Wiped", Node).Fill();
        _ = new BattleWipe_V(content);
        // Doesn't move with the field, so that it is painted only once.
        Scenery = content.Picture(CanvasSize.X, CanvasSize.Y);
        field = new Node("Field", content) { Size = CanvasSize };
        WeatherLayer = new("Sky", field);
        Light = CreateHiddenNode("Light", field);
        AddColourLayer("Paper", Light, Paper);
        var sign = Light.Label("斬", 500);
        (sign.Node.Name, sign.Tint, sign.Node.Position, sign.Outline) = ("Sign", Colours.Vermilion, new(0, 60), null);
        (PlayerSide, EnemySide) = (new Node("Player", field), new Node("Enemy", field) { Scale = new(-1, 1, 1) });
        blows = new Node("Blows", field);
        AddColourLayer("Shade", CreateHiddenNode("Night", field), Colours.Lacquer);
        front = new Node("Front", content);
        var valance = content.Picture("valance", CanvasSize.X, 170);
        valance.Node.Position = new(0, 568 - 62);
        AddEdge(content, OwnPlaqueY);
        var plaques = new Node("Plaques", content);
        _ = new Group(plaques);
        (OtherPlaque, OwnPlaque) = (new(plaques, isOwn: false, 416), new(plaques, isOwn: true, OwnPlaqueY));
    }

    protected Image Scenery { get; }

    protected Node WeatherLayer { get; }

    /// <summary>Light in front of the scenery and behind the figures.</summary>
    protected Node Light { get; }

    /// <summary>The parents of both sides. The player's faces right, and the opponent's is its mirror image.</summary>
    public Node PlayerSide { get; }

    /// <inheritdoc cref="PlayerSide"/>
    public Node EnemySide { get; }

    public Plaque OwnPlaque { get; }
    public Plaque OtherPlaque { get; }

    /// <summary>Loads the field of this battle, as seen from the ground.</summary>
    protected async Task SetCutsceneBack()
    {
        var stage = GameManager.GetStage();
        if (!await Scenery.Load(stage.AssetBundle(), stage.AssetCutsceneBackground()))
            await Scenery.Load("", "ground-plain");
    }

    /// <summary>Shows a brush stroke, a spark and splinters on the struck unit.</summary>
    /// <param name="isTargetOwn">Whether the player's side is struck.</param>
    protected void ShowBlow(bool isTargetOwn, bool isHurt, bool isShot = false)
    {
        var side = isTargetOwn ? -1 : 1;
        var blow = new Node("Blow", blows) { Position = Chest * new Vector2(side, 1), Scale = new(side, 1, 1) };
        if (!isShot)
            Flash(blow.Picture("stroke", 600, 400).Node, new(-246, 152), 0.16f);
        if (isHurt)
            Flash(blow.Picture("spark", 300, 300).Node, default, 0.12f);
        Burst.PlayAndDestroy(blow, 1.5f, CloseUpEffects.Sparks(isHurt));
    }

    /// <summary>Drops the damage number over the struck unit, and shortens its health bar.</summary>
    protected void ShowDamage(bool isTargetOwn, int damage, int healthLeft)
    {
        _ = field.Shake(4 + Math.Min(damage, 6) * 2, 0.25f);
        (isTargetOwn ? OwnPlaque : OtherPlaque).SetHealth(healthLeft);
        _ = Run(() => DropDamageNumber(isTargetOwn ? -1 : 1, damage));
    }

    static void Flash(Node node, Vector2 position, float seconds)
    {
        node.Position = position;
        var group = new Group(node);
        _ = group.Sequence().Pause(seconds).Then(group.Fade(0, 0.12f));
    }

    async Task DropDamageNumber(int side, int damage)
    {
        var number = front.Label(damage > 0 ? $"-{damage}" : "0", 150);
        (number.Tint, number.Outline, number.Node.Position, number.Node.Scale) = (Colours.Bone, new(Colours.Lacquer, 10), new(side * (damage > 9 ? 146 : 176), 240), new(1.5f));
        _ = number.Node.ScaleTo(1, 0.16f, Ease.InQuad);
        await number.Node.MoveY(196, 0.16f, Ease.InQuad);
        await Seconds(0.7f);
        await number.Fade(0, 0.2f);
    }

    /// <summary>Hides the lower ends of the puppets' rods, so that the text there can be read.</summary>
    static void AddEdge(Node content, float top)
    {
        content.Picture("shadow-up", CanvasSize.X, 70).Node.Position = new(0, top + 35);
        var height = top + CanvasSize.Y / 2;
        _ = new Image(new("Edge", content) { Size = new(CanvasSize.X, height), Position = new(0, top - height / 2) })
            { Tint = Colours.Lacquer, TakesInput = false };
    }

    static void AddColourLayer(string name, Node parent, Color colour) =>
        _ = new Image(new(name, parent) { Size = CanvasSize * 1.4f }) { Tint = colour, TakesInput = false };

    /// <summary>A part hidden until a clip shows it.</summary>
    protected static Node CreateHiddenNode(string name, Node parent)
    {
        var node = new Node(name, parent);
        _ = new Group(node) { Opacity = 0 };
        return node;
    }
}
