using System.Numerics;

namespace Morvesk.Platform.Tests;

public sealed class PointerTests : IDisposable
{
    readonly TestStage test = new() { AllowsErrors = true };
    readonly List<string> events = [];

    public void Dispose() => test.Dispose();

    [Fact]
    public void A_tap_is_pressed_then_released_then_clicked()
    {
        Add<Everything>("tile");
        test.Tap("tile");
        Expect("tile enter, tile press, tile potential, tile release, tile click, tile exit");
    }

    [Fact]
    public void A_drag_is_released_and_dropped_before_it_ends()
    {
        Add<Everything>("tile");
        Add<Everything>("cell", at: 80);
        test.DragTo("tile", "cell");
        Expect(
            "tile enter, tile press, tile potential, tile start, tile drag, tile exit, cell enter, tile drag, "
            + "tile release, cell drop, tile end, cell exit");
    }

    [Theory]
    [InlineData(false, "tile release, cell drop, tile end, cell exit")]
    [InlineData(true, "tile release, tile end, cell exit, other enter, other press, other potential")]
    public void A_gesture_that_is_kept_waits_for_its_end_unless_another_begins(bool begins, string expected)
    {
        Add<Everything>("tile");
        Add<Everything>("cell", at: 80);
        Add<Everything>("other", at: 160);
        test.Press("tile");
        test.Move(new(80, 0));
        events.Clear();
        test.Stage.Pointer.ShouldDelayRelease = true;
        test.Release();
        test.Move(new(80, 0));
        Assert.Empty(events);

        if (begins)
            test.Press("other");
        test.Stage.Pointer.ShouldDelayRelease = false;
        test.RunFrames();
        Expect(expected);
    }

    [Fact]
    public void A_drag_within_one_element_clicks_before_it_ends()
    {
        Add<Everything>("tile");
        test.Press("tile");
        test.Move(new(30, 0));
        test.Release();
        Expect("tile enter, tile press, tile potential, tile start, tile drag, tile release, tile click, tile end, tile exit");
    }

    [Fact]
    public void A_swipe_on_a_button_scrolls_the_list_and_does_not_click()
    {
        var list = Add<Draggable>("list", size: 400);
        Add<Clickable>("button", list);

        test.Press("button");
        test.Move(new(0, 20));
        Expect("list potential, button press, button release, list start, list drag", inOrder: false);
        Assert.True(events.IndexOf("button release") < events.IndexOf("list start"));

        events.Clear();
        test.Release();
        Expect("list end");
    }

    [Fact]
    public void A_shaky_tap_is_still_a_tap()
    {
        var list = Add<Draggable>("list", size: 400);
        Add<Clickable>("button", list);
        test.Press("button");
        test.Move(new(0, 12));
        test.Release();
        Expect("button press, list potential, button release, button click");
    }

    // The threshold counts in units, so a small window needs fewer pixels.
    [Theory]
    [InlineData(640, 640 / 48f, 13, false)]
    [InlineData(640, 640 / 48f, 14, true)]
    [InlineData(360, 640 / 48f, 14, true)]
    [InlineData(640, 640 / 24f, 26, false)]
    [InlineData(640, 640 / 24f, 27, true)]
    public void A_drag_begins_at_the_threshold(int windowWidth, float threshold, float distance, bool begins)
    {
        test.Stage.Window.Resize(new(windowWidth, windowWidth * 1.775f));
        test.Stage.Pointer.DragThreshold = threshold;
        Add<Draggable>("list");
        test.Press("list");
        test.Move(new(distance, 0), frames: 1);
        Assert.Equal(begins, events.Contains("list start"));
    }

    [Fact]
    public void Losing_the_window_ends_a_press_without_a_click_or_drop()
    {
        Add<Everything>("tile");
        Add<Everything>("cell", at: 200);
        test.Press("tile");
        test.Move(new(200, 0));
        events.Clear();

        test.Send(new(InputKind.FocusLost));
        Expect("tile release, tile end, cell exit");
        test.Send(Input.Release(test.Stage.Pointer.PixelPosition));
        Expect("tile release, tile end, cell exit");
        Assert.False(test.Stage.Pointer.WasReleased);
    }

    [Fact]
    public void Parents_get_what_an_element_has_no_handler_for()
    {
        var row = Add<Clickable>("row", size: 300);
        _ = new Image(new Node("picture", row) { Size = new(50, 50) });
        test.Press("picture");
        test.Move(new(100, 0));
        test.Release();
        Expect("row press, row release, row click");
    }

    [Fact]
    public void A_hovering_mouse_enters_nothing_but_a_pressed_one_enters_what_slides_below_it()
    {
        Add<Everything>("tile");
        test.Stage.Inputs.Add(Input.Move(new(320, 568)));
        test.RunFrames(2);
        Expect("");

        var cover = Add<Everything>("cover");
        test.Press("cover");
        events.Clear();
        cover.Position = new(500, 0);
        test.RunFrames();
        Expect("cover exit, tile enter");
    }

    [Fact]
    public void What_is_gone_or_hidden_gets_no_click_but_sees_its_drag_end()
    {
        var tile = Add<Everything>("tile");
        test.Press("tile");
        test.Move(new(30, 0));
        tile.Hide();
        events.Clear();
        test.Release();
        Expect("tile release, tile end, tile exit");

        tile.Show();
        test.Press("tile");
        tile.Destroy();
        events.Clear();
        test.Release();
        Expect("");
    }

