
namespace Morvesk;

/// <summary>
/// A component of a battle. It calls all other parts by their plain names: <c>CanvasCardUI.DeckDrawScale(true);</c>. Everything visible
/// or audible is behind interfaces, so a battle also runs without a screen.
/// </summary>
public abstract class BattleComponent(Node node) : GameComponent(node)
{
    protected BattleSettings BattleSettings => Stage.BattleSettings;
    protected IBattleServer BattleServer => Stage.One<IBattleServer>(static stage => stage.RPCBattle);
    protected ICallScreens Screens => Stage.CallScreens;
    protected new IBattleSound SoundManager => Stage.One<IBattleSound>(static stage => stage.Instance<SoundManager>());

    // The battle loop.
    protected GameManager GameManager => Stage.One<GameManager>();
    protected BattleData BattleData => GameManager.BattleData;
    protected BattleOperationCore BattleOperationCore => Stage.One<BattleOperationCore>();
    protected Aftermath Aftermath => Stage.One<Aftermath>();
    protected BattleCommandManager BattleCommandManager => Stage.One<BattleCommandManager>();
    protected BattleLoopManager BattleLoopManager => Stage.One<BattleLoopManager>();
    protected InitializeDraw InitializeDraw => Stage.One<InitializeDraw>();
    protected IGameLock GameLock => Stage.One<IGameLock>();
    protected IInitializeDrawView InitializeDrawView => Stage.One<IInitializeDrawView>();
    protected IWaitMariganView WaitMariganView => Stage.One<IWaitMariganView>();
    protected IDisconnectView DisconnectView => Stage.One<IDisconnectView>();

    // Figures and effects.
    protected UnitActionPlayer UnitActionPlayer => Stage.One<UnitActionPlayer>();
    protected IUnitSpawnController UnitSpawnController => Stage.One<IUnitSpawnController>();
    protected IUnitActionController UnitActionController => Stage.One<IUnitActionController>();
    protected IBattleManager BattleManager => Stage.One<IBattleManager>();
    protected IAbilityBattleManager AbilityBattleManager => Stage.One<IAbilityBattleManager>();
    protected ICutsceneAnimator CutsceneAnimator => Stage.One<ICutsceneAnimator>();
    protected ICameraUtil CameraUtil => Stage.One<ICameraUtil>();
    protected IDamageView DamageView => Stage.One<IDamageView>();
    protected IPlayEffectAbility PlayEffectAbility => Stage.One<IPlayEffectAbility>();
    protected IEffectsManager EffectsManager => Stage.One<IEffectsManager>();
    protected IParticlePlayer ParticlePlayer => Stage.One<IParticlePlayer>();
    protected IParticleBoard ParticleBoard => Stage.One<IParticleBoard>();
    protected IParticleUI ParticleUI => Stage.One<IParticleUI>();
    protected IBattleAEManager BattleAEManager => Stage.One<IBattleAEManager>();

    // Board, hand and panels.
    protected IGameUI GameUI => Stage.One<IGameUI>();
    protected IBattleField BattleField => Stage.One<IBattleField>();
    protected IDraggingUnit DraggingUnit => Stage.One<IDraggingUnit>();
    protected IFieldUnitCursor FieldUnitCursor => Stage.One<IFieldUnitCursor>();
    protected ICanvasCardUI CanvasCardUI => Stage.One<ICanvasCardUI>();
    protected ICanvasUI CanvasUI => Stage.One<ICanvasUI>();
    protected ICanvasEndButton CanvasEndButton => Stage.One<ICanvasEndButton>();
    protected ICanvasForecastUI CanvasForecastUI => Stage.One<ICanvasForecastUI>();
    protected IFormationWindow FormationWindow => Stage.One<IFormationWindow>();
    protected IEmotionManager EmotionManager => Stage.One<IEmotionManager>();
    protected IAbilityStatus AbilityStatus => Stage.One<IAbilityStatus>();
    protected IBuffView BuffView => Stage.One<IBuffView>();
    protected ITargetUI TargetUI => Stage.One<ITargetUI>();
    protected IUnitStatus UnitStatus => Stage.One<IUnitStatus>();
    protected ITutorialCursor TutorialCursor => Stage.One<ITutorialCursor>();
    protected IPPBonus PPBonus => Stage.One<IPPBonus>();
    protected IClosedPanelView ClosedPanelView => Stage.One<IClosedPanelView>();
    protected ILoadGameResources LoadGameResources => Stage.One<ILoadGameResources>();
    protected IUnitDataLoder UnitDataLoder => Stage.One<IUnitDataLoder>();

    /// <summary>Leaves the battle for the battle menu.</summary>
    protected void LeadToBattles() => Screens.SetScene(SceneName.SceneHome, new PartsMenu.MENUPARAM(PartsMenu.PARTSMENUTYPE.MULTI));
}
