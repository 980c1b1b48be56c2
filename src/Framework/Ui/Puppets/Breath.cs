using System.Numerics;

namespace Morvesk;

/// <summary>Lets a puppet breathe while it stands. Cloth and feathers follow late, as they hang on threads.</summary>
public sealed class Breath(Puppet puppet) : Component(puppet.Node)
{
    /// <summary>Seconds per breath.</summary>
    public const float Period = 3.6f;

    /// <summary>How fast the stance changes, as a fraction of the remaining distance per second: quickly at first, then more and more slowly.</summary>
    const float BlendSpeed = 13;

    /// <summary>How far each joint turns, in degrees, and how much of a breath it lags.</summary>
    static readonly Dictionary<string, (float Degrees, float Delay)> Joints = new()
    {
        ["Torso"] = (1.5f, 0), ["Head"] = (-2.2f, 0.08f), ["NearArm"] = (2, 0.1f), ["NearForearm"] = (-2.4f, 0.1f), ["FarArm"] = (-3, 0.06f),
        ["Weapon"] = (1.2f, 0.12f), ["Cloak"] = (4, 0.22f), ["Sash"] = (8, 0.3f), ["Flags"] = (3, 0.26f), ["Skirt"] = (1, 0.2f),
        ["HorseNeck"] = (2, 0.15f), ["HorseTail"] = (6, 0.35f),
    };

    float[] baseAngles = [];

    /// <summary>The stance in which it breathes. It moves gradually into a new one.</summary>
    public string Stance { get; set; } = "Idle";

    /// <summary>How far a breath turns a joint, in degrees anticlockwise.</summary>
    /// <param name="breath">The time in breaths. Each breath begins at a whole number.</param>
    public static float GetAngle(string joint, float breath) =>
        Joints.TryGetValue(joint, out var motion) ? motion.Degrees * MathF.Sin((breath - motion.Delay) * MathF.Tau) : 0;

    protected override void OnUpdate()
    {
        if (puppet.Sheet?.Stances.GetValueOrDefault(Stance) is not { } pose)
            return;
        if (baseAngles.Length != pose.Angles.Length)
            baseAngles = [.. pose.Angles];
        var breath = (float)(Stage.Clock.Now / Period % 1); // after days, a float would have no room for parts of a breath
        for (var i = 0; i < baseAngles.Length; i++)
        {
            var joint = Joints.GetValueOrDefault(puppet.Sheet.Parts[i].Joint);
            baseAngles[i] = float.Lerp(baseAngles[i], pose.Angles[i], GetBlendFraction(BlendSpeed * (1 - 2 * joint.Delay)));
            puppet.Angles[i] = baseAngles[i] + GetAngle(puppet.Sheet.Parts[i].Joint, breath);
        }
        puppet.Shift = Vector2.Lerp(puppet.Shift, pose.Shift, GetBlendFraction(BlendSpeed));
    }

    float GetBlendFraction(float speed) => 1 - MathF.Exp(-speed * Stage.Clock.Delta);
}
