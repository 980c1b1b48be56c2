using System.Numerics;

namespace Morvesk.Tests;

public sealed class TimelineTests : IDisposable
{
    readonly TestStage test = GameStage.Start();

    public void Dispose() => test.Dispose();

    [Fact]
    public void A_timeline_reports_its_items_once_and_on_time_and_can_be_paused()
    {
        var events = new List<string>();
        var timeline = new Timeline(new("Show", test.Root), length: 1).At(0, () => events.Add("start")).At(0.5f, () => events.Add("middle")).At(1, () => events.Add("end"));
        timeline.Play();
        Assert.Equal(["start"], events);
        timeline.Pause();
        test.RunSeconds(2);
        timeline.Continue();
        test.RunSeconds(0.6);
        Assert.Equal(["start", "middle"], events);
        test.RunUntil(() => !timeline.IsInProgress, 0.5);
        Assert.Equal(["start", "middle", "end"], events);
    }

    /// <summary>The march has 78 frames.</summary>
    [Fact]
    public void A_movie_follows_the_timeline_from_any_frame_on()
    {
        var movie = new MoviePlayer(new("Movie", test.Root), "formation-2");
        test.RunUntil(() => movie.GetTotalFrames() > 0);
        movie.SetMovieActive(true);
        var action = new PlayMovieAction { movieplayer = movie, startframe = 18 };
        var timeline = new Timeline(new("Show", test.Root), length: 3).At(0, action);
        timeline.Play();
        Assert.Equal(2, action.Duration, 0.01);
        var start = movie.GetLocalPosition(0);
        test.RunSeconds(1);
        Assert.True(movie.GetLocalPosition(0).Y > start.Y);
    }

    [Theory]
    [InlineData(0, 1, 2)]
    [InlineData(1, 2, 1)]
    public void The_lots_show_who_begins(int side, int shown, int hidden)
    {
        var manager = new CutsceneManager(new("Manager", test.Root));
        test.Run(() => manager.LoadCutscene(CUTSCENE_GAME.ORDER));
        manager.SetOrder(side);
        var cutscene = test.Stage.Run(() => manager.PlayCutscene("CutsceneOrder"));
        test.RunSeconds(0.8);
        var parts = test.Root.Find("CutsceneOrder")!.Get<CutsceneBase>()!.transforms;
        Assert.Equal((true, false), (parts[shown].Active, parts[hidden].Active));
        Assert.NotNull(test.Root.Find("Order"));
        test.RunUntil(() => cutscene.IsDone, 2);
    }

    [Fact]
    public void The_opponent_sees_a_cut_scene_from_the_other_side()
    {
        var manager = new CutsceneManager(new("Manager", test.Root));
        test.Run(() => manager.LoadCutscene(CUTSCENE_GAME.ORDER));
        manager.SetCutSceneCamera(CUTSCENE_GAME.ORDER, new(5, 6, 7), isOwn: false);
        var parts = test.Root.Find("CutsceneOrder")!.Get<CutsceneBase>()!.transforms;
        Assert.Equal([0, 180, 180], parts[..3].Select(static part => part.Rotation.Y));
        Assert.Equal([true, false, true], parts[..3].Select(static part => part.LocalPosition == new Vector3(5, 6, 7)));
    }
}
