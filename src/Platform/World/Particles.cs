using System.Numerics;

namespace Morvesk.Platform;

/// <summary>
/// Small pictures that fly off, fade and end by themselves. On an <see cref="Upright"/> node, or below one, they face the player;
/// anywhere else in a world they lie in the plane of their node.
/// </summary>
public sealed class Particles : Visual
{
    Particle[] flying = [];
    int count;
    double end;
    double? stoppedAt;
    double late;

    public Particles(Node node, Recipe recipe) : base(node) => (Recipe, TakesInput) = (recipe, false);

    public Recipe Recipe { get; }

    /// <summary>Whether no particle is left.</summary>
    public bool IsOver => Now >= end;

    /// <summary>Whether they are frozen in the air.</summary>
    public bool IsPaused
    {
        get => stoppedAt is not null;
        set
        {
            if (value == IsPaused)
                return;
            if (value)
                stoppedAt = Now;
            else
                (late, stoppedAt) = (Stage.Clock.Now - stoppedAt!.Value, null);
        }
    }

    /// <summary>Starts a burst. Several can fly at the same time.</summary>
    /// <param name="at">Relative to the node's pivot.</param>
    public void Burst(Vector2 at = default)
    {
        if (IsOver)
            count = 0;
        if (flying.Length < count + Recipe.Count)
            Array.Resize(ref flying, count + Recipe.Count);
        for (var i = 0; i < Recipe.Count; i++)
        {
            var particle = Make(at, Now + Recipe.Duration * i / Recipe.Count);
            flying[count++] = particle;
            end = Math.Max(end, particle.Birth + particle.Life);
        }
    }

    /// <summary>Removes all that fly.</summary>
    public void Clear() => (count, end) = (0, 0);

    protected internal override void Draw(DrawList list)
    {
        if (IsOver || Recipe.Sprite is { Picture.IsGone: true })
            return;
        var (own, left) = (list.Transform, 0);
        for (var i = 0; i < count; i++)
        {
            ref var particle = ref flying[i];
            var age = (float)(Now - particle.Birth);
            if (age >= particle.Life)
                continue;
            if (age >= 0)
                Draw(list, own, ref particle, age);
            flying[left++] = particle;
        }
        count = left;
    }

    protected override void OnCopied() => (flying, count, end) = ([], 0, 0);

    double Now => stoppedAt ?? Stage.Clock.Now - late;

    Particle Make(Vector2 at, double birth)
    {
        var (heading, speed) = (float.DegreesToRadians(Some(Recipe.Direction)), Some(Recipe.Speed));
        return new()
        {
            Birth = birth,
            Life = Some(Recipe.Life),
            Start = new(at + Recipe.Area * new Vector2(Some((-0.5f, 0.5f)), Some((-0.5f, 0.5f))), 0),
            Speed = new Vector2(MathF.Cos(heading), MathF.Sin(heading)) * speed,
            Angle = Some(Recipe.Angle),
            Spin = Some(Recipe.Spin),
            Scale = Some(Recipe.Scale),
        };
    }

    float Some((float From, float To) range) => Stage.Random.Between(range.From, range.To);

    void Draw(DrawList list, Matrix4x4 own, ref Particle particle, float age)
    {
        var (share, sprite) = (age / particle.Life, Recipe.Sprite);
        var width = Mix(Recipe.Sizes, share, float.Lerp) * particle.Scale;
        var size = sprite is null ? new Vector2(width) : new(width, width * sprite.Size.Y / sprite.Size.X);

        // Drag reduces the initial speed, but not what the pull adds.
        var slowed = MathF.Exp(-Recipe.Drag * age);
        var way = particle.Speed * (Recipe.Drag > 0 ? (1 - slowed) / Recipe.Drag : age) + Recipe.Pull * (age * age / 2);
        var speed = particle.Speed * slowed + Recipe.Pull * age;
        var angle = Recipe.IsAimed ? MathF.Atan2(speed.Y, speed.X) : float.DegreesToRadians(particle.Angle + particle.Spin * age);
        var place = Matrix4x4.CreateRotationZ(angle);
        place.Translation = StartOf(ref particle) + new Vector3(way, 0);
        list.Transform = place * own;
        list.Quad(sprite?.Picture, Rect.Around(size), sprite?.Source ?? default, Mix(Recipe.Colors, share, Color.Mix) * Tint, Recipe.IsAdditive ? Blend.Additive : Blend.Normal);
    }

    /// <summary>The particles of a trail stay where they left their node, even though its coordinates move on.</summary>
    Vector3 StartOf(ref Particle particle)
    {
        if (!Recipe.IsTrail)
            return particle.Start;
        if (!particle.IsOut)
            (particle.IsOut, particle.Start) = (true, Vector3.Transform(particle.Start, Node.World));
        return Matrix4x4.Invert(Node.World, out var inverse) ? Vector3.Transform(particle.Start, inverse) : default;
    }

    static T Mix<T>(T[] steps, float share, Func<T, T, float, T> mix)
    {
        var place = share * (steps.Length - 1);
        var step = (int)place;
        return step + 1 < steps.Length ? mix(steps[step], steps[step + 1], place - step) : steps[^1];
    }

    struct Particle
    {
        public double Birth;
        public float Life;
        public Vector3 Start;
        public bool IsOut;
        public Vector2 Speed;
        public float Angle, Spin, Scale;
    }
}
