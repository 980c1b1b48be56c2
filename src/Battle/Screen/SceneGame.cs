using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The battle screen. It prepares everything while still hidden; then the battle loop takes over, and the player can act.</summary>
public sealed partial class SceneGame : SceneBase
{
    /// <summary>Bytes of unused pictures to keep loaded. Large figures and fields take more, and are not worth it.</summary>
    const int BattleCacheSize = 4 << 20;

    BattleRun? run;
    long previousCacheSize;

    protected override async Task BeforeInitializeScreen()
    {
        try
        {
            await PrepareBattle();
        }
        catch (Exception error) when (error is not (RoutineEndedException or SceneTitleException))
        {
            Stage.Log.Error("making a battle ready", error);
            await ReturnHome();
        }
    }

    /// <summary>Prepares the parts in order: each needs those before it.</summary>
    async Task PrepareBattle()
    {
        Stage.Clock.Scale = 1;
        (previousCacheSize, Stage.Assets.MaxUnusedBytes) = (Stage.Assets.MaxUnusedBytes, BattleCacheSize);
        Stage.SetFrameRateState(FrameRateState.Loading);
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_PARTS, SceneID);
        if (TutorialManager.CheckFinish() && BattleSettings.EndsWhenAppCloses(Stage.BattleSettings.battle_type))
            LocalStore.IsBattle = true;
        run = Argument is QaGameManager runningGame
            ? new(Node, runningGame) : new(Node, DATA.battleinit ?? throw new Failure("There is no battle to begin."));
        var game = Stage.Get<GameManager>().game;
        await All(
            SceneManager.AddPartsCoroutine(SceneName.PartsBattery),
            run.Load(),
            Stage.Get<StageSpawnController>().StageSetAsync(game.data.stage.sdata),
            Stage.Get<CutsceneAnimator>().OpenningLoadAsync(game),
            Stage.Get<LoadGameResources>().LoadFormationIcons(),
            SoundManager.LoadSeReady(Data.Sound.GetBattleSeSheetName()));

        Stage.Get<BattleField>().Initialize();
        Stage.Get<GameUI>().Initialize();
        if (game.IsTutorial)
            _ = new TutorialCursor(Stage.Get<BattleLayers>().Overlay);
        Stage.Get<BattleLogTableViewController>().Initialize();
        // Otherwise the leftovers of earlier screens and of loading would be cleared away in the middle of the battle.
        Stage.Device.CollectGarbage();
        run.Begin();
        LocalStore.AddNew(NEWID.STAGE, game.data.stage.sdata.ID);
        LocalStore.SaveNewParams(NEWID.STAGE);
    }

    /// <summary>A battle that cannot begin must not trap the player.</summary>
    async Task ReturnHome()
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
        _ = Run(Stage.Get<BattleManager>().PreloadFigures);
        return Task.CompletedTask;
    }

    protected override void OnDestroy()
    {
        if (previousCacheSize > 0)
            Stage.Assets.MaxUnusedBytes = previousCacheSize;
        base.OnDestroy();
    }

    public override bool AcceptTap(Node element) => input.AcceptTap(element);

    /// <summary>Closes whatever is open, else cancels the selection, else opens the menu.</summary>
    public override Task OnBack()
    {
        if (Stage.Get<GameLock>().CancelPendingTouch())
            return Task.CompletedTask;
        if (Stage.Get<DraggingUnit>().LargeCard is { } card)
            card.PutBack();
        else if (Stage.Get<TargetUI>() is { CanCancel: true } choice)
            choice.Cancel();
        else if (Stage.Get<BattleLogTableViewController>() is { IsOpen: true } log)
            log.Toggle();
        else if (Stage.Get<FormationWindow>() is { IsWindowActive: true } formations && !Stage.Get<GameManager>().IsTutorial())
            formations.CloseIfAllowed();
        else if (input.HasSelection)
            input.CancelSelection();
        else
            Stage.Get<GameUI>().OpenMenuIfAllowed(SceneName.SceneGameMenu);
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
