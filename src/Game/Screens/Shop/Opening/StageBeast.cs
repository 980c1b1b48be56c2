using System.Numerics;

namespace Morvesk;

/// <summary>One of the four beasts: a jointed figure that waits on its screen until the wheel turns, always moving slightly.</summary>
sealed class StageBeast : GameComponent
{
    /// <summary>Its scale when it shows itself and when it leaves, relative to its size on the screen.</summary>
    const float CloseUpScale = 4.2f, ExitScale = 5;

    static readonly Color LampLight = Color.Hex(0xFFE6B0);

    static readonly Gait TigerGait = new(StrideTime: 0.44f, Height: 11, TiltAngle: 6,
        new("NearArm", Rest: 16, Run: 34), new("NearForearm", Rest: -6, Run: 22, Delay: 0.2f), new("FarArm", Rest: -16, Run: 34, Delay: 0.1f), new("FarForearm", Run: 22, Delay: 0.3f),
        new("NearThigh", Rest: -12, Run: 32, Delay: 0.5f), new("NearShin", Rest: 6, Run: 20, Delay: 0.7f), new("FarThigh", Rest: 14, Run: 32, Delay: 0.6f), new("FarShin", Run: 20, Delay: 0.8f),
        new("Head", Idle: 2.5f, Run: 7, Delay: 0.3f), new("Jaw", Rest: 3, Idle: 4, Run: 9), new("Tail", Idle: 5, Run: 8, SegmentDelay: 0.11f));

    static readonly Gait DragonGait = new(StrideTime: 0.62f, Height: 5, TiltAngle: 4,
        new("Coil", Idle: 2, Run: 8, SegmentDelay: 0.1f), new("Head", Idle: 3, Run: 9, Delay: 0.4f), new("Jaw", Rest: -4, Idle: 4, Run: 8),
        new("NearArm", Idle: 4, Run: 26), new("FarArm", Idle: 4, Run: 26, Delay: 0.4f), new("NearThigh", Idle: 4, Run: 26, Delay: 0.6f), new("FarThigh", Idle: 4, Run: 26, Delay: 0.1f));

    static readonly Gait BirdGait = new(StrideTime: 0.5f, Height: 8, TiltAngle: 5,
        new("NearWing", Idle: 4, Run: 24), new("FarWing", Idle: -4, Run: -24), new("Plume", Idle: 4, Run: 10, Delay: 0.2f, SegmentDelay: 0.09f), new("Head", Idle: 3, Run: 8, Delay: 0.5f),
        new("NearThigh", Rest: -6, Run: 14), new("FarThigh", Rest: 4, Run: 14, Delay: 0.3f));

    static readonly Gait TortoiseGait = new(StrideTime: 0.5f, Height: 5, TiltAngle: 4,
        new("NearArm", Run: 24), new("FarArm", Run: 24, Delay: 0.5f), new("NearThigh", Run: 24, Delay: 0.5f), new("FarThigh", Run: 24),
        new("Head", Idle: 4, Run: 9, Delay: 0.2f), new("Jaw", Idle: 3, Run: 6), new("Coil", Idle: 1.6f, Run: 4, SegmentDelay: 0.13f), new("SnakeHead", Idle: 5, Run: 9), new("Tail", Idle: 5, Run: 12));

    static readonly (string Name, Vector2 Position, float Size, Gait Gait)[] Definitions =
    [
        ("dragon", new(-240, 410), 0.27f, DragonGait), ("bird", new(244, 408), 0.27f, BirdGait),
        ("tiger", new(-238, -64), 0.31f, TigerGait), ("tortoise", new(238, -64), 0.31f, TortoiseGait),
    ];

    readonly Puppet puppet;
    readonly Gait gait;
    readonly int direction;
    float phase, runAmount;

