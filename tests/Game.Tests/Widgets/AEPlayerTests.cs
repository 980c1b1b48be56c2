using System.Numerics;

namespace Morvesk.Tests;

public sealed class AEPlayerTests : IDisposable
{
    readonly TestStage test = new() { FrameRate = 10 };
    readonly List<string> steps = [];

    public void Dispose() => test.Dispose();

    // The track has values for the first two frames, a thirtieth of a second apart.
    [Theory]
    [InlineData(0, 10)]
    [InlineData(1 / 60f, 15)]
    [InlineData(1 / 30f, 20)]
    [InlineData(5, 20)]
    public void A_layer_moves_from_frame_to_frame_and_stays_at_the_last(float time, float x)
    {
        var player = CreatePlayer(new AELayerDetail("layer", 100, 40) { position = [new(10, 30), new(20, 30)], baserotation = 90, basescale = new(50, 200) });
        player.SetTime(time);

        var layer = player.GetLayer("layer");
        // Its middle, from the upper left corner of the animation.
        Assert.Equal(new Vector2(x, -30), layer.Position);
        Assert.Equal((270, new Vector3(0.5f, 2, 1), 1), (layer.Angle, layer.Scale, layer.Get<Group>()!.Opacity));
    }

    [Fact]
    public void A_layer_turns_around_its_anchor_and_is_not_seen_before_its_start()
    {
        var player = CreatePlayer(new AELayerDetail("layer", 100, 40) { baseanchorposition = new(100, 10), starttime = 1, basealpha = 40 });
        player.SetTime(0.9f);
        Assert.Equal((new Vector2(1, 0.75f), 0), (player.GetLayer("layer").Pivot, player.GetLayer("layer").Get<Group>()!.Opacity));
        player.SetTime(1);
        Assert.Equal(0.4f, player.GetLayer("layer").Get<Group>()!.Opacity);
    }

    [Fact]
    public void It_pauses_and_ends_on_time_and_continues_from_there()
    {
        var player = CreatePlayer();
        player.SetPause(0.45f);
        Play(player);
        test.RunSeconds(0.4);
        Assert.True(player.CheckPlay());
        test.RunSeconds(1);
        Assert.Equal(["pause"], steps);

        player.SetPause(0);
        Play(player);
        test.RunSeconds(0.4);
        Assert.True(player.CheckPlay());
        test.RunSeconds(0.2);
        Assert.Equal(["pause", "end"], steps);

        // At its end it has nothing left to play, until it is reset.
        Play(player);
        test.RunFrames();
        Assert.Equal(2, steps.Count(step => step == "end"));
        player.Reset();
        Play(player);
        test.RunSeconds(0.9);
        Assert.True(player.CheckPlay());
    }

    // The animation takes 1 second. The delay counts until the first jump.
    [Theory]
    [InlineData(0.2f, 0.8f, 0, 0.2f, 0.8f)]
    [InlineData(0.4f, 0.9f, 0.3f, 0.4f, 0.9f)]
    public void A_loop_never_ends(float start, float end, float delay, float earliest, float latest)
    {
        var player = CreatePlayer();
        player.SetLoop(start, end);
        player.SetDelayTime(delay);
        Play(player);
        test.RunSeconds(1);
        for (var i = 0; i < 30; i++)
        {
            test.RunFrames();
            Assert.InRange(player.GetRunnningTime(), earliest - 0.01f, latest + 0.01f);
        }
        Assert.Empty(steps);
    }

    [Fact]
    public void A_looping_animation_starts_over_even_when_it_is_stopped()
    {
        var player = CreatePlayer();
        player.LoopPlay();
        test.RunSeconds(1.5);
        Assert.True(player.CheckPlay());
        Assert.InRange(player.GetRunnningTime(), 0.3f, 0.5f);
        player.Stop();
        Assert.Equal((true, 0), (player.CheckPlay(), player.GetRunnningTime()));
    }

    [Fact]
    public void A_layer_jitters_between_its_events()
    {
        var player = CreatePlayer([new("layer", 10, 10)], [new("layer", "wiggle", 0.2f, 9, 3), new("layer", "wiggle", 0.8f, 9, 0), new("nobody", "wiggle", 0)]);
        Play(player);
        test.RunSeconds(0.1);
        Assert.Equal(Vector2.Zero, player.GetLayer("layer").Position);
        var positions = new HashSet<Vector2>();
        for (var i = 0; i < 5; i++)
        {
            test.RunFrames();
            positions.Add(player.GetLayer("layer").Position);
        }
        Assert.True(positions.Count > 1);
        Assert.All(positions, position => Assert.True(
            position is { X: >= -3 and <= 2, Y: >= -2 and <= 3 } && position == Vector2.Round(position), $"{position}"));
        test.RunSeconds(0.2);
        Assert.Equal(Vector2.Zero, player.GetLayer("layer").Position);
    }

    [Fact]
    public void An_animation_on_a_layer_begins_with_the_layer()
    {
        var player = CreatePlayer(new AELayerDetail("layer", 10, 10) { starttime = 0.5f });
        var inner = new AEPlayer(player.GetLayer("layer"), CreateSettings([new("inner", 10, 10) { position = AETrack.Of([(0, 0), (1, 100)], [(0, 0)]) }]));
        player.Initialize();
        Assert.Equal(new(10), player.GetLayer("layer").Size);
        Play(player);
        test.RunSeconds(0.4);
        Assert.Equal(0, inner.GetLayer("inner").Position.X);
        test.RunSeconds(0.4);
        Assert.Equal(30, inner.GetLayer("inner").Position.X, 0.1f);
        player.SetTime(0.7f);
        Assert.Equal(20, inner.GetLayer("inner").Position.X, 0.1f);
        player.Finish();
        Assert.False(inner.CheckPlay());
    }

    [Fact]
    public void An_animation_that_is_missing_keeps_nobody_waiting()
    {
        Play(new AEPlayer(new Node("Banner", test.Root), null));
        test.RunFrames();
        Assert.Equal(["end"], steps);
    }

    void Play(AEPlayer player) => player.Play(() => steps.Add("end"), () => steps.Add("pause"));

    AEPlayer CreatePlayer(params AELayerDetail[] layers) => CreatePlayer(layers, []);

    AEPlayer CreatePlayer(AELayerDetail[] layers, AELayerEvent[] events)
    {
        var player = new AEPlayer(new Node("Animation", test.Root), CreateSettings(layers) with { layerevent = events });
        player.Initialize();
        return player;
    }

    static AESettings CreateSettings(AELayerDetail[] layers) => new() { playtime = 1, width = 200, height = 100, layerdetail = layers };
}
