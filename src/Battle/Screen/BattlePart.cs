namespace Morvesk;

/// <summary>
/// A visible part of the battle. Commands reach it through its interface; other parts use it directly, by its name.
/// </summary>
abstract class BattlePart(Node node) : BattleComponent(node)
{
    protected BattleLayers Layers => Stage.One<BattleLayers>();
    protected new AbilityBattleManager AbilityBattleManager => Stage.One<AbilityBattleManager>();
    protected new AbilityStatus AbilityStatus => Stage.One<AbilityStatus>();
    protected new BattleAEManager BattleAEManager => Stage.One<BattleAEManager>();
    protected new BattleField BattleField => Stage.One<BattleField>();
    protected CloseUp CloseUp => Stage.One<CloseUp>();
    protected BattleLogTableViewController BattleLogView => Stage.One<BattleLogTableViewController>();
    protected new BattleManager BattleManager => Stage.One<BattleManager>();
    protected new BuffView BuffView => Stage.One<BuffView>();
    protected new CameraUtil CameraUtil => Stage.One<CameraUtil>();
    protected CanvasBossUI CanvasBossUI => Stage.One<CanvasBossUI>();
    protected new CanvasCardUI CanvasCardUI => Stage.One<CanvasCardUI>();
    protected new CanvasEndButton CanvasEndButton => Stage.One<CanvasEndButton>();
    protected new CanvasForecastUI CanvasForecastUI => Stage.One<CanvasForecastUI>();
    protected new CanvasUI CanvasUI => Stage.One<CanvasUI>();
    protected new ClosedPanelView ClosedPanelView => Stage.One<ClosedPanelView>();
    protected new CutsceneAnimator CutsceneAnimator => Stage.One<CutsceneAnimator>();
    protected new DamageView DamageView => Stage.One<DamageView>();
    protected DeckNumUI DeckNumUI => Stage.One<DeckNumUI>();
    protected new DisconnectView DisconnectView => Stage.One<DisconnectView>();
    protected new DraggingUnit DraggingUnit => Stage.One<DraggingUnit>();
    protected new EffectsManager EffectsManager => Stage.One<EffectsManager>();
    protected new EmotionManager EmotionManager => Stage.One<EmotionManager>();
    protected new FieldUnitCursor FieldUnitCursor => Stage.One<FieldUnitCursor>();
    protected new FormationWindow FormationWindow => Stage.One<FormationWindow>();
    protected new GameLock GameLock => Stage.One<GameLock>();
    protected new GameUI GameUI => Stage.One<GameUI>();
    protected new InitializeDrawView InitializeDrawView => Stage.One<InitializeDrawView>();
    protected new LoadGameResources LoadGameResources => Stage.One<LoadGameResources>();
    protected new PPBonus PPBonus => Stage.One<PPBonus>();
    protected new ParticleBoard ParticleBoard => Stage.One<ParticleBoard>();
    protected new ParticlePlayer ParticlePlayer => Stage.One<ParticlePlayer>();
    protected new ParticleUI ParticleUI => Stage.One<ParticleUI>();
    protected new PlayEffectAbility PlayEffectAbility => Stage.One<PlayEffectAbility>();
    protected StageEffect StageEffect => Stage.One<StageEffect>();
    protected StageSpawnController StageSpawnController => Stage.One<StageSpawnController>();
    protected new TargetUI TargetUI => Stage.One<TargetUI>();
    protected new UnitActionController UnitActionController => Stage.One<UnitActionController>();
    protected new UnitDataLoder UnitDataLoder => Stage.One<UnitDataLoder>();
    protected new UnitSpawnController UnitSpawnController => Stage.One<UnitSpawnController>();
    protected new UnitStatus UnitStatus => Stage.One<UnitStatus>();
    protected new WaitMariganView WaitMariganView => Stage.One<WaitMariganView>();
}
