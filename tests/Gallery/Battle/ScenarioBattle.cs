using Morvesk.Arena.Scenarios;
using QaGameLib.BattleCore;
using RoomRx;

namespace Morvesk.Gallery;

/// <summary>
/// The real screen with a scenario. Every unit is in its place at once; then what is written happens by itself, one thing after the
/// other, and the player may go on. An opponent for whom nothing is written only ends turns.
/// </summary>
public sealed class ScenarioBattle : BattleComponent
{
    /// <summary>To look at the board first.</summary>
    const float Pause = 0.5f;

    readonly IEnumerator<OpBase> operations;
    double startTime;

    ScenarioBattle(Node node, Scenario situation) : base(node)
    {
        operations = situation.OperationsToPlay.GetEnumerator();
        startTime = double.PositiveInfinity;
        _ = Run(ShowOpeningState);
    }

    /// <param name="text">In the language of scenarios, with the game's cards.</param>
    public static void Open(Stage stage, string text)
    {
        var situation = new Scenario(text, () => stage.SD);
        var game = situation.Battle;
        game.data.init.boardId = game.data.board.boardSize.y switch { 4 => 3, 5 => 4, _ => 1 };
        foreach (var player in game.data.players)
            player.Sleeve = stage.SD.sd_ItemSleeve[0];
        stage.DATA.common = new() { uid = game.data.init.uid };
        stage.DATA.pc = new() { tutorial_id = int.MaxValue };
        stage.BattleSettings.battle_type = BattleKind.FREE;
        stage.BattleSettings.Solo();
        stage.Register<IBattleServer>(new NullBattleServer());
        stage.Instance<RoomServiceManager>().offlineMode();
        var screens = stage.Instance<SceneManager>();
        screens.SetScene(SceneName.SceneGame, game);
        stage.Run(async () =>
        {
            await Until(() => screens.GetCurrentScene() is { SceneID: SceneName.SceneGame, IsCompleteInitialize: true });
            _ = new ScenarioBattle(screens.GetCurrentScene()!.Node, situation);
        });
    }

    /// <summary>Whether all that is written has happened.</summary>
    public bool HasPlayedScenario { get; private set; }

    protected override void OnUpdate()
    {
        if (HasPlayedScenario || Stage.Clock.Now < startTime || !BattleCommandManager.IsEmpty || !BattleCommandManager.EndCommand()
            || GameManager.CheckFinishGame())
            return;
        HasPlayedScenario = !operations.MoveNext();
        if (HasPlayedScenario)
            return;
        GameManager.game.PostOperation(operations.Current);
        BattleCommandManager.Add(GameManager.game.GetResult());
    }

    /// <summary>What the opening of a battle would have brought about.</summary>
    async Task ShowOpeningState()
    {
        var game = GameManager.game;
        InitializeDraw.Finish();
        foreach (var player in game.data.players)
        {
            foreach (var card in player.hand.Select(card => GameManager.GetAllUnitParamID(card)!))
                await AddHandCard(card, player.actor);
            await CanvasCardUI.UpdatePosition(player.actor);
            CanvasUI.UpdatePP(player.app, player.app.Count(slot => slot != (byte)PointSlot.Empty), player.actor, use: false);
            foreach (var unit in player.board.Where(unit => unit.states.Count > 0))
                game.AddTL(new(TL_Type.STATE_ADD) { user = player.actor, what = unit.states[0].ID, values = [new(unit.Copy())] });
        }
        BattleCommandManager.Add(game.GetResult());

        GameUI.ViewUnitStatus(true);
        GameUI.IsMenuEnable = true;
        BattleData.isTurnEnd = true;
        CanvasEndButton.ViewTurnEnd(true, game.data.turnPlayer);
        CanvasUI.TurnEndRotation(true);
        GameManager.UpdateCost(BattleData.myActor);
        EmotionManager.EmotionActive(true);
        FormationWindow.UpdateFormationButton(true);
        GameManager.CheckFormation();
        FieldUnitCursor.SetFieldCursor();
        foreach (var unit in GameManager.GetUnitsOnField())
            unit.UpdateTint();
        GameLock.ReleaseMask();
        await GameUI.ViewUI(true, VIEW_UI.ALL);
        startTime = Stage.Clock.Now + Pause;
    }

    async Task AddHandCard(UnitParams card, Actor side)
    {
        card.ViewCard(true);
        if (side != BattleData.myActor)
        {
            await CanvasCardUI.AddEnemy1st(card);
            return;
        }
        card.SetCardBackFace(false);
        await CanvasCardUI.Add1st(card);
        card.ViewParams(true);
    }
}
