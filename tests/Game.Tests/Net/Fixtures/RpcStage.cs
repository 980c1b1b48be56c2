using RoomRx;

namespace Morvesk.Tests;

/// <summary>A stage that talks to a <see cref="ScriptedServer"/>, with a player who reads notices and chooses buttons.</summary>
sealed class RpcStage : ICallScreens, IStaticDataPool, IDisposable
{
    // Few frames, since a call may wait for half a minute between its tries.
    readonly TestStage test = new() { FrameRate = 10 };

    public RpcStage(DATAPOOL? masterData = null)
    {
        MasterData = masterData ?? new();
        Stage.Register<ICallScreens>(this);
        Stage.Register<IStaticDataPool>(this);
        Stage.Register(new LocalStore(Path.Combine(Stage.Device.Folder, "store")));
        Stage.Register(new HttpClient(Server));
        _ = new RoomServiceManager(Stage.Root);
        Stage.DefineURL.GAMESERVER_URL = "http://localhost/";
        (Stage.RPCClient.nativesettionid, Stage.RPCClient.SSK) = (ScriptedServer.Session, ScriptedServer.Key);
    }

    public Stage Stage => test.Stage;

    public ScriptedServer Server { get; } = new();

    public DATAPOOL MasterData { get; set; }

    DATAPOOL IStaticDataPool.SD => MasterData;

    public DATAPOOL DATA => Stage.DATA;

    /// <summary>What the player was told: notice, title and message.</summary>
    public List<string> Notices { get; } = [];

    /// <summary>Whether the player chooses the right button, for the number of the notice. The first is 1.</summary>
    public Func<int, bool> TapsRightButton { get; set; } = _ => false;

    /// <summary>Whether the player uses notices to go back to the title.</summary>
    public bool TapsTitleButton { get; set; }

    /// <summary>Every change of the lock.</summary>
    public List<bool> LockChanges { get; } = [];

    /// <summary>Screens that calls have opened.</summary>
    public List<string> OpenedScreens { get; } = [];

    /// <summary>Runs a routine to its end. What it throws, this throws.</summary>
    public void Run(Func<Task> routine)
    {
        var task = Stage.Begin(routine);
        RunUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    /// <summary>Makes a call to which the server answers this.</summary>
    public void Answer(string result, Func<Routine> call)
    {
        Server.Result = _ => result;
        Run(async () => await call());
    }

    /// <summary>Makes a call that fails, and returns what its caller learns.</summary>
    public string AssertFails(Func<Task> call) => Assert.ThrowsAny<Failure>(() => Run(call)).Message;

    public void RunUntil(Func<bool> condition) => test.WaitForServer(condition);

    public void RunSeconds(double seconds) => test.RunSeconds(seconds);

    /// <summary>Runs one frame of this length.</summary>
    public void RunFrame(TimeSpan length) => test.RunFrame(length);

    public void Dispose() => test.Dispose();

    void ICallScreens.SetLocked(bool isLocked) => LockChanges.Add(isLocked);

    Task ICallScreens.ShowNotice(string noticeid, string title, string message)
    {
        Notices.Add($"{noticeid}|{title}|{message}");
        return TapsTitleButton ? throw new SceneTitleException() : Task.CompletedTask;
    }

    Task<bool> ICallScreens.Confirm(string noticeid)
    {
        Notices.Add(noticeid);
        return TapsTitleButton ? throw new SceneTitleException() : Task.FromResult(TapsRightButton(Notices.Count));
    }

    void ICallScreens.SetScene(string sceneid, object? argument) => OpenedScreens.Add(sceneid);

    void ICallScreens.AddScene(string sceneid, object? argument) => OpenedScreens.Add($"{sceneid} {argument}");

    void ICallScreens.RemoveOthers(string sceneid)
    {
    }
}
