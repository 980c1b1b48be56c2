using System.Numerics;

namespace Morvesk;

/// <summary>
/// The stage before the packs: a lamp is lit, the player sends the orb into the wheel, the wheel turns, and one of four beasts runs over the
/// screens. What is golden and what leaves its screen tells of the best card.
/// </summary>
sealed class ShopPackPerform : GameComponent
{
    const float WheelSize = 620;

    /// <summary>The hub of the wheel, seen from the middle of the canvas.</summary>
    static readonly Vector2 Hub = new(0, 170), Stand = new(0, -262);

    static readonly Color Warm = Color.Hex(0xFFB468), Golden = Color.Hex(0xFFF0B0);

    static readonly (string Picture, Vector2 Place)[] Beasts =
        [("beast-dragon", new(-256, 400)), ("beast-bird", new(256, 400)), ("beast-tiger", new(-256, -62)), ("beast-tortoise", new(256, -62))];

    readonly Image dark;
    readonly Image lamp;
    readonly Node rays;
    readonly Node wheel;
    readonly Image goldenwheel;
    readonly Node valance;
    readonly Image[] beasts;
    readonly Node stand;
    readonly Group gguideCGroup;
    readonly HougyokuDrag hougyokuObj;

    public ShopPackPerform(Node node) : base(node)
    {
        node.Place(WindowArea.LargestCanvas.X, WindowArea.LargestCanvas.Y, "Ground").Picture("ground-packs", WindowArea.LargestCanvas.X, WindowArea.LargestCanvas.Y);
        lamp = node.Picture("glow-lamp", 1100, 1100).At(Hub.X, Hub.Y);
        lamp.SetAlpha(0);
        rays = node.Picture("rays", 1300, 1300).At(Hub.X, Hub.Y).Node;
        _ = new Rotate_Z(rays) { RotateSpeed = 2 };
        rays.Get<Image>()!.SetAlpha(0);
        beasts = Array.ConvertAll(Beasts, beast => node.Picture(beast.Picture, 150, 133).At(beast.Place.X, beast.Place.Y));
        foreach (var (beast, place) in beasts.Zip(Beasts))
            beast.Node.Scale = new(place.Place.X > 0 ? -1 : 1, 1, 1);
        wheel = node.Picture("pack-wheel", WheelSize, WheelSize).At(Hub.X, Hub.Y).Node;
        goldenwheel = wheel.Picture("pack-wheel-golden", WheelSize, WheelSize);
        goldenwheel.SetAlpha(0);
        stand = node.Picture("pack-stand", 208, 128).At(Stand.X, Stand.Y - 86).Node;
        dark = new Image(new Node("Dark", node) { Size = WindowArea.LargestCanvas }) { Tint = Colours.Lacquer, TakesInput = false };
        valance = node.Picture("valance", 852, 170).At(Anchor.Top, 0, 190).Node;
        hougyokuObj = new(node, Stand, Hub);

        var guide = new Node("Guide", node) { Position = new(0, -440) };
        gguideCGroup = new(guide) { Opacity = 0, BlocksInput = false };
        guide.Label("Drag it up into the wheel", 28);
        var hand = guide.Icon("up", 54).At(0, 318);
        _ = new DoPositionY(hand.Node) { posS = 318, posT = 352, pingpong = true };
    }

    /// <summary>Ends when the packs may be dealt.</summary>
    public async Task Play(PackSigns signs)
    {
        _ = valance.MoveY(20, 0.5f, Ease.OutCubic);
        await LightLamp(signs.Lamp);
        _ = gguideCGroup.Fade(1, 0.5f);
        await hougyokuObj.PlayAppearAnimation();
        await For(hougyokuObj.Arrived);
        _ = gguideCGroup.Fade(0, 0.3f);
        await TurnWheel(signs);
    }

    /// <summary>The stage steps back behind the cards.</summary>
    public void MakeRoom()
    {
        dark.Node.MoveToFront();
        valance.MoveToFront();
        _ = dark.Fade(0.62f, 0.4f);
    }

    async Task LightLamp(bool isGolden)
    {
        SoundManager.PlaySE(SE.SwitchOn);
        lamp.Tint = (isGolden ? Golden : Warm) with { A = 0 };
        _ = lamp.Fade(isGolden ? 1 : 0.7f, 0.7f);
        if (isGolden)
            _ = rays.Get<Image>()!.Fade(0.8f, 0.7f);
        await dark.Fade(0, 0.7f);
    }

    async Task TurnWheel(PackSigns signs)
    {
        var seconds = signs.Beast ? 2.2f : 1.4f;
        if (signs.Wheel)
        {
            SoundManager.PlaySE(SE.Reward);
            _ = goldenwheel.Fade(1, 0.4f);
        }
        _ = wheel.Spin(new(0, 0, -405), seconds, Ease.OutCubic);
        await Seconds(0.2f);
        await RunBeast(beasts[Stage.Random.Next(beasts.Length)], signs.Beast, seconds - 0.2f);
    }

    /// <summary>As a shadow over the screens, or in all its colours over the whole stage.</summary>
    async Task RunBeast(Image beast, bool leavesScreen, float seconds)
    {
        var node = beast.Node;
        var way = MathF.Sign(node.Scale.X);
        node.MoveToFront();
        if (!leavesScreen)
        {
            beast.Tint = Colours.Lacquer with { A = 0.75f };
            node.Scale = new(way * 1.7f, 1.7f, 1);
            await node.MoveX(way * 560, seconds, Ease.InOutSine);
            return;
        }
        SoundManager.PlaySE(SE.GreatDecision);
        _ = node.Tween(1, 4.6f, seconds * 0.6f, size => node.Scale = new(way * size, size, 1), Ease.OutBack);
        await node.Move(new(0, 170), seconds * 0.5f, Ease.InOutSine);
        _ = node.Shake(10, 0.3f);
        await node.MoveX(way * 900, seconds * 0.5f, Ease.InBack);
    }
}
