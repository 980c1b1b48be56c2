using System.Net;
using System.Numerics;

namespace Morvesk.Tests;

public sealed class DownloadTests : IDisposable
{
    readonly SlowConnection connection = new();
    readonly LaunchedGame game;

    public DownloadTests()
    {
        game = new() { Connection = connection };
        game.Launch();
        game.RunUntil(() => Test.Texts.Contains("New pictures"), act: true);
    }

    TestStage Test => game.Test;

    /// <summary>The name of the tip that is seen; none while the page turns.</summary>
    string? Tip => Test.Root.GetAllInChildren<ScrollSnapPartsTips>()
        .FirstOrDefault(tip => tip.canvasgroup.Opacity == 1)?.Node.GetAllInChildren<Text>().First().Value;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Tips_turn_by_hand_and_by_themselves_while_the_pictures_come()
    {
        Test.Tap("Button_R");
        game.WaitFor("SceneDownload");
        Assert.True(game.Stage.Device.KeepScreenOn);
        Test.FrameRate = 60;
        var first = Tip;
        Test.Tap("Button_Next");
        var second = WaitForNextTip();

        Swipe(from: 40, to: -30); // too short
        Swipe(from: -80, to: 40);
        Assert.Equal(first, WaitForNextTip());
        Assert.Equal(second, WaitForNextTip());

        connection.BundleStatus.SetResult(HttpStatusCode.OK);
        game.WaitFor("SceneHome");
        Assert.False(game.Stage.Device.KeepScreenOn);
    }

    [Fact]
    public void A_failed_download_is_tried_again()
    {
        connection.BundleStatus.SetResult(HttpStatusCode.ServiceUnavailable);
        Test.Tap("Button_R");
        game.RunUntil(() => Test.Texts.Contains("Some pictures did not arrive."));
        connection.BundleStatus = new();
        connection.BundleStatus.SetResult(HttpStatusCode.OK);
        game.PlayTo("SceneHome");
    }

    [Fact]
    public void Without_space_for_the_pictures_the_game_returns_to_the_title()
    {
        File.WriteAllText(Path.Combine(game.Stage.Device.Folder, "bundles"), "a file where the folder should be");
        connection.BundleStatus.SetResult(HttpStatusCode.OK);
        Test.Tap("Button_R");
        game.AnswerDialog("Not enough space", "Button_C");
        game.WaitFor("SceneTitle");
    }

    [Fact]
    public void The_gauge_follows_the_count_and_never_falls_back_between_two_bundles()
    {
        Test.FrameRate = 60;
        var bar = new Image(new Node("Bar", Test.Root));
        var gauge = new DownloadGauge(bar, new Text(new Node("Percent", Test.Root)));
        gauge.Set(0);
        gauge.Count(0, 4);
        gauge.Report(0.5f);
        Test.RunSeconds(1);
        Assert.Equal(0.125f, bar.FillAmount, 0.001f);
        gauge.Report(1);
        gauge.Count(1, 4);
        gauge.Report(0);
        Test.RunSeconds(1);
        Assert.Equal(0.25f, bar.FillAmount, 0.001f);

        // Usually a report comes in every frame.
        Test.Run(async () =>
        {
            for (var frame = 0; frame < 30; frame++)
            {
                gauge.Report(0.8f);
                await NextFrame;
            }
        });
        Assert.Equal(0.45f, bar.FillAmount, 0.001f);
    }

    string? WaitForNextTip()
    {
        var before = Tip;
        game.RunUntil(() => Tip is not null && Tip != before);
        return Tip;
    }

    void Swipe(float from, float to)
    {
        Test.Send(Input.Press(game.Stage.Window.ToPixels(new(from, 0))));
        Test.Move(new Vector2(to - from, 0));
        Test.Release();
    }

    /// <summary>Holds the bundles back until the test says what becomes of them.</summary>
    sealed class SlowConnection() : DelegatingHandler(new SocketsHttpHandler())
    {
        public TaskCompletionSource<HttpStatusCode> BundleStatus { get; set; } = new(TaskCreationOptions.RunContinuationsAsynchronously);

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            if (!request.RequestUri!.AbsolutePath.EndsWith(RealServer.Bundle))
                return await base.SendAsync(request, cancellationToken);
            var status = await BundleStatus.Task.WaitAsync(cancellationToken);
            return status == HttpStatusCode.OK ? await base.SendAsync(request, cancellationToken) : new(status);
        }
    }
}
