using System.Numerics;

namespace Morvesk;

/// <summary>Lets a puppet breathe while it stands. Cloth and feathers follow late, as they hang on threads.</summary>
public sealed class Breath(Puppet puppet) : Component(puppet.Node)
{
    /// <summary>Seconds per breath.</summary>
    public const float Pace = 3.6f;

    /// <summary>How fast the stance changes, as a share of the remaining way per second: quickly at first, then more and more slowly.</summary>
    const float Quickness = 13;

    /// <summary>How far each joint turns, in degrees, and how much of a breath it lags.</summary>
    static readonly Dictionary<string, (float Degrees, float Delay)> Joints = new()
    {
        ["Torso"] = (1.5f, 0), ["Head"] = (-2.2f, 0.08f), ["NearArm"] = (2, 0.1f), ["NearForearm"] = (-2.4f, 0.1f), ["FarArm"] = (-3, 0.06f),
        ["Weapon"] = (1.2f, 0.12f), ["Cloak"] = (4, 0.22f), ["Sash"] = (8, 0.3f), ["Flags"] = (3, 0.26f), ["Skirt"] = (1, 0.2f),
        ["HorseNeck"] = (2, 0.15f), ["HorseTail"] = (6, 0.35f),
    };

    float[] calm = [];

    /// <summary>The stance in which it breathes. It moves gradually into a new one.</summary>
    public string Stance { get; set; } = "Idle";

    /// <summary>How far a breath turns a joint, in degrees anticlockwise.</summary>
    /// <param name="breath">The time in breaths. Each breath begins at a whole number.</param>
    public static float Turn(string joint, float breath) =>
        Joints.TryGetValue(joint, out var way) ? way.Degrees * MathF.Sin((breath - way.Delay) * MathF.Tau) : 0;

    protected override void OnUpdate()
    {
        if (puppet.Sheet?.Stances.GetValueOrDefault(Stance) is not { } pose)
            return;
        if (calm.Length != pose.Angles.Length)
            calm = [.. pose.Angles];
        var breath = (float)(Stage.Clock.Now / Pace % 1); // after days, a float would have no room for parts of a breath
        for (var i = 0; i < calm.Length; i++)
        {
            var joint = Joints.GetValueOrDefault(puppet.Sheet.Parts[i].Joint);
            calm[i] = float.Lerp(calm[i], pose.Angles[i], Share(Quickness * (1 - 2 * joint.Delay)));
            puppet.Angles[i] = calm[i] + Turn(puppet.Sheet.Parts[i].Joint, breath);
        }
        puppet.Shift = Vector2.Lerp(puppet.Shift, pose.Shift, Share(Quickness));
    }

    float Share(float quickness) => 1 - MathF.Exp(-quickness * Stage.Clock.Delta);
}
