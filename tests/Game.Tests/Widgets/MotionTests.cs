using System.Numerics;

namespace Morvesk.Tests;

public sealed class MotionTests : IDisposable
{
    readonly TestStage test = new() { FrameRate = 100 };
    readonly Node node;

    public MotionTests() => node = new("Thing", test.Root);

    public void Dispose() => test.Dispose();

    // One way takes 0.6 s.
    [Theory]
    [InlineData(false, 0.3, -10)]
    [InlineData(false, 0.9, -10)]
    [InlineData(false, 0.62, 0)]
    [InlineData(true, 0.6, -20)]
    [InlineData(true, 1.2, 0)]
    public void Loops_start_over_or_swing_back(bool pingpong, double seconds, float y)
    {
        _ = new DoPositionY(node) { pingpong = pingpong };
        test.RunSeconds(seconds);
        Assert.Equal(y, node.Position.Y, 0.5f);
    }

    [Fact]
    public void Signs_of_what_is_new_bob_in_step()
    {
        _ = new DoNew(node);
        test.RunSeconds(0.25);
        var late = new Node("Late", test.Root);
        _ = new DoNew(late);
        test.RunSeconds(0.2);
        Assert.Equal(node.Position, late.Position);
    }

    [Fact]
    public void A_hand_turns_in_steps()
    {
        _ = new DoRotation(node) { angle = -90 };
        test.RunSeconds(0.24);
        Assert.Equal(0, node.Angle);
        test.RunSeconds(0.3);
        Assert.Equal(180, node.Angle);
    }

    [Fact]
    public void A_spin_runs_while_it_is_switched_on()
    {
        var spin = new Rotate_Z(node) { RotateSpeed = -10 };
        test.RunSeconds(1);
        spin.Enabled = false;
        test.RunSeconds(1);
        Assert.Equal(330, node.Angle, 0.5f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_was_shaken_is_where_it_belongs(bool fadesOut)
    {
        var shake = new WiggleUI(node) { Wiggle_Intensity = 20, Scale_X = true, Ease = fadesOut };
        // It may have been moved since it was made.
        node.Position = new(50, 0);
        shake.PlayWiggle();
        test.RunSeconds(0.5);
        Assert.NotEqual(50, node.Position.X);
        shake.PlayWiggle();
        test.RunSeconds(1.1);
        Assert.Equal((new Vector2(50, 0), Vector3.One), (node.Position, node.Scale));
    }

    [Fact]
    public void A_wiggler_loses_its_strength_and_stops()
    {
        var wiggler = new Wiggler(node) { WiggleValue = 30 };
        test.RunSeconds(2);
        Assert.InRange(Math.Abs(node.Position.X), 0.001f, 10.5f);
        test.RunSeconds(1.1);
        Assert.Equal((false, Vector2.Zero), (wiggler.Enabled, node.Position));
        wiggler.Play_Script();
        test.RunFrames(2);
        Assert.NotEqual(Vector2.Zero, node.Position);
    }

    [Fact]
    public void Elements_slide_in_on_time_whenever_they_are_shown()
    {
        CustomTween[] tweens = [.. "abc".Select(name => new CustomTween(new Node($"{name}", node)) { posS = new(100, 0), ease = Ease.Linear })];
        _ = new CustomTweenController(node) { customtween = tweens, waitframes = [0.3f, 0] };
        for (var i = 0; i < 2; i++)
        {
            test.RunSeconds(0.41);
            // The others start together with the first.
            Assert.All(tweens, tween => Assert.Equal(50, tween.Node.Position.X, 6f));
            test.RunSeconds(0.2);
            Assert.All(tweens, tween => Assert.Equal(0, tween.Node.Position.X));
            node.Hide();
            test.RunFrames();
            node.Show();
        }
    }

    [Fact]
    public void Groups_slide_in_one_after_the_other()
    {
        Node[][] groups = [[new("a", node)], [new("b", node), new("c", node) { Position = new(7, 0) }]];
        var slide = new TweenSlideAnimation(node, groups);
        slide.Initialize();
        Assert.Equal(327, groups[1][1].Position.X);
        test.Run(async () => await slide.In());
        Assert.True(groups[0][0].Position.X < groups[1][0].Position.X);
        test.RunSeconds(0.3);
        Assert.Equal([0, 0, 7], groups.SelectMany(group => group).Select(element => element.Position.X));
    }

    [Fact]
    public void A_wipe_goes_on_from_where_it_is()
    {
        using var test = GameStage.Start();
        var mask = new TextureCutoutMask(new Node("Picture", test.Root));
        mask.RangeSet(1.7f);
        var first = mask.FadeOut(1);
        test.RunSeconds(0.75);
        Assert.Equal(0.25f, mask.cutoutRange, 0.03f);

        var second = mask.FadeIn(2);
        test.RunSeconds(1.4);
        Assert.False(second.IsDone);
        test.RunSeconds(0.15);
        Assert.Equal((1, true), (mask.cutoutRange, second.IsDone));
        Assert.False(test.Run(async () => await first));
    }
}
