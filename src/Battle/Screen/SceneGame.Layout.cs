namespace Morvesk;

partial class SceneGame
{
    readonly BattleInput input;

    public SceneGame(Node node) : base(node)
    {
        var layers = new BattleLayers(node);
        Stage.Put(layers);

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

        _ = new CloseUp(layers.Shows);
        _ = new AbilityBattleManager(layers.Shows);
        _ = new BattleAEManager(layers.Shows);
        _ = new BattleManager(layers.Shows);
        _ = new DraggingUnit(layers.Shows);
        _ = new ParticleUI(layers.Shows);
        _ = new TapEffect(layers.Shows);
        _ = new TargetUI(layers.Shows);

        // The lock must not catch the tap that ends a show, and a lost connection blocks everything.
        _ = new GameLock(layers.Masks);
        _ = new CutsceneAnimator(layers.Shows, layers.Masks);
        _ = new DisconnectView(layers.Masks);

        input = new(layers.Board);
    }
}
