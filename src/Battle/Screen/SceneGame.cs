using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The battle screen. It prepares everything while still hidden; then the battle loop takes over, and the player can act.</summary>
public sealed partial class SceneGame : SceneBase
{
    /// <summary>Bytes of unused pictures to keep loaded. Large figures and fields take more, and are not worth it.</summary>
    const int SpareInBattle = 4 << 20;

    BattleRun? run;
    long usualSpare;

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

    /// <summary>Prepares the parts in order: each needs those before it.</summary>
    async Task MakeReady()
    {
        Stage.Clock.Scale = 1;
        (usualSpare, Stage.Assets.Spare) = (Stage.Assets.Spare, SpareInBattle);
        Stage.SetFrameRateState(FrameRateState.Loading);
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_PARTS, SceneID);
        if (TutorialManager.CheckFinish() && BattleSettings.IsGoneWhenClosed(Stage.BattleSettings.battle_type))
            LocalStore.IsBattle = true;
        run = Argument is QaGameManager underWay
            ? new(Node, underWay) : new(Node, DATA.battleinit ?? throw new Failure("There is no battle to begin."));
        var game = Stage.One<GameManager>().game;
        await All(
            SceneManager.AddPartsCoroutine(SceneName.PartsBattery),
            run.Load(),
            Stage.One<StageSpawnController>().StageSetAsync(game.data.stage.sdata),
            Stage.One<CutsceneAnimator>().OpenningLoadAsync(game),
            Stage.One<LoadGameResources>().LoadFormation(),
            Stage.One<GameUI>().ViewUI(false, VIEW_UI.ALL),
            SoundManager.LoadSeReady(Data.Sound.GetBattleSeSheetName()));

        Stage.One<BattleField>().Initialize();
        Stage.One<GameUI>().Initialize();
        if (game.IsTutorial)
            _ = new TutorialCursor(Stage.One<BattleLayers>().Shows);
        Stage.One<BattleLogTableViewController>().Initialize();
        // Otherwise the leftovers of earlier screens and of loading would be cleared away in the middle of the battle.
        Stage.Device.FreeMemory();
        run.Begin();
        LocalStore.AddNew(NEWID.STAGE, game.data.stage.sdata.ID);
        LocalStore.SaveNewParams(NEWID.STAGE);
    }

    /// <summary>A battle that cannot begin must not trap the player.</summary>
    async Task LeadHome()
    {
        LocalStore.IsBattle = false;
        RoomServiceManager.RoomServiceDisconnect();
        await DialogManager.SetCommonAsync("BATTLE_NOGAME");
        if (Stage.BattleSettings.tutorial_type == 0)
            SceneManager.GoHome(PartsMenu.PARTSMENUTYPE.MULTI);
        else
            SceneManager.SetScene(SceneName.SceneTitle); // home is not open yet during the lessons
    }

    protected override Task InitializeScreenCoroutine()
    {
        Stage.SetFrameRateState(FrameRateState.Battle);
        _ = Run(run!.Play);
        _ = Run(Stage.One<BattleManager>().Prepare);
        return Task.CompletedTask;
    }

    protected override void OnDestroy()
    {
        if (usualSpare > 0)
            Stage.Assets.Spare = usualSpare;
        base.OnDestroy();
    }

    public override bool BeforeTap(Node element) => input.BeforeTap(element);

    /// <summary>Closes whatever is open, else cancels the selection, else opens the menu.</summary>
    public override Task OnBack()
    {
        if (Stage.One<GameLock>().TakeBack())
            return Task.CompletedTask;
        if (Stage.One<DraggingUnit>().LargeCard is { } card)
            card.PutBack();
        else if (Stage.One<TargetUI>() is { CanLeave: true } choice)
            choice.Leave();
        else if (Stage.One<BattleLogTableViewController>() is { IsOpen: true } log)
            log.Turn();
        else if (Stage.One<FormationWindow>() is { IsWindowActive: true } formations && !Stage.One<GameManager>().IsTutorial())
            formations.CloseByHand();
        else if (input.HasChoice)
            input.PutBack();
        else
            Stage.One<GameUI>().OpenMenu(SceneName.SceneGameMenu);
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
