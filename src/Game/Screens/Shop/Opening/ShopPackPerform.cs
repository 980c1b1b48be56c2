using System.Numerics;

namespace Morvesk;

/// <summary>
/// The stage before the packs: a lamp lights up, the player sends the orb into the wheel, the wheel turns, and one of four beasts runs across the
/// screens. Gold is a hint at the best card, and so is a beast in full colour.
/// </summary>
sealed class ShopPackPerform : GameComponent
{
    const float WheelSize = 620;

    static readonly Vector2 Stand = new(0, -262);

    static readonly Color Warm = Color.Hex(0xFFB468), Golden = Color.Hex(0xFFF0B0);

    readonly Image dark;
    readonly Image lamp;
    readonly Node rays;
    readonly Rotate_Z turning;
    readonly Node wheel;
    readonly Image goldenWheel;
    readonly Node valance;
    readonly StageBeast[] beasts;
    readonly Group guideGroup;
    readonly Tween pointing;
    readonly HougyokuDrag orb;

    public ShopPackPerform(Node node) : base(node)
    {
        node.Place(WindowArea.LargestCanvas.X, WindowArea.LargestCanvas.Y, "Ground").Picture("ground-packs", WindowArea.LargestCanvas.X, WindowArea.LargestCanvas.Y);
        lamp = node.Picture("glow-lamp", 1100, 1100).At(Hub.X, Hub.Y);
        lamp.SetAlpha(0);
        rays = node.Picture("rays", 1300, 1300).At(Hub.X, Hub.Y).Node;
        turning = new(rays) { RotateSpeed = 2 };
        rays.Get<Image>()!.SetAlpha(0);
        wheel = node.Picture("pack-wheel", WheelSize, WheelSize).At(Hub.X, Hub.Y).Node;
        goldenWheel = wheel.Picture("pack-wheel-golden", WheelSize, WheelSize);
        goldenWheel.SetAlpha(0);
        beasts = StageBeast.On(node);
        node.Picture("pack-stand", 208, 128).At(Stand.X, Stand.Y - 86);
        dark = new Image(new Node("Dark", node) { Size = WindowArea.LargestCanvas }) { Tint = Colours.Lacquer, TakesInput = false };
        valance = node.Picture("valance", 852, 170).At(Anchor.Top, 0, 190).Node;
        orb = new(node, Stand, Hub);

        var guide = new Node("Guide", node) { Position = new(0, -440) };
        guideGroup = new(guide) { Opacity = 0, BlocksInput = false };
        guide.Label("Drag it up into the wheel", 28);
        var hand = guide.Picture("pack-hand", 99, 135);
        // The hand keeps moving from the orb to the wheel.
        pointing = hand.Tween(0, 1, 1.5f, share =>
        {
            hand.Node.Position = new(8, 116 + 250 * share);
            hand.SetAlpha(Math.Min(1, 5 * Math.Min(share, 1 - share)));
        }, Ease.InOutSine).Repeat();
    }

    /// <summary>The hub of the wheel, measured from the middle of the canvas.</summary>
    public static Vector2 Hub { get; } = new(0, 170);

    /// <summary>Completes when the packs can be dealt.</summary>
    public async Task Play(PackSigns signs)
    {
        _ = valance.MoveY(50, 0.5f, Ease.OutCubic);
        await LightLamp(signs.Lamp);
        _ = guideGroup.Fade(1, 0.5f);
        await orb.PlayAppearAnimation();
        await For(orb.Sent);
        _ = guideGroup.Fade(0, 0.2f);
        await For(orb.Arrived);
        await TurnWheel(signs);
    }

    /// <summary>Darkens the stage behind the cards, and stops its animations to save time.</summary>
    public void MakeRoom()
    {
        turning.Enabled = false;
        pointing.Kill();
        foreach (var beast in beasts)
            beast.StepBack();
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
        if (signs.Wheel)
        {
            SoundManager.PlaySE(SE.Reward);
            _ = goldenWheel.Fade(1, 0.4f);
        }
        // The wheel keeps turning while the packs are dealt.
        _ = wheel.Spin(new(0, 0, -405), signs.Beast ? 2.6f : 1.8f, Ease.OutCubic);
        var beast = beasts[Stage.Random.Next(beasts.Length)];
        if (signs.Beast)
        {
            SoundManager.PlaySE(SE.GreatDecision);
            await beast.SweepOver(Hub);
        }
        else
            await beast.RunAsShadow();
    }
}
