using System.Net;
using static Morvesk.PartsMenu;

namespace Morvesk.Tests;

/// <summary>The game with a player who has logged in, and a server whose answers a test writes.</summary>
sealed class HomeGame : IDisposable
{
    public const int Now = 2_000_000_000;

    readonly ScriptedServer server = new();

    public HomeGame(Action<DATAPOOL>? change = null, bool allowErrors = false)
    {
        Test = GameStage.Start(change, allowErrors);
        Test.Stage.Register(new HttpClient(new PictureHandler(Pictures) { InnerHandler = server }));
        Test.Stage.DefineURL.GAMESERVER_URL = "http://localhost/";
        (Test.Stage.RPCClient.nativesettionid, Test.Stage.RPCClient.SSK) = (ScriptedServer.Session, ScriptedServer.Key);
        server.Result = number => Answers.GetValueOrDefault(server.Calls[number - 1].Method, "{}");
        FakeLogIn();
    }

    public TestStage Test { get; }

    /// <summary>By method, as JSON; none for an answer that is lost. All others are empty.</summary>
    public Dictionary<string, string?> Answers { get; } = new() { ["Home/index"] = $$$"""{"common":{"time":{{{Now}}}}}""" };

    /// <summary>What else the server has, by the last part of its address.</summary>
    public Dictionary<string, byte[]> Pictures { get; } = [];

    public IEnumerable<string> Calls => server.Calls.Select(call => call.Method);

    /// <summary>A number that came with the last call of a method.</summary>
    public int GetSentValue(string method, string name) => (int)server.Calls.Last(call => call.Method == method).Param[name]!;

    /// <summary>The same for a list of numbers.</summary>
    public int[] GetSentArray(string method, string name) => [.. server.Calls.Last(call => call.Method == method).Param[name]!.AsArray().Select(number => (int)number!)];

    public pc Player => Test.Stage.DATA.pc!;

    /// <summary>The server refuses everything from now on.</summary>
    /// <param name="code">None: it answers again.</param>
    public void Refuse(string? code = "ERR_NOBODY_KNOWS") => server.Refusal = code;

    /// <summary>At once, without a call to the server.</summary>
    public void FakeLogIn() => Test.Stage.DATA.pc = new() { name = "Lady of Wu", rank = 1, tutorial_id = 403 };

    /// <summary>Gives the server an article that has just appeared.</summary>
    public void Publish(int article) => Answers["Information/getInformation"] =
        $$$"""{"common":{"time":{{{Now}}}},"information":{"list":[{"info_id":{{{article}}},"start":{{{Now}}}}],"banner":[]}}""";

    /// <summary>Goes home, without any news to read first.</summary>
    public void GoHome(MENUPARAM? argument = null)
    {
        Test.Stage.CommonParams.viewinformation = false;
        Test.SceneManager.SetScene(SceneName.SceneHome, argument);
        RunUntil(static screen => screen.Node.Parent?.Name == SceneName.SceneHome);
    }

    public void WaitFor(string sceneid) => RunUntil(screen => screen.SceneID == sceneid);

    void RunUntil(Predicate<SceneBase> condition) => Test.RunUntil(() =>
    {
        // Answers come from other threads, and the game's clock must not run on meanwhile.
        Thread.Sleep(1);
        return Test.Screen is { IsCompleteInitialize: true, IsActive: true } screen && condition(screen) && !Test.SceneManager.isLock();
    });

    public void Dispose() => Test.Dispose();

    sealed class PictureHandler(Dictionary<string, byte[]> pictures) : DelegatingHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            request.Method != HttpMethod.Get ? base.SendAsync(request, cancellationToken)
            : Task.FromResult(pictures.TryGetValue(request.RequestUri!.Segments[^1], out var picture)
                ? new HttpResponseMessage { Content = new ByteArrayContent(picture) }
                : new(HttpStatusCode.NotFound));
    }
}
