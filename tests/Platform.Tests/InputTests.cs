using System.Numerics;

namespace Morvesk.Platform.Tests;

public sealed class InputTests
{
    [Fact]
    public void Raw_events_reach_the_next_frame_in_their_order_and_hit_what_is_seen()
    {
        using var test = new TestStage();
        test.Stage.Window.Resize(new(360, 640));
        _ = new Image(new Node("Button", test.Root) { Anchor = Anchor.TopRight, Pivot = Vector2.One, Size = new(80, 80) });
        var events = new List<string>();
        test.Stage.RunEachFrame(FramePhase.Input, () =>
        {
            foreach (var input in test.Stage.Inputs.ThisFrame)
                events.Add($"{test.Stage.Clock.Frame} {input.Kind} {input.Text}{test.Stage.PaintOrder.HitTest(test.Stage.Window.ToCanvas(input.Position))?.Node.Name}");
        });

        test.Tap("Button");
        test.Stage.Inputs.Add(Input.Type("漢"));
        test.Stage.Inputs.Add(Input.KeyDown(Key.Escape));
        test.RunFrames(2);

        Assert.Equal(["1 PointerPressed Button", "2 PointerReleased Button", "3 Text 漢", "3 KeyPressed "], events);
    }
}
