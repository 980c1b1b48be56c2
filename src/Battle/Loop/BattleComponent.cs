
namespace Morvesk;

/// <summary>
/// A component of a battle. It calls all other parts by their plain names: <c>CanvasCardUI.DeckDrawScale(true);</c>. Everything visible
/// or audible is behind interfaces, so a battle also runs without a screen.
/// </summary>
public abstract class BattleComponent(Node node) : GameComponent(node)
{
    protected BattleSettings BattleSettings => Stage.BattleSettings;
    protected IBattleServer BattleServer => Stage.GetOrAdd<IBattleServer>(static stage => stage.RPCBattle);
    protected ICallScreens Screens => Stage.CallScreens;
    protected new IBattleSound SoundManager => Stage.GetOrAdd<IBattleSound>(static stage => stage.Instance<SoundManager>());

    // The battle loop.
    protected GameManager GameManager => Stage.Get<GameManager>();
    protected BattleData BattleData => GameManager.BattleData;
    protected BattleOperationCore BattleOperationCore => Stage.Get<BattleOperationCore>();
    protected ScreenSync ScreenSync => Stage.Get<ScreenSync>();
    protected BattleCommandManager BattleCommandManager => Stage.Get<BattleCommandManager>();
    protected BattleLoopManager BattleLoopManager => Stage.Get<BattleLoopManager>();
    protected InitializeDraw InitializeDraw => Stage.Get<InitializeDraw>();
    protected IGameLock GameLock => Stage.Get<IGameLock>();
    protected IInitializeDrawView InitializeDrawView => Stage.Get<IInitializeDrawView>();
    protected IWaitMariganView WaitMariganView => Stage.Get<IWaitMariganView>();
    protected IDisconnectView DisconnectView => Stage.Get<IDisconnectView>();

    // Figures and effects.
    protected UnitActionPlayer UnitActionPlayer => Stage.Get<UnitActionPlayer>();
    protected IUnitSpawnController UnitSpawnController => Stage.Get<IUnitSpawnController>();
    protected IUnitActionController UnitActionController => Stage.Get<IUnitActionController>();
    protected IBattleManager BattleManager => Stage.Get<IBattleManager>();
    protected IAbilityBattleManager AbilityBattleManager => Stage.Get<IAbilityBattleManager>();
    protected ICutsceneAnimator CutsceneAnimator => Stage.Get<ICutsceneAnimator>();
    protected ICameraUtil CameraUtil => Stage.Get<ICameraUtil>();
    protected IDamageView DamageView => Stage.Get<IDamageView>();
    protected IPlayEffectAbility PlayEffectAbility => Stage.Get<IPlayEffectAbility>();
    protected IEffectsManager EffectsManager => Stage.Get<IEffectsManager>();
    protected IParticlePlayer ParticlePlayer => Stage.Get<IParticlePlayer>();
    protected IParticleBoard ParticleBoard => Stage.Get<IParticleBoard>();
    protected IParticleUI ParticleUI => Stage.Get<IParticleUI>();
    protected IBattleAEManager BattleAEManager => Stage.Get<IBattleAEManager>();

    // Board, hand and panels.
    protected IGameUI GameUI => Stage.Get<IGameUI>();
    protected IBattleField BattleField => Stage.Get<IBattleField>();
    protected IDraggingUnit DraggingUnit => Stage.Get<IDraggingUnit>();
    protected IFieldUnitCursor FieldUnitCursor => Stage.Get<IFieldUnitCursor>();
    protected ICanvasCardUI CanvasCardUI => Stage.Get<ICanvasCardUI>();
    protected ICanvasUI CanvasUI => Stage.Get<ICanvasUI>();
    protected ICanvasEndButton CanvasEndButton => Stage.Get<ICanvasEndButton>();
    protected ICanvasForecastUI CanvasForecastUI => Stage.Get<ICanvasForecastUI>();
    protected IFormationWindow FormationWindow => Stage.Get<IFormationWindow>();
    protected IEmotionManager EmotionManager => Stage.Get<IEmotionManager>();
    protected IAbilityStatus AbilityStatus => Stage.Get<IAbilityStatus>();
    protected IBuffView BuffView => Stage.Get<IBuffView>();
    protected ITargetUI TargetUI => Stage.Get<ITargetUI>();
    protected IUnitStatus UnitStatus => Stage.Get<IUnitStatus>();
    protected ITutorialCursor TutorialCursor => Stage.Get<ITutorialCursor>();
    protected IPPBonus PPBonus => Stage.Get<IPPBonus>();
    protected IClosedPanelView ClosedPanelView => Stage.Get<IClosedPanelView>();
    protected ILoadGameResources LoadGameResources => Stage.Get<ILoadGameResources>();
    protected IUnitDataLoder UnitDataLoder => Stage.Get<IUnitDataLoder>();

    /// <summary>Leaves the battle for the battle menu.</summary>
    protected void ReturnToBattleMenu() => Screens.SetScene(SceneName.SceneHome, new PartsMenu.MENUPARAM(PartsMenu.PARTSMENUTYPE.MULTI));
}
