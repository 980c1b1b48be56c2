using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// A battle against the computer, simulated with the game's own rules but without its screens. The computer also plays the player's side, with a
/// random move now and then.
/// </summary>
/// <param name="seed">Each number gives a different battle, the same every time.</param>
/// <param name="passiveAfterKills">After beating this many units, the player only ends turns.</param>
sealed class SimulatedBattle(IStaticDataPool data, battle_init_data start, int seed = 0, int passiveAfterKills = int.MaxValue)
{
    const int MaxBattles = 2000;

    readonly Random random = new(seed);
    readonly List<OpBase> moves = [];
    Actor winner = Actor.NONE;

    public QaGameManager Game { get; } = new(data, start.WithAIForHumans(data.SD.sd_AIPattern[seed % data.SD.sd_AIPattern.Length]));

    public string Id => start.battleId;
    public Actor Me => Game.data.myActor;
    public bool IsOver => winner != Actor.NONE;
    public bool IsWon => winner == Me;
    public QaAchievement Stats => Game.mission.p;

    /// <summary>The player's operations, starting with the exchange of the first cards.</summary>
    public IReadOnlyList<OpBase> PlayerMoves => moves;

    /// <summary>The first simulated battle that meets the condition.</summary>
    public static SimulatedBattle Find(IStaticDataPool data, battle_init_data start, Func<SimulatedBattle, bool> condition, int passiveAfterKills = int.MaxValue) =>
        SimulateMany(data, start, passiveAfterKills).First(condition);

    /// <summary>Simulates one battle after another, each to its end.</summary>
    public static IEnumerable<SimulatedBattle> SimulateMany(IStaticDataPool data, battle_init_data start, int passiveAfterKills = int.MaxValue) =>
        Enumerable.Range(0, MaxBattles).Select(seed => new SimulatedBattle(data, start, seed, passiveAfterKills).Finish());

    public SimulatedBattle Finish()
    {
        while (!IsOver)
            Step();
        return this;
    }

    /// <summary>Plays the opening, or one operation after it.</summary>
    /// <returns>Whether a turn has ended.</returns>
    public bool Step()
    {
        if (!Game.data.isGameStart)
        {
            PlayOpening();
            return false;
        }

        var turn = Game.data.currentTurn;
        var side = Game.data.currentPlayer;
        if (Choose(side) is not { } operation || !Post(operation))
            Post(operation = new OpTurnEnd(side.uid));
        if (side.actor == Me)
            moves.Add(operation);
        return Game.data.currentTurn > turn;
    }

    /// <returns>Whether anything happened.</returns>
    public bool Post(OpBase operation)
    {
        if (operation.pid is "")
            operation.pid = Game.data.players[Me].uid; // as the offline room does
        Game.PostOperation(operation);
        var records = Game.GetTimelines();
        winner = records.LastOrDefault(record => record.type == TL_Type.GAME_END)?.user ?? winner;
        return records is not [];
    }

    OpBase? Choose(QaPlayer side)
    {
        if (side.actor == Me && Stats.d >= passiveAfterKills)
            return null;
        var ai = new NewAI(Game, side.actor);
        var best = ai.DoOperation();
        if (side.actor != Me || random.Next(20) > 0)
            return best;
        var others = ai.var_oper.Where(candidate => candidate is not tryStayHere).ToArray();
        return others[random.Next(others.Length)].getOPer();
    }

    void PlayOpening()
    {
        var (me, computer) = (Game.data.players[Me], Game.data.players[Me.Reverse()]);
        Game.GameStart();
        Post(new OpOpeningEnd(me.uid));
        Post(new OpMariganReady(me.uid));
        Post(new NewAI(Game).DoOperation()!);
        moves.Add(new OpMarigan(me.hand.Where(_ => random.Next(3) == 0).Select(card => (int)card.uid), me.uid));
        Post(moves[0]);
        Post(new OpTurnStart());
    }
}
