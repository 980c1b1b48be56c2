using System.Numerics;

namespace Morvesk.Tests;

/// <summary>Every figure is a single stick.</summary>
/// <param name="weapon">What all of them strike with.</param>
sealed class StickFigures(IAssetSource fallback, string weapon = "") : IAssetSource
{
    public bool IsInstant => true;

    public object? Load(string bundle, string name, Type type) => type != typeof(PuppetSheet) ? fallback.Load(bundle, name, type) : new PuppetSheet(
        Picture.Paint(4, 30, static _ => { }), [new("Torso", -1, default, KeepsAngle: false, Layer: 0, new(0, 0, 4, 30), new(-2, 0, 4, 30))],
        new Dictionary<string, PuppetPose> { ["Idle"] = new([0], Vector2.Zero) }) { Weapon = weapon };
}
