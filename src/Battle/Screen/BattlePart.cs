namespace Morvesk;

/// <summary>
/// A visible part of the battle. Commands reach it through its interface; other parts use it directly, by its name.
/// </summary>
abstract class BattlePart(Node node) : BattleComponent(node)
{
    protected BattleLayers Layers => Stage.Get<BattleLayers>();
    protected new AbilityBattleManager AbilityBattleManager => Stage.Get<AbilityBattleManager>();
    protected new AbilityStatus AbilityStatus => Stage.Get<AbilityStatus>();
    protected new BattleAEManager BattleAEManager => Stage.Get<BattleAEManager>();
    protected new BattleField BattleField => Stage.Get<BattleField>();
    protected CloseUp CloseUp => Stage.Get<CloseUp>();
    protected BattleLogTableViewController BattleLogView => Stage.Get<BattleLogTableViewController>();
    protected new BattleManager BattleManager => Stage.Get<BattleManager>();
    protected new BuffView BuffView => Stage.Get<BuffView>();
    protected new CameraUtil CameraUtil => Stage.Get<CameraUtil>();
    protected CanvasBossUI CanvasBossUI => Stage.Get<CanvasBossUI>();
    protected new CanvasCardUI CanvasCardUI => Stage.Get<CanvasCardUI>();
    protected new CanvasEndButton CanvasEndButton => Stage.Get<CanvasEndButton>();
    protected new CanvasForecastUI CanvasForecastUI => Stage.Get<CanvasForecastUI>();
    protected new CanvasUI CanvasUI => Stage.Get<CanvasUI>();
    protected new ClosedPanelView ClosedPanelView => Stage.Get<ClosedPanelView>();
    protected new CutsceneAnimator CutsceneAnimator => Stage.Get<CutsceneAnimator>();
    protected new DamageView DamageView => Stage.Get<DamageView>();
    protected DeckNumUI DeckNumUI => Stage.Get<DeckNumUI>();
    protected new DisconnectView DisconnectView => Stage.Get<DisconnectView>();
    protected new DraggingUnit DraggingUnit => Stage.Get<DraggingUnit>();
    protected new EffectsManager EffectsManager => Stage.Get<EffectsManager>();
    protected new EmotionManager EmotionManager => Stage.Get<EmotionManager>();
    protected new FieldUnitCursor FieldUnitCursor => Stage.Get<FieldUnitCursor>();
    protected new FormationWindow FormationWindow => Stage.Get<FormationWindow>();
    protected new GameLock GameLock => Stage.Get<GameLock>();
    protected new GameUI GameUI => Stage.Get<GameUI>();
    protected new InitializeDrawView InitializeDrawView => Stage.Get<InitializeDrawView>();
    protected new LoadGameResources LoadGameResources => Stage.Get<LoadGameResources>();
    protected new PPBonus PPBonus => Stage.Get<PPBonus>();
    protected new ParticleBoard ParticleBoard => Stage.Get<ParticleBoard>();
    protected new ParticlePlayer ParticlePlayer => Stage.Get<ParticlePlayer>();
    protected new ParticleUI ParticleUI => Stage.Get<ParticleUI>();
    protected new PlayEffectAbility PlayEffectAbility => Stage.Get<PlayEffectAbility>();
    protected StageEffect StageEffect => Stage.Get<StageEffect>();
    protected StageSpawnController StageSpawnController => Stage.Get<StageSpawnController>();
    protected new TargetUI TargetUI => Stage.Get<TargetUI>();
    protected new UnitActionController UnitActionController => Stage.Get<UnitActionController>();
    protected new UnitDataLoder UnitDataLoder => Stage.Get<UnitDataLoder>();
    protected new UnitSpawnController UnitSpawnController => Stage.Get<UnitSpawnController>();
    protected new UnitStatus UnitStatus => Stage.Get<UnitStatus>();
    protected new WaitMariganView WaitMariganView => Stage.Get<WaitMariganView>();
}
