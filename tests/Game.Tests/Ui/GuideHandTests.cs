using System.Numerics;

namespace Morvesk.Tests;

/// <summary>The hands that show newcomers what to do.</summary>
public sealed class GuideHandTests : IDisposable
{
    readonly TestStage test = GameStage.Start();
    readonly Node parent;

    public GuideHandTests() => parent = new("Place", test.Root);

    public void Dispose() => test.Dispose();

    [Fact]
    public void A_hand_that_taps_is_half_way_down_after_half_its_time()
    {
        _ = new DoTutorialTap(parent);
        test.RunSeconds(0.3);
        var ring = parent.Find("Ring")!;
        Assert.Equal(12.5f, parent.Find("Hand")!.Position.Y, 1f);
        Assert.Equal(1.25f, ring.Scale.X, 0.05f);
        Assert.Equal(0.5f, ring.Get<Group>()!.Opacity, 0.1f);
    }

    [Fact]
    public void A_hand_that_drags_goes_the_way_of_its_arrow_again_and_again_until_it_is_stopped()
    {
        var guide = new TutorialGuideArrow(parent);
        guide.UpdatePosition(Vector2.Zero, new(100, 0), viewarrow: true);
        guide.Play(viewarrow: true);
        var (arrow, hand) = (parent.Find("Arrow")!, parent.Find("Hand")!);
        Assert.Equal((new Vector2(64, 100), 270), (arrow.Size, arrow.Angle));

        for (var pass = 0; pass < 2; pass++)
        {
            test.RunSeconds(1);
            Assert.InRange(hand.Position.X, 20, 95);
            test.RunSeconds(1);
        }
        test.RunSeconds(1);
        guide.Stop();
        Assert.Equal((0, false), (hand.Get<Group>()!.Opacity, arrow.Active));
    }
}
