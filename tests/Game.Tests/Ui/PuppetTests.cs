using System.Numerics;

namespace Morvesk.Tests;

public sealed class PuppetTests : IDisposable
{
    readonly TestStage test = GameStage.Start();

    public void Dispose() => test.Dispose();

    /// <summary>An arm of 10 hangs from the shoulder at height 20 and holds a staff of 30 by its lower end.</summary>
    [Theory]
    [InlineData(0, 0, "-1 10 1 40")]
    [InlineData(90, 0, "0 19 11 50")]
    [InlineData(90, -90, "0 19 40 21")]
    public void A_weapon_keeps_its_angle_while_the_arm_turns(float arm, float weapon, string expected)
    {
        PuppetPart[] parts =
        [
            new("NearArm", -1, new(0, 20), KeepsAngle: false, Layer: 1, new(0, 0, 2, 10), new(-1, -10, 2, 10)),
            new("Weapon", 0, new(0, -10), KeepsAngle: true, Layer: 0, new(2, 0, 2, 30), new(-1, 0, 2, 30)),
        ];
        test.Stage.Assets.Source = new SheetSource(new(
            Picture.Paint(4, 30, static _ => { }), parts, new Dictionary<string, PuppetPose> { ["Idle"] = new([arm, weapon], Vector2.Zero) }));
        var puppet = new Puppet(new("Puppet", test.Root));
        Assert.True(test.Run(() => puppet.Load("card-cutin@v1", "1_puppet")));
        var bounds = puppet.GetBounds();
        Assert.Equal(expected, $"{bounds.Left:0} {bounds.Bottom:0} {bounds.Right:0} {bounds.Top:0}");
    }

    sealed class SheetSource(PuppetSheet sheet) : IAssetSource
    {
        public object? Load(string bundle, string name, Type type) => sheet;
    }
}
