namespace Morvesk;

/// <summary>The battle. It makes everything ready while it is still hidden, then the road leads, and the player's touches go onto it.</summary>
public sealed partial class SceneGame : SceneBase
{
    BattleRun? run;

    protected override async Task BeforeInitializeScreen()
    {
        try
        {
            await MakeReady();
        }
        catch (Exception error) when (error is not (RoutineEnded or SceneTitleException))
        {
            Stage.Log.Error("making a battle ready", error);
            await LeadHome();
        }
    }

    async Task MakeReady()
    {
        Stage.Clock.Scale = 1;
        ApplicationManager.SetFrameRateState(FrameRateState.Loading);
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_PARTS, SceneID);
        run = new BattleRun(Node, DATA.battleinit ?? throw new Failure("There is no battle to begin."));
        Stage.One<BattleField>().Initialize();
        await run.Load();
        Stage.One<GameUI>().Initialize();
        run.Begin();
    }

    /// <summary>A battle that cannot begin must not hold the player.</summary>
    async Task LeadHome()
    {
        LocalStore.IsBattle = false;
        RoomServiceManager.RoomServiceDisconnect();
        await DialogManager.SetCommonAsync("BATTLE_NOGAME");
        SceneManager.SetScene(SceneName.SceneHome, new PartsMenu.MENUPARAM(PartsMenu.PARTSMENUTYPE.MULTI));
    }

    protected override Task InitializeScreenCoroutine()
    {
        ApplicationManager.SetFrameRateState(FrameRateState.Battle);
        _ = Run(run!.Play);
        return Task.CompletedTask;
    }

    public override Task OnPointerClick(Node element)
    {
        input.OnPointerClick(element);
        return Task.CompletedTask;
    }

    public override void OnPointerDown(Node element) => input.OnPointerDown(element);

    public override void OnPointerUp(Node element) => input.OnPointerUp();

    public override void OnBeginDrag(Node element, Pointer pointer) => input.OnBeginDrag(element, pointer);

    public override void OnDrag(Node element, Pointer pointer) => input.OnDrag(pointer);

    public override void OnEndDrag(Node element, Pointer pointer) => input.OnEndDrag();

    public override void OnDrop(Node element, Pointer pointer) => input.OnDrop(element);
}
