using System.Numerics;

namespace Morvesk.Platform.Tests;

/// <summary>What may be kept of a picture: all that lies below the first thing that looks different. Six indices draw one rectangle.</summary>
public sealed class FrameComparerTests : IDisposable
{
    readonly TestStage test = new();
    readonly FrameComparer comparer = new();
    readonly Picture picture = Picture.Paint(4, 4, static _ => { });
    readonly Image[] images;

    public FrameComparerTests() =>
        images = [.. Enumerable.Range(0, 4).Select(i => new Image(new Node($"{i}", test.Root) { Size = new(10) }) { Sprite = i == 1 ? new(picture) : null })];

    public void Dispose()
    {
        test.Dispose();
        picture.Dispose();
    }

    [Fact]
    public void Everything_up_to_the_first_change_is_kept()
    {
        Assert.Equal(0, CountUnchanged());
        Assert.Equal(4, CountUnchanged());
        Assert.Equal(3, CountUnchanged(() => images[3].Tint = Color.Black));
        Assert.Equal(2, CountUnchanged(() => images[2].Node.Position = new(1, 0)));
        Assert.Equal(1, CountUnchanged(picture.MarkChanged));
        Assert.Equal(4, CountUnchanged());
        Assert.Equal(2, CountUnchanged(() => images[2].Node.Active = false));
        Assert.Equal(2, CountUnchanged(() => images[2].Node.Active = true));
        Assert.Equal(0, CountUnchanged(() => test.Send(Input.Resize(new(900, 1200)))));
    }

    [Fact]
    public void Nothing_is_kept_from_the_first_mask_on()
    {
        _ = new Mask(images[1].Node);
        CountUnchanged();
        Assert.Equal(1, CountUnchanged());
    }

    [Fact]
    public void Only_what_can_lag_is_kept_after_a_small_move()
    {
        images[0].Node.Active = false;
        var figure = new Figure(new("Figure", test.Root) { Index = 0, Size = new(10) });
        CountUnchanged();
        Assert.Equal(4, CountUnchanged(() => figure.Node.Position += new Vector2(1, 0), tolerance: 2));
        Assert.Equal(0, CountUnchanged(() => figure.Node.Position += new Vector2(1, 0)));
        Assert.Equal(0, CountUnchanged(() => figure.Node.Position += new Vector2(3, 0), tolerance: 2));
        Assert.Equal(0, CountUnchanged(() => figure.Tint = Color.Black, tolerance: 2));
        Assert.Equal(1, CountUnchanged(() => images[1].Node.Position += new Vector2(1, 0), tolerance: 2));
    }

    int CountUnchanged(Action? change = null, float tolerance = 0)
    {
        change?.Invoke();
        test.RunFrames();
        var count = comparer.CountLeadingUnchangedIndices(test.Stage.DrawList, tolerance) / 6;
        comparer.Keep(test.Stage.DrawList);
        return count;
    }

    sealed class Figure(Node node) : Visual(node)
    {
        protected override bool CanLag => true;

        protected override void Draw(DrawList list) => list.AddQuad(null, Node.Rect, default, Tint);
    }
}
