namespace Morvesk;

/// <summary>Lets a puppet breathe while it stands. Cloth and feathers follow late, as they hang on threads.</summary>
public sealed class Breath(Puppet puppet) : Component(puppet.Node)
{
    const float Pace = 3.6f;

    /// <summary>How far each joint turns, in degrees, and how much of a breath it comes late.</summary>
    static readonly Dictionary<string, (float Degrees, float Delay)> Joints = new()
    {
        ["Torso"] = (1.5f, 0), ["Head"] = (-2.2f, 0.08f), ["NearArm"] = (2, 0.1f), ["NearForearm"] = (-2.4f, 0.1f), ["FarArm"] = (-3, 0.06f),
        ["Weapon"] = (1.2f, 0.12f), ["Cloak"] = (4, 0.22f), ["Sash"] = (8, 0.3f), ["Flags"] = (3, 0.26f), ["Skirt"] = (1, 0.2f),
        ["HorseNeck"] = (2, 0.15f), ["HorseTail"] = (6, 0.35f),
    };

    protected override void OnUpdate()
    {
        if (puppet.Sheet is not { } sheet)
            return;
        var calm = sheet.Stances["Idle"].Angles;
        var breath = (float)(Stage.Clock.Now / Pace);
        for (var i = 0; i < calm.Length; i++)
        {
            if (Joints.TryGetValue(sheet.Parts[i].Joint, out var joint))
                puppet.Angles[i] = calm[i] + joint.Degrees * MathF.Sin((breath - joint.Delay) * MathF.Tau);
        }
    }
}
