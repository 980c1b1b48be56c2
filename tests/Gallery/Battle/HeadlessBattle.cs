using Morvesk.Content.Data;
using QaGameLib.BattleCore;
using RoomRx;

namespace Morvesk.Gallery;

/// <summary>A whole battle along the client's path, without a picture. The computer plays both sides.</summary>
public sealed class HeadlessBattle : IDisposable, IStaticDataPool
{
    static readonly Lazy<DATAPOOL> MasterData = new(() => GameData.Build().IndexAbilities());

    /// <summary>At this speed every frame is one second of the game, while the player's time runs as always.</summary>
    const int FastForward = 60;

    /// <param name="journal">Hears what the screen would have been told.</param>
    /// <param name="takesTime">Whether the show lasts as long as on the screen.</param>
    public HeadlessBattle(battle_init_data start, Action<string>? journal = null, bool takesTime = false)
    {
        Stage.Register<IStaticDataPool>(this);
        Stage.DATA.common = new() { uid = start.uid };
        Stage.DATA.pc = new() { tutorial_id = int.MaxValue };
        Stage.BattleSettings.battle_type = BattleKind.FREE;
        Stage.Assets.Source = new PlainEffects();
        var node = new Node("Battle", Stage.Root);
        Stage.Register<ITutorialManager>(new TutorialManager(node));
        _ = new RoomServiceManager(node);
        BattleStub.RegisterAll(Stage, journal, takesTime);
        Stage.Register<ICallScreens>(new NoScreens(journal));
        Stage.Instance<RoomServiceManager>().offlineMode();
        Run = new(node, start);
        Player = new(node);
    }

    public TestStage Test { get; } = new();

    public Stage Stage => Test.Stage;

    public DATAPOOL SD => MasterData.Value;

    public BattleRun Run { get; }

    public AutomaticPlayer Player { get; }

    public GameManager GameManager => Stage.Get<GameManager>();

    public QaGameManager Game => GameManager.game;

    /// <summary>Whether the last command has been played.</summary>
    public bool HasEnded { get; private set; }

    public void Begin() => Stage.Run(async () =>
    {
        await Run.Load();
        Run.Begin();
        await Run.Play();
        HasEnded = true;
    });

    /// <summary>Plays it to its end.</summary>
    public void Finish()
    {
        Stage.Clock.Scale = FastForward;
        Begin();
        Test.RunUntil(() => HasEnded, seconds: 3600);
    }

    public void Dispose() => Test.Dispose();
}
