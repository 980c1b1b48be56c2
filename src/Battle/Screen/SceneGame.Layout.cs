namespace Morvesk;

partial class SceneGame
{
    readonly BattleInput input;

    public SceneGame(Node node) : base(node)
    {
        var layers = new BattleLayers(node);
        Stage.Register(layers);

        _ = new CameraUtil(layers.Board);
        _ = new StageSpawnController(layers.Board);
        _ = new StageEffect(layers.Board);

        _ = new BattleField(layers.Board);
        _ = new ClosedPanelView(layers.Board);
        _ = new EffectsManager(layers.Board);
        _ = new FieldUnitCursor(layers.Board);
        _ = new PPBonus(layers.Board);
        _ = new ParticleBoard(layers.Board);
        _ = new ParticlePlayer(layers.Board);
        _ = new PlayEffectAbility(layers.Board);
        _ = new UnitActionController(layers.Board);
        _ = new UnitDataLoder(layers.Board);
        _ = new UnitSpawnController(layers.Board);

        // First, since it holds the places of the others.
        _ = new GameUI(layers.Panels);
        _ = new AbilityStatus(layers.Panels);
        _ = new BuffView(layers.Panels);
        _ = new CanvasCardUI(layers.Panels);
        _ = new CanvasEndButton(layers.Panels);
        _ = new CanvasForecastUI(layers.Panels);
        _ = new CanvasUI(layers.Panels);
        _ = new DamageView(layers.Panels);
        _ = new DeckNumUI(layers.Panels);
        _ = new EmotionManager(layers.Panels);
        _ = new FormationWindow(layers.Panels);
        _ = new InitializeDrawView(layers.Panels);
        _ = new LoadGameResources(layers.Panels);
        _ = new UnitStatus(layers.Panels);
        _ = new BattleLogTableViewController(layers.Panels);
        _ = new WaitMariganView(layers.Panels);

        _ = new CloseUp(layers.Overlay);
        _ = new AbilityBattleManager(layers.Overlay);
        _ = new BattleAEManager(layers.Overlay);
        _ = new BattleManager(layers.Overlay);
        _ = new DraggingUnit(layers.Overlay);
        _ = new ParticleUI(layers.Overlay);
        _ = new TapEffect(layers.Overlay);
        _ = new TargetUI(layers.Overlay);

        // The lock must not catch the tap that ends a show, and a lost connection blocks everything.
        _ = new GameLock(layers.TouchMasks);
        _ = new CutsceneAnimator(layers.Overlay, layers.TouchMasks);
        _ = new DisconnectView(layers.TouchMasks);

        input = new(layers.Board);
    }
}