    [Fact]
    public void A_tap_within_one_frame_is_not_missed()
    {
        Add<Clickable>("button");
        var at = test.Stage.Window.ToPixels(Vector2.Zero);
        test.Stage.Inputs.Add(Input.Press(at));
        test.Stage.Inputs.Add(Input.Release(at));
        test.RunFrames();
        Expect("button press, button release, button click");
        Assert.True(test.Stage.Pointer is { WasPressed: true, WasReleased: true, IsDown: false });
        test.RunFrames();
        Assert.True(test.Stage.Pointer is { WasPressed: false, WasReleased: false });
    }

    [Fact]
    public void Positions_are_pixels_from_the_bottom_and_points_are_units()
    {
        test.Stage.Window.Resize(new(320, 568));
        Add<Draggable>("tile", at: 100);
        test.Press("tile");
        test.Move(new(0, 40));
        var pointer = test.Stage.Pointer;
        Assert.Equal((new(210, 284), new(210, 304)), (pointer.PressPixelPosition, pointer.PixelPosition));
        Assert.Equal((new(100, 0), new(100, 40)), (pointer.PressPoint, pointer.Point));
    }

    [Fact]
    public void A_failing_handler_is_logged_and_the_gesture_goes_on()
    {
        var tile = Add<Everything>("tile");
        _ = new Failing(tile);
        test.Tap("tile");
        Assert.Contains("tile click", events);
        Assert.Contains("broken", Assert.Single(test.Journal).Text);
    }

    // A cell of a board answers by itself; a zone lets the pointer through and is only asked for.
    [Fact]
    public void Targets_may_have_any_shape_and_zones_need_no_picture()
    {
        Add<Everything>("ground", size: 600);
        _ = new Disc(Add<Clickable>("disc", size: 0, hasImage: false)) { Radius = 50 };
        _ = new HitArea(new("drop here", test.Root) { Size = new(100, 100), Position = new(0, 50) }) { TakesInput = false };
        var painting = test.Stage.PaintOrder;

        Assert.Equal("disc", painting.HitTest(new(0, 49))?.Node.Name);
        Assert.Equal("ground", painting.HitTest(new(40, 40))?.Node.Name);
        Assert.Equal("drop here", painting.FindVisualAt<HitArea>(new(0, 49))?.Node.Name);
        Assert.Null(painting.FindVisualAt<HitArea>(new(0, -1)));
    }

    [Fact]
    public void The_wheel_reaches_what_is_under_the_pointer()
    {
        Add<Everything>("tile");
        test.TurnWheel("tile", -2);
        Expect("tile wheel -2");
    }

    Node Add<T>(string name, Node? parent = null, float at = 0, float size = 80, bool hasImage = true) where T : Recorder
    {
        var node = new Node(name, parent ?? test.Root) { Size = new(size, size), Position = new(at, 0) };
        if (hasImage)
            _ = new Image(node);
        ((T)Activator.CreateInstance(typeof(T), node)!).Events = events;
        return node;
    }

    /// <summary>What is repeated counts once.</summary>
    void Expect(string expected, bool inOrder = true)
    {
        var actual = events.Where((name, i) => i == 0 || events[i - 1] != name);
        if (inOrder)
            Assert.Equal(expected, string.Join(", ", actual));
        else
            Assert.Equal(expected.Split(", ").Order(), actual.Order());
    }

    abstract class Recorder(Node node) : Component(node)
    {
        public List<string> Events { get; set; } = [];

        protected void Record(string text) => Events.Add($"{Node.Name} {text}");
    }

    sealed class Clickable(Node node) : Recorder(node), IPressHandler, IClickHandler
    {
        public void OnPress(Pointer pointer) => Record("press");
        public void OnPressEnd(Pointer pointer) => Record("release");
        public void OnClick(Pointer pointer) => Record("click");
    }

    sealed class Draggable(Node node) : Recorder(node), IDragHandler
    {
        public void OnPotentialDrag(Pointer pointer) => Record("potential");
        public void OnDragStart(Pointer pointer) => Record("start");
        public void OnDrag(Pointer pointer) => Record("drag");
        public void OnDragEnd(Pointer pointer) => Record("end");
    }

    sealed class Everything(Node node) : Recorder(node), IPressHandler, IClickHandler, IDragHandler, IDropHandler, ITouchEnterHandler, IWheelHandler
    {
        public void OnPress(Pointer pointer) => Record("press");
        public void OnPressEnd(Pointer pointer) => Record("release");
        public void OnClick(Pointer pointer) => Record("click");
        public void OnPotentialDrag(Pointer pointer) => Record("potential");
        public void OnDragStart(Pointer pointer) => Record("start");
        public void OnDrag(Pointer pointer) => Record("drag");
        public void OnDragEnd(Pointer pointer) => Record("end");
        public void OnDrop(Pointer pointer) => Record("drop");
        public void OnTouchEnter(Pointer pointer) => Record("enter");
        public void OnTouchExit(Pointer pointer) => Record("exit");
        public void OnWheel(Pointer pointer) => Record($"wheel {pointer.Wheel}");
    }

    sealed class Failing(Node node) : Component(node), IPressHandler
    {
        public void OnPress(Pointer pointer) => throw new InvalidOperationException("broken");
    }

    sealed class Disc(Node node) : Visual(node)
    {
        public float Radius { get; init; }

        public override bool Contains(Vector2 point) => Node.ToLocal(point)?.Length() < Radius;

        protected override void Draw(DrawList list) { }
    }
}
