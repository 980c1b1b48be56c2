using System.Reflection;

namespace Morvesk.Tests;

public sealed class ToolScreenTests : IDisposable
{
    readonly TestStage test = GameStage.Start();

    public ToolScreenTests() => DevTools.Open(test.Stage);

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData("https://dev:secret@play.example/x", "https://play.example/x")]
    [InlineData("https://play.example/x", "https://play.example/x")]
    public void An_address_is_shown_without_its_secret(string address, string shown) => Assert.Equal(shown, DebugServerInfo.RemoveCredentials(address));

    [Fact]
    public void The_chosen_server_is_used_next()
    {
        var servers = new TestServerList();
        test.Stage.Register<IServerList>(servers);
        test.AddScene(SceneName.DebugSelectServer, servers.Servers);
        test.Tap("Button_Close");
        Assert.Null(servers.SelectedServer);
        test.Tap("Server_1");
        test.Tap("Button_Close");
        Assert.Equal("friend", servers.SelectedServer);
    }

    [Fact]
    public void Animations_show_their_time_and_go_on_after_a_pause()
    {
        Assert.Equal("03:50", DebugAEPlayer.FormatTime(3.5f));
        test.SetScene(SceneName.DebugAEPlayer);
        test.Tap("Button_Play");
        test.RunSeconds(0.5);
        test.Tap("Button_Play");
        var time = test.Texts.First(text => text.StartsWith("00:"));
        test.RunSeconds(0.5);
        Assert.Contains(time, test.Texts);
        test.Tap("Button_Stop");
        Assert.Contains("00:00", test.Texts);
        test.Find("Frames").Get<Slider>()!.Value.Value = 5;
        Assert.Contains("FPS 05", test.Texts);
    }

    [Fact]
    public void All_animations_of_the_game_can_be_looked_at()
    {
        test.SetScene(SceneName.DebugAEPlayer);
        var offered = test.Screen!.Node.GetAllInChildren<AEPlayer>().Select(static player => player.settings).ToHashSet();
        Assert.Empty(
            from type in typeof(AESettings).Assembly.GetTypes()
            from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
            where field.FieldType == typeof(AESettings) && !offered.Contains((AESettings)field.GetValue(null)!)
            select $"{type.Name}.{field.Name}");
    }

    [Fact]
    public void Before_the_first_figure_comes_the_last_one()
    {
        test.SetScene(SceneName.ModelViewer);
        test.Tap("LeftButton");
        Assert.Contains(test.Texts, text => text.StartsWith($"{test.Stage.SD.sd_Model[^1].ID} : "));
        test.Tap("RightButton");
        Assert.Contains(test.Texts, text => text.StartsWith($"{test.Stage.SD.sd_Model[0].ID} : "));
    }

    sealed class TestServerList : IServerList
    {
        public string? SelectedServer { get; private set; }

        public ServerParam[] Servers => [new() { name = "own" }, new() { name = "friend" }];

        public void RestartOn(ServerParam server) => SelectedServer = server.name;
    }
}
