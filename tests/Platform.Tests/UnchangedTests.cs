using System.Numerics;

namespace Morvesk.Platform.Tests;

/// <summary>What may be kept of a picture: all that lies below the first thing that looks different. Six indices draw one rectangle.</summary>
public sealed class UnchangedTests : IDisposable
{
    readonly TestStage test = new();
    readonly Unchanged unchanged = new();
    readonly Picture picture = Picture.Paint(4, 4, static _ => { });
    readonly Image[] images;

    public UnchangedTests() =>
        images = [.. Enumerable.Range(0, 4).Select(i => new Image(new Node($"{i}", test.Root) { Size = new(10) }) { Sprite = i == 1 ? new(picture) : null })];

    public void Dispose()
    {
        test.Dispose();
        picture.Dispose();
    }

    [Fact]
    public void Everything_up_to_the_first_change_is_kept()
    {
        Assert.Equal(0, Look());
        Assert.Equal(4, Look());
        Assert.Equal(3, Look(() => images[3].Tint = Color.Black));
        Assert.Equal(2, Look(() => images[2].Node.Position = new(1, 0)));
        Assert.Equal(1, Look(picture.Change));
        Assert.Equal(4, Look());
        Assert.Equal(2, Look(() => images[2].Node.Active = false));
        Assert.Equal(2, Look(() => images[2].Node.Active = true));
        Assert.Equal(0, Look(() => test.Do(Input.Resize(new(900, 1200)))));
    }

    [Fact]
    public void Nothing_is_kept_from_the_first_mask_on()
    {
        _ = new Mask(images[1].Node);
        Look();
        Assert.Equal(1, Look());
    }

    [Fact]
    public void Only_what_can_lag_is_kept_after_a_small_move()
    {
        images[0].Node.Active = false;
        var figure = new Figure(new("Figure", test.Root) { Index = 0, Size = new(10) });
        Look();
        Assert.Equal(4, Look(() => figure.Node.Position += new Vector2(1, 0), reach: 2));
        Assert.Equal(0, Look(() => figure.Node.Position += new Vector2(1, 0)));
        Assert.Equal(0, Look(() => figure.Node.Position += new Vector2(3, 0), reach: 2));
        Assert.Equal(0, Look(() => figure.Tint = Color.Black, reach: 2));
        Assert.Equal(1, Look(() => images[1].Node.Position += new Vector2(1, 0), reach: 2));
    }

    int Look(Action? change = null, float reach = 0)
    {
        change?.Invoke();
        test.Frames();
        var count = unchanged.Of(test.Stage.Drawing, reach) / 6;
        unchanged.Keep(test.Stage.Drawing);
        return count;
    }

    sealed class Figure(Node node) : Visual(node)
    {
        protected override bool CanLag => true;

        protected override void Draw(DrawList list) => list.Quad(null, Node.Rect, default, Tint);
    }
}
