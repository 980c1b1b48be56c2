using System.Numerics;

namespace Morvesk.Platform;

/// <summary>
/// Small pictures that fly off, fade and end by themselves. On an <see cref="Billboard"/> node, or below one, they face the player;
/// anywhere else in a world they lie in the plane of their node.
/// </summary>
public sealed class Particles : Visual
{
    Particle[] flying = [];
    int count;
    double end;
    double? pausedAt;
    double pausedSeconds;

    public Particles(Node node, ParticleSettings settings) : base(node) => (Settings, TakesInput) = (settings, false);

    public ParticleSettings Settings { get; }

    /// <summary>Whether no particle is left.</summary>
    public bool IsOver => Now >= end;

    /// <summary>Whether they are frozen in the air.</summary>
    public bool IsPaused
    {
        get => pausedAt is not null;
        set
        {
            if (value == IsPaused)
                return;
            if (value)
                pausedAt = Now;
            else
                (pausedSeconds, pausedAt) = (Stage.Clock.Now - pausedAt!.Value, null);
        }
    }

    /// <summary>Starts a burst. Several can fly at the same time.</summary>
    /// <param name="at">Relative to the node's pivot.</param>
    public void Emit(Vector2 at = default)
    {
        if (IsOver)
            count = 0;
        if (flying.Length < count + Settings.Count)
            Array.Resize(ref flying, count + Settings.Count);
        for (var i = 0; i < Settings.Count; i++)
        {
            var particle = Make(at, Now + Settings.Duration * i / Settings.Count);
            flying[count++] = particle;
            end = Math.Max(end, particle.Birth + particle.Life);
        }
    }

    /// <summary>Removes all that fly.</summary>
    public void Clear() => (count, end) = (0, 0);

    protected internal override void Draw(DrawList list)
    {
        if (IsOver || Settings.Sprite is { Picture.IsGone: true })
            return;
        var (nodeTransform, kept) = (list.Transform, 0);
        for (var i = 0; i < count; i++)
        {
            ref var particle = ref flying[i];
            var age = (float)(Now - particle.Birth);
            if (age >= particle.Life)
                continue;
            if (age >= 0)
                Draw(list, nodeTransform, ref particle, age);
            flying[kept++] = particle;
        }
        count = kept;
    }

    protected override void OnCopied() => (flying, count, end) = ([], 0, 0);

    double Now => pausedAt ?? Stage.Clock.Now - pausedSeconds;

    Particle Make(Vector2 at, double birth)
    {
        var (heading, speed) = (float.DegreesToRadians(PickRandom(Settings.Direction)), PickRandom(Settings.Speed));
        return new()
        {
            Birth = birth,
            Life = PickRandom(Settings.Life),
            Start = new(at + Settings.Area * new Vector2(PickRandom((-0.5f, 0.5f)), PickRandom((-0.5f, 0.5f))), 0),
            Velocity = new Vector2(MathF.Cos(heading), MathF.Sin(heading)) * speed,
            Angle = PickRandom(Settings.Angle),
            Spin = PickRandom(Settings.Spin),
            Scale = PickRandom(Settings.Scale),
        };
    }

    float PickRandom((float From, float To) range) => Stage.Random.Between(range.From, range.To);

    void Draw(DrawList list, Matrix4x4 nodeTransform, ref Particle particle, float age)
    {
        var (fraction, sprite) = (age / particle.Life, Settings.Sprite);
        var width = Mix(Settings.Sizes, fraction, float.Lerp) * particle.Scale;
        var size = sprite is null ? new Vector2(width) : new(width, width * sprite.Size.Y / sprite.Size.X);

        // Drag reduces the initial speed, but not what the acceleration adds.
        var decay = MathF.Exp(-Settings.Drag * age);
        var offset = particle.Velocity * (Settings.Drag > 0 ? (1 - decay) / Settings.Drag : age) + Settings.Acceleration * (age * age / 2);
        var velocity = particle.Velocity * decay + Settings.Acceleration * age;
        var angle = Settings.AlignsToVelocity ? MathF.Atan2(velocity.Y, velocity.X) : float.DegreesToRadians(particle.Angle + particle.Spin * age);
        var transform = Matrix4x4.CreateRotationZ(angle);
        transform.Translation = GetStart(ref particle) + new Vector3(offset, 0);
        list.Transform = transform * nodeTransform;
        list.AddQuad(sprite?.Picture, Rect.Centered(size), sprite?.Source ?? default, Mix(Settings.Colors, fraction, Color.Lerp) * Tint, Settings.IsAdditive ? Blend.Additive : Blend.Normal);
    }

    /// <summary>The particles of a trail stay where they left their node, even though its coordinates move on.</summary>
    Vector3 GetStart(ref Particle particle)
    {
        if (!Settings.IsTrail)
            return particle.Start;
        if (!particle.IsInWorld)
            (particle.IsInWorld, particle.Start) = (true, Vector3.Transform(particle.Start, Node.WorldTransform));
        return Matrix4x4.Invert(Node.WorldTransform, out var inverse) ? Vector3.Transform(particle.Start, inverse) : default;
    }

    static T Mix<T>(T[] steps, float fraction, Func<T, T, float, T> mix)
    {
        var position = fraction * (steps.Length - 1);
        var step = (int)position;
        return step + 1 < steps.Length ? mix(steps[step], steps[step + 1], position - step) : steps[^1];
    }

    struct Particle
    {
        public double Birth;
        public float Life;
        public Vector3 Start;
        public bool IsInWorld;
        public Vector2 Velocity;
        public float Angle, Spin, Scale;
    }
}
