using System.Numerics;

namespace Morvesk;

/// <summary>
/// The stage before the packs: a lamp lights up, the player sends the orb into the wheel, the wheel turns, and one of four beasts runs across the
/// screens. Gold is a hint at the best card, and so is a beast in full colour.
/// </summary>
sealed class ShopPackPerform : GameComponent
{
    const float WheelSize = 620;

    static readonly Vector2 OrbStartPosition = new(0, -262);

    static readonly Color WarmLight = Color.Hex(0xFFB468), GoldenLight = Color.Hex(0xFFF0B0);

    readonly Image shadeImage;
    readonly Image lamp;
    readonly Node rays;
    readonly Rotate_Z rayRotation;
    readonly Node wheel;
    readonly Image goldenWheel;
    readonly Node valance;
    readonly StageBeast[] beasts;
    readonly Group guideGroup;
    readonly Tween handMovement;
    readonly HougyokuDrag orb;

    public ShopPackPerform(Node node) : base(node)
    {
        node.Box(WindowArea.MaxCanvasSize.X, WindowArea.MaxCanvasSize.Y, "Ground").Picture("ground-packs", WindowArea.MaxCanvasSize.X, WindowArea.MaxCanvasSize.Y);
        lamp = node.Picture("glow-lamp", 1100, 1100).At(WheelPosition.X, WheelPosition.Y);
        lamp.SetAlpha(0);
        rays = node.Picture("rays", 1300, 1300).At(WheelPosition.X, WheelPosition.Y).Node;
        rayRotation = new(rays) { RotateSpeed = 2 };
        rays.Get<Image>()!.SetAlpha(0);
        wheel = node.Picture("pack-wheel", WheelSize, WheelSize).At(WheelPosition.X, WheelPosition.Y).Node;
        goldenWheel = wheel.Picture("pack-wheel-golden", WheelSize, WheelSize);
        goldenWheel.SetAlpha(0);
        beasts = StageBeast.CreateAll(node);
        node.Picture("pack-stand", 208, 128).At(OrbStartPosition.X, OrbStartPosition.Y - 86);
        shadeImage = new Image(new Node("Dark", node) { Size = WindowArea.MaxCanvasSize }) { Tint = Colours.Lacquer, TakesInput = false };
        valance = node.Picture("valance", 852, 170).At(Anchor.Top, 0, 190).Node;
        orb = new(node, OrbStartPosition, WheelPosition);

        var guide = new Node("Guide", node) { Position = new(0, -440) };
        guideGroup = new(guide) { Opacity = 0, CatchesPointer = false };
        guide.Label("Drag it up into the wheel", 28);
        var hand = guide.Picture("pack-hand", 99, 135);
        // The hand keeps moving from the orb to the wheel.
        handMovement = hand.Tween(0, 1, 1.5f, fraction =>
        {
            hand.Node.Position = new(8, 116 + 250 * fraction);
            hand.SetAlpha(Math.Min(1, 5 * Math.Min(fraction, 1 - fraction)));
        }, Ease.InOutSine).Repeat();
    }

    /// <summary>The hub of the wheel, measured from the middle of the canvas.</summary>
    public static Vector2 WheelPosition { get; } = new(0, 170);

    /// <summary>Completes when the packs can be dealt.</summary>
    public async Task Play(PackSigns signs)
    {
        _ = valance.MoveY(50, 0.5f, Ease.OutCubic);
        await LightLamp(signs.IsLampGolden);
        _ = guideGroup.Fade(1, 0.5f);
        await orb.PlayAppearAnimation();
        await For(orb.Launched);
        _ = guideGroup.Fade(0, 0.2f);
        await For(orb.Arrived);
        await TurnWheel(signs);
    }

    /// <summary>Darkens the stage behind the cards, and stops its animations to save time.</summary>
    public void DimStage()
    {
        rayRotation.Enabled = false;
        handMovement.Kill();
        foreach (var beast in beasts)
            beast.FadeOut();
        shadeImage.Node.MoveToFront();
        valance.MoveToFront();
        _ = shadeImage.Fade(0.62f, 0.4f);
    }

    async Task LightLamp(bool isGolden)
    {
        SoundManager.PlaySE(SE.SwitchOn);
        lamp.Tint = (isGolden ? GoldenLight : WarmLight) with { A = 0 };
        _ = lamp.Fade(isGolden ? 1 : 0.7f, 0.7f);
        if (isGolden)
            _ = rays.Get<Image>()!.Fade(0.8f, 0.7f);
        await shadeImage.Fade(0, 0.7f);
    }

    async Task TurnWheel(PackSigns signs)
    {
        if (signs.IsWheelGolden)
        {
            SoundManager.PlaySE(SE.Reward);
            _ = goldenWheel.Fade(1, 0.4f);
        }
        // The wheel keeps turning while the packs are dealt.
        _ = wheel.Spin(new(0, 0, -405), signs.IsBeastColoured ? 2.6f : 1.8f, Ease.OutCubic);
        var beast = beasts[Stage.Random.Next(beasts.Length)];
        if (signs.IsBeastColoured)
        {
            SoundManager.PlaySE(SE.EpicSign);
            await beast.SweepOver(WheelPosition);
        }
        else
            await beast.RunAsShadow();
    }
}
