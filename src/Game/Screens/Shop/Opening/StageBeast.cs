using System.Numerics;

namespace Morvesk;

/// <summary>One of the four beasts: a cut-out figure with joints, which waits on its screen until the wheel turns.</summary>
sealed class StageBeast : GameComponent
{
    const float Width = 150, Height = 133;

    /// <summary>Large enough for its leap.</summary>
    const string Painted = "@600x533";

    static readonly (string Name, Vector2 Place, Joint[] Joints)[] All =
    [
        ("dragon", new(-256, 400), [new("head", new(34, 22), 14)]),
        ("bird", new(256, 400), [new("far-wing", new(8, 6), 24, IsBehind: true), new("wing", new(-3, 6), -24)]),
        ("tiger", new(-256, -62), [new("tail", new(-43, 7), 18, IsBehind: true)]),
        ("tortoise", new(256, -62), [new("head", new(36, -10), 12, IsBehind: true), new("snake", new(-14, 18), 7)]),
    ];

    readonly List<(Node Joint, float Swing)> limbs = [];
    readonly int way;

    StageBeast(Node stage, string name, Vector2 place, Joint[] parts) : base(new(name, stage) { Position = place })
    {
        // They look into the middle.
        way = -MathF.Sign(place.X);
        Node.Scale = new(way, 1, 1);
        Hang(parts.Where(static part => part.IsBehind));
        Node.Picture($"beast-{name}{Painted}", Width, Height);
        Hang(parts.Where(static part => !part.IsBehind));

        void Hang(IEnumerable<Joint> hanging)
        {
            foreach (var part in hanging)
            {
                var joint = new Node(part.Name, Node) { Position = part.Place };
                // Painted in its place, it hangs as far back as the joint stands out.
                joint.Picture($"beast-{name}-{part.Name}{Painted}", Width, Height).Node.Position = -part.Place;
                limbs.Add((joint, part.Swing));
            }
        }
    }

    public static StageBeast[] On(Node stage) => Array.ConvertAll(All, beast => new StageBeast(stage, beast.Name, beast.Place, beast.Joints));

    /// <summary>It runs over the screens as a shadow.</summary>
    public async Task RunAsShadow()
    {
        foreach (var picture in Node.GetAll<Image>())
            picture.Tint = Colours.Lacquer with { A = 0.85f };
        Node.MoveToFront();
        await Leap(Node.Position + new Vector2(way * 900, 0), (1.4f, 1.9f), 0.75f, Ease.InSine);
    }

    /// <summary>It leaves its screen, and sweeps over the whole stage in all its colours.</summary>
    /// <param name="middle">Where it shows itself.</param>
    public async Task SweepOver(Vector2 middle)
    {
        Node.MoveToFront();
        await Leap(middle, (1, 4.4f), 0.95f, Ease.OutCubic);
        _ = Node.Shake(10, 0.2f);
        await Seconds(0.2f);
        await Leap(middle + new Vector2(way * 900, 60), (4.4f, 5), 0.45f, Ease.InCubic);
    }

    /// <summary>In bounds, bowing and rearing like a figure on its rods.</summary>
    Tween Leap(Vector2 to, (float From, float To) size, float seconds, Ease ease)
    {
        const float bound = 0.32f, height = 9, bow = 7;
        var (from, start) = (Node.Position, Stage.Clock.Now);
        return this.Tween(0, 1, seconds, share =>
        {
            // The limbs go on while it slows down.
            var (beat, grown) = ((float)(Stage.Clock.Now - start) / bound * MathF.PI, float.Lerp(size.From, size.To, share));
            Node.Position = Vector2.Lerp(from, to, share) + new Vector2(0, height * grown * MathF.Abs(MathF.Sin(beat)));
            Node.Angle = way * bow * MathF.Cos(beat);
            Node.Scale = new(way * grown, grown, 1);
            foreach (var (joint, swing) in limbs)
                joint.Angle = swing * MathF.Sin(beat * 2);
        }, ease);
    }

    /// <param name="Place">Where the part hangs, from the middle of the figure.</param>
    /// <param name="Swing">In degrees to each side.</param>
    sealed record Joint(string Name, Vector2 Place, float Swing, bool IsBehind = false);
}
