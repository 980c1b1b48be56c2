using System.Numerics;
using R3;

namespace Morvesk.Platform.Tests;

public sealed class ScrollViewTests : IDisposable
{
    readonly TestStage test = new();
    readonly ScrollView view;

    public ScrollViewTests()
    {
        view = new(new Node("list", test.Root) { Size = new(300, 400) });
        view.Content.Size = new(300, 1400);
    }

    public void Dispose() => test.Dispose();

    float Y => view.Content.Position.Y;

    [Fact]
    public void Content_follows_the_finger_and_stays_where_it_was_left()
    {
        test.Drag("list", new(50, 200));
        Assert.Equal((180, 0), (MathF.Round(Y / 10) * 10, view.Content.Position.X));
        var lastY = Y;
        test.RunSeconds(1);
        Assert.Equal(lastY, Y, 1f);
        Assert.Equal(1 - Y / 1000, view.FractionFromBottom, 0.001f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_swipe_glides_on_until_it_is_touched(bool hasInertia)
    {
        view.HasInertia = hasInertia;
        test.Flick("list", new(0, 100));
        var lastY = Y;
        test.RunSeconds(0.3);
        Assert.Equal(hasInertia, Y > lastY + 100);

        test.Press("list");
        lastY = Y;
        test.RunSeconds(0.3);
        Assert.Equal(lastY, Y);
    }

    [Fact]
    public void A_finger_that_returns_at_once_stops_it()
    {
        test.Press("list");
        test.Move(new(0, 100), frames: 3);
        test.Stage.Inputs.Add(Input.Release(test.Stage.Pointer.PixelPosition + new Vector2(0, 60)));
        test.Press("list");
        var lastY = Y;
        test.RunSeconds(0.3);
        Assert.Equal(lastY, Y);
    }

    [Fact]
    public void Neither_a_long_frame_nor_a_jump_to_another_place_sends_it_flying()
    {
        view.Content.Size = new(300, 9000);
        test.Press("list");
        test.Move(new(0, 60), frames: 20);
        test.Stage.Inputs.Add(Input.Release(test.Stage.Pointer.PixelPosition + new Vector2(0, 100)));
        test.RunFrame(TimeSpan.FromSeconds(0.5));
        var lastY = Y;
        test.RunSeconds(1);
        Assert.InRange(Y, lastY, lastY + 100);

        test.Press("list");
        test.Move(new(0, 60));
        view.FractionFromBottom = 0.5f;
        test.Release();
        test.RunSeconds(1);
        Assert.Equal(0.5f, view.FractionFromBottom);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void At_its_ends_it_stretches_and_springs_back_or_stops(bool isElastic)
    {
        view.IsElastic = isElastic;
        test.Press("list");
        test.Move(new(0, -300));
        if (isElastic)
            Assert.InRange(Y, -200, -50);
        else
            Assert.Equal(0, Y);
        test.Release();
        test.RunSeconds(1);
        Assert.Equal(0, Y);

        view.Velocity = new(0, 20000);
        test.RunSeconds(2);
        Assert.Equal((1000, 0), (Y, view.FractionFromBottom));
    }

    [Fact]
    public void Catching_it_while_it_comes_back_does_not_make_it_jump()
    {
        test.Press("list");
        test.Move(new(0, -300));
        test.Release();
        test.Press("list");
        test.Move(new(0, -13), frames: 1);
        var caughtY = Y;
        Assert.True(caughtY < -50);
        test.Move(new(0, -2), frames: 1);
        Assert.Equal(caughtY, Y, 3f);
    }

    [Fact]
    public void Changes_are_reported_at_once_then_once_a_frame_and_never_inside_a_setter()
    {
        test.RunFrames();
        var reported = new List<float>();
        view.FractionFromBottom = 0.5f;
        view.Scrolled.Subscribe(shares => reported.Add(shares.Y));
        Assert.Equal([0.5f], reported);

        view.FractionFromBottom = 0.2f;
        view.FractionFromBottom = 0.25f;
        Assert.Equal([0.5f], reported);
        test.RunFrames(3);
        Assert.Equal([0.5f, 0.25f], reported);

        // The content has grown: the same place is another share.
        view.Content.Size = new(300, 2150);
        test.RunFrames();
        Assert.Equal(3, reported.Count);
    }

    [Fact]
    public void Rows_moved_by_a_scroll_handler_are_drawn_in_their_new_place()
    {
        var row = new Node("row", view.Content) { Anchor = Anchor.Top, Size = new(10, 10) };
        _ = new Image(row);
        view.Scrolled.Subscribe(_ => row.Position = new(0, -Y - 200));
        test.TurnWheel("list", -3);
        Assert.Equal(270, Y);
        Assert.Equal(5, test.Stage.DrawList.Vertices[0].Position.Y, 0.01f);
    }

    // A list with one entry is centred by its anchor; it must not be pushed to the top.
    [Theory]
    [InlineData(1, 200)]
    [InlineData(0.5f, 100)]
    [InlineData(0, 0)]
    public void What_fits_stays_where_its_anchor_holds_it(float anchor, float top)
    {
        (view.Content.Anchor, view.Content.Pivot) = (Anchor.At(0, anchor), new(0, anchor));
        view.Content.Size = new(300, 200);
        test.Drag("list", new(0, 100));
        test.RunSeconds(1);
        Assert.Equal(top, view.Content.Bounds.Top);
        Assert.Equal(1, view.FractionFromBottom);

        view.Content.Size = new(300, 800);
        view.FractionFromBottom = 1;
        Assert.Equal(200, view.Content.Bounds.Top);
        view.FractionFromBottom = 0;
        Assert.Equal(-200, view.Content.Bounds.Bottom);
    }

    [Fact]
    public void Horizontally_it_counts_from_start_to_end()
    {
        var strip = new ScrollView(new("strip", test.Root) { Size = new(300, 100), Position = new(0, 300) }, isHorizontal: true);
        strip.Content.Size = new(900, 100);
        Assert.Equal(0, strip.FractionFromLeft);
        test.Drag("strip", new(-400, 0));
        Assert.InRange(strip.FractionFromLeft, 0.55f, 0.7f);
        strip.FractionFromLeft = 1;
        Assert.Equal(150, strip.Content.Bounds.Right);
    }

    [Fact]
    public void A_drag_on_a_button_in_a_row_scrolls_and_does_not_click()
    {
        var clicks = 0;
        var row = new Node("row", view.Content) { Anchor = Anchor.Top, Position = new(0, -200), Size = new(100, 50) };
        _ = new Image(row);
        new Button(row).Clicked += () => clicks++;
        test.Drag("row", new(0, 20));
        Assert.Equal(0, clicks);
        Assert.True(Y > 0);
        test.Tap("row");
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_screen_can_pass_a_drag_on_and_take_it_back()
    {
        var tile = new Node("tile", test.Root) { Size = new(100, 100), Position = new(0, -400) };
        _ = new Image(tile);
        var screen = new TileScreen(tile) { List = view };

        test.Press("tile");
        test.Move(new(0, 60));
        var scrolled = Y;
        Assert.True(scrolled > 30);
        screen.HasTile = true;
        test.Move(new(0, 200));
        test.RunSeconds(1);
        Assert.Equal((scrolled, false), (Y, view.IsDragged));

        // The one that hands on goes away in the middle of it.
        screen.HasTile = false;
        test.Release();
        test.Press("tile");
        test.Move(new(0, 60));
        tile.Destroy();
        test.Release();
        Assert.False(view.IsDragged);
    }

    [Fact]
    public void Scrolling_allocates_nothing()
    {
        for (var i = 0; i < 20; i++)
            _ = new Image(new("row", view.Content) { Anchor = Anchor.Top, Size = new(10, 10) });
        var frames = 0;
        view.Scrolled.Subscribe(_ => frames++);
        test.Flick("list", new(0, 100));
        test.Press("list");
        test.Move(new(0, 60));

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 30; i++)
        {
            test.Stage.Inputs.Add(Input.Move(test.Stage.Pointer.PixelPosition + new Vector2(0, 3)));
            test.Time.Advance(TimeSpan.FromMilliseconds(16));
            test.Stage.Step();
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.True(frames > 40);
    }

    sealed class TileScreen(Node node) : Component(node), IDragHandler
    {
        public required ScrollView List { get; init; }

        public bool HasTile { get; set; }

        public void OnPotentialDrag(Pointer pointer) => List.OnPotentialDrag(pointer);

        public void OnDragStart(Pointer pointer) => List.OnDragStart(pointer);

        public void OnDrag(Pointer pointer)
        {
            if (HasTile)
            {
                List.Velocity = Vector2.Zero;
                List.OnDragEnd(pointer);
            }
            List.OnDrag(pointer);
        }
    }
}
