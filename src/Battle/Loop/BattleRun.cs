using QaGameLib.BattleCore;
using R3;

namespace Morvesk;

/// <summary>
/// Sets up and runs one battle on the node of its screen. Everything visible must be on the stage first; between <see cref="Load"/> and
/// <see cref="Begin"/> the screen gets ready.
/// </summary>
public sealed class BattleRun : BattleComponent
{
    readonly QaGameManager game;

    /// <param name="start">The start data of the battle.</param>
    public BattleRun(Node node, battle_init_data start) : this(node, new QaGameManager(node.Stage.Get<IStaticDataPool>(), start))
    {
    }

    /// <param name="game">May already be under way.</param>
    public BattleRun(Node node, QaGameManager game) : base(node)
    {
        this.game = game;
        BattleSettings.boardType = game.data.init.boardId;
        Stage.Register(new GameManager(node, game));
        Stage.Register(new BattleOperationCore(node, game));
        Stage.Register(new BattleCommandManager(new Node("Commands", node)));
        Stage.Register(new ScreenSync(node));
        Stage.Register(new BattleLoopManager(node));
        Stage.Register(new UnitActionPlayer(node));
        Stage.Register(new InitializeDraw(node));
        _ = new BattleNetworkView(node);
        GameLock.SetMask();
    }

    /// <summary>Creates all cards and figures.</summary>
    public Task Load() => GameManager.InitializeAsync();

    /// <summary>Tells the other player that this one is ready, and starts the engine.</summary>
    public void Begin()
    {
        GameManager.InitializeBoss();
        RoomServiceManager.SetPlayerProperty("init", 1);
        // Other players may speak only for their own leader.
        RoomServiceManager.ReceiveEmotionAsObservable().Where(emote => !emote.isFromOpponent || emote.type == (int)BattleData.enemyActor)
            .Subscribe(emote => EmotionManager.Play(emote.leaderID, emote.emoteTextId, (Actor)emote.type, emote.voiceID, emote.name)).DisposeWith(this);
        BattleOperationCore.GameStart();
    }

    /// <summary>Plays the battle to its end.</summary>
    public Task Play()
    {
        var result = game.GetResult();
        if (result.timeline.Length > 0)
            BattleCommandManager.Add(result);
        return BattleLoopManager.DoBattle(game);
    }
}