    StageBeast(Node stage, string name, Vector2 position, float size, Gait gait) : base(new(name, stage) { Position = position })
    {
        this.gait = gait;
        // All beasts face the middle.
        direction = -MathF.Sign(position.X);
        Node.Scale = new(direction, 1, 1);
        puppet = new(new("Puppet", Node) { Scale = new(size) }) { HasShadow = true, TakesInput = false };
        _ = Run(() => puppet.Load("", $"beast-{name}"));
    }

    public static StageBeast[] CreateAll(Node stage) =>
        Array.ConvertAll(Definitions, beast => new StageBeast(stage, beast.Name, beast.Position, beast.Size, beast.Gait));

    /// <summary>Runs across the screens as a shadow.</summary>
    public async Task RunAsShadow()
    {
        puppet.Tint = Colours.Lacquer;
        puppet.HasShadow = false;
        Node.MoveToFront();
        await Leap(Node.Position + new Vector2(direction * 900, 0), (1.4f, 1.9f), 0.75f, Ease.InSine);
    }

    /// <summary>Leaves its screen and sweeps across the whole stage in full colour.</summary>
    /// <param name="middle">Where it pauses to be seen.</param>
    public async Task SweepOver(Vector2 middle)
    {
        Node.MoveToFront();
        await Leap(middle, (1, CloseUpScale), 0.95f, Ease.OutCubic);
        _ = Node.Shake(10, 0.2f);
        _ = this.Tween(0.7f, 0, 0.35f, light => puppet.AddedLight = LampLight with { A = light });
        await Seconds(0.3f);
        await Leap(middle + new Vector2(direction * 900, 60), (CloseUpScale, ExitScale), 0.45f, Ease.InCubic);
    }

    /// <summary>Hides the beast: drawing so many parts would slow down the cards in front.</summary>
    public void FadeOut() => Run(async () =>
    {
        await new Group(Node).Fade(0, 0.4f);
        Node.Hide();
    });

    protected override void OnUpdate()
    {
        const float breath = 3.2f;
        phase += Stage.Clock.Delta / float.Lerp(breath, gait.StrideTime, runAmount);
        if (puppet.Sheet is not { } sheet)
            return;
        foreach (var limb in gait.Limbs)
        {
            var segment = 0;
            for (var i = 0; i < sheet.Parts.Length; i++)
                if (sheet.Parts[i].Joint == limb.Joint)
                    puppet.Angles[i] = limb.Rest
                        + float.Lerp(limb.Idle, limb.Run, runAmount) * MathF.Sin((phase - limb.Delay - limb.SegmentDelay * segment++) * MathF.Tau);
        }
    }

    /// <summary>Moves in bounds, bowing and rearing like a puppet on its rods.</summary>
    Tween Leap(Vector2 to, (float From, float To) scaleRange, float seconds, Ease ease)
    {
        var from = Node.Position;
        runAmount = 1;
        return this.Tween(0, 1, seconds, fraction =>
        {
            var scale = float.Lerp(scaleRange.From, scaleRange.To, fraction);
            Node.Position = Vector2.Lerp(from, to, fraction) + new Vector2(0, gait.Height * scale * MathF.Abs(MathF.Sin(phase * MathF.PI)));
            Node.Angle = direction * gait.TiltAngle * MathF.Cos(phase * MathF.Tau);
            Node.Scale = new(direction * scale, scale, 1);
        }, ease);
    }

    /// <summary>The movements of a beast.</summary>
    /// <param name="StrideTime">Seconds per stride.</param>
    /// <param name="TiltAngle">Degrees to each side.</param>
    sealed record Gait(float StrideTime, float Height, float TiltAngle, params Limb[] Limbs);

    /// <summary>The rotation of a joint in degrees, while the beast waits and while it runs.</summary>
    /// <param name="Delay">The delay in strides.</param>
    /// <param name="SegmentDelay">The delay of each segment of a long body after the one before.</param>
    sealed record Limb(string Joint, float Rest = 0, float Idle = 0, float Run = 0, float Delay = 0, float SegmentDelay = 0);
}
