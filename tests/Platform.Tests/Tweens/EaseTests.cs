using System.Reflection;

namespace Morvesk.Platform.Tests;

public sealed class EaseTests
{
    public static TheoryData<string> All =>
        [.. typeof(Ease).GetFields(BindingFlags.Public | BindingFlags.Static).Select(ease => ease.Name)];

    [Theory]
    [MemberData(nameof(All))]
    public void Every_ease_begins_and_ends_exactly(string name)
    {
        var ease = GetEase(name);
        Assert.Equal((0, 1), (ease.At(0), ease.At(1)));
        // No leap at the end, but for the one that is nothing else.
        if (name != nameof(Ease.Step))
            Assert.Equal(1, ease.At(0.99999f), 0.01);
    }

    [Theory]
    [InlineData("Linear", 0.25, 0.25)]
    [InlineData("InQuad", 0.5, 0.25)]
    [InlineData("OutQuad", 0.5, 0.75)]
    [InlineData("OutCubic", 0.5, 0.875)]
    [InlineData("InOutCubic", 0.25, 0.0625)]
    [InlineData("InSine", 0.5, 0.2929)]
    [InlineData("OutCirc", 0.5, 0.8660)]
    [InlineData("OutExpo", 0.1, 0.5)]
    [InlineData("OutBack", 0.5, 1.0877)]
    [InlineData("OutBounce", 0.3636, 1)]
    [InlineData("OutBounce", 0.5455, 0.75)]
    [InlineData("OutElastic", 0.15, 1.3536)]
    [InlineData("Flash", 0.3333, 1)]
    [InlineData("Flash", 0.6667, 0)]
    [InlineData("Flash", 0.9, 0.7)]
    public void Eases_have_their_usual_shape(string name, double progress, double value) =>
        Assert.Equal(value, GetEase(name).At((float)progress), 0.001);

    static Ease GetEase(string name) => (Ease)typeof(Ease).GetField(name)!.GetValue(null)!;
}
