using Microsoft.Extensions.Logging;
using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk.Server;

/// <summary>
/// A battle against the computer, replayed on the server from the operations that the player reports. The player may make any legal move; the
/// computer's moves must match those that the server computes.
/// </summary>
sealed class ComputerBattle
{
    /// <summary>
    /// Limits for the number of operations and their total length, at least five times what a long battle needs. All are stored, so a player could
    /// otherwise send them forever.
    /// </summary>
    public const int MaxOperations = 2_000, MaxCharacters = 250_000;

    readonly QaGameManager battle;
    readonly QaPlayer computer;
    readonly ILogger log;
    readonly HashSet<(long, OP_TYPE, string)> received = [];
    Actor winner = Actor.NONE;
    OpBase? nextMove; // the computer's, computed on demand and kept until the battle changes
    bool hasContinued; // the player has reported operations after the end
    int characters;

    public ComputerBattle(IStaticDataPool data, battle_init_data start, ILogger log)
    {
        battle = new(data, start);
        computer = battle.data.players.First(player => player.ai is not null);
        this.log = log;
    }

    /// <summary>The number of operations received so far.</summary>
    public int Count => received.Count;

    /// <summary>The player has reported something impossible.</summary>
    public bool HasCheated { get; private set; }

    public bool IsOver => HasCheated || winner != Actor.NONE;

    /// <summary>How the battle ended for the player.</summary>
    public BattleEnd End => HasCheated ? BattleEnd.Cheated : HasGivenUp ? BattleEnd.GivenUp : new(winner != computer.actor, Stats);

    // Only the player gives up.
    bool HasGivenUp => battle.data.resultCode is ResultCode.Retire or ResultCode.Cheat;
    QaAchievement Stats => computer.actor == battle.data.myActor ? battle.mission.e : battle.mission.p;

    public bool ReceiveIfNew(ReportOperation reported) => ReceiveIfNew(reported, reported.Deserialize());

    /// <param name="operation">The reported operation. Its kind differs from the report's if the report names one that doesn't exist.</param>
    public bool ReceiveIfNew(ReportOperation reported, OpBase operation)
    {
        if (!received.Add((operation.tl, operation.t, operation.pid)))
            return false;

        characters += reported.v.Length;
        if (IsOver)
            hasContinued = true;
        else if (Count <= MaxOperations && characters <= MaxCharacters && IsPossible(reported.op, operation))
            Play(operation);
        else
            HasCheated = true;
        return true;
    }

    /// <summary>Compares the player's battle with this one after the same operations.</summary>
    public void CheckHash(string hash) => HasCheated |= !hasContinued && hash != battle.GameHash();

    /// <summary>
    /// Rejects what can't happen here: lost connections, and a computer that gives up. The rules let a battle begin without weather and hands, but
    /// then the player could request both at the best moment. The computer exchanges its hand first: both shuffle with the same random numbers, so
    /// the player could otherwise choose between two orders of the deck.
    /// </summary>
    bool IsPossible(int kind, OpBase operation) => kind == (int)operation.t && operation switch
    {
        OpNetworkResult or OpUserSelecting => false,
        OpRetire retire => retire.user != computer.actor,
        OpMariganReady => battle.data.isGameStart,
        OpMarigan => battle.data.isMariganStart && (operation.pid == computer.uid || !computer.marigan || battle.IsMariganSkip),
        _ => true,
    };

    void Play(OpBase operation)
    {
        // Computed before the operation changes what the computer sees.
        var isComputerMove = IsComputerMove(operation);
        var isExpected = isComputerMove && IsSame(operation, nextMove ??= new NewAI(battle, computer.actor).DoOperation());
        if (Post(operation))
            (HasCheated, nextMove) = (isComputerMove && !isExpected, null);
        else if (isExpected)
            nextMove = new OpTurnEnd(computer.uid); // the rules have refused its first choice
    }

    bool IsComputerMove(OpBase operation) => operation switch
    {
        OpMarigan => operation.pid == computer.uid && computer.marigan,
        OpUseCard or OpMove or OpIndirectAttack or OpFormation or OpTargetSelect or OpTurnEnd => !battle.IsMarigan && battle.data.currentPlayer == computer,
        _ => false,
    };

    /// <summary>Ignores the sender, the time, and the cell of a treasure, which the rules discard.</summary>
    bool IsSame(OpBase operation, OpBase? expected)
    {
        if (expected is null)
            return false;

        expected = new ReportOperation(expected).Deserialize();
        (expected.tl, expected.pid) = (operation.tl, operation.pid);
        return Text(expected) == Text(operation);
    }

    string Text(OpBase operation)
    {
        if (operation is OpUseCard use && battle.data.FindCard(use.u)?.IsSpell() == true)
            use.p = Position.Default;
        return Json.Write(operation);
    }

    /// <returns>Whether the operation changed anything.</returns>
    bool Post(OpBase operation)
    {
        var isAccepted = false;
        try
        {
            isAccepted = battle.PostOperation(operation);
        }
        catch (Exception error)
        {
            // The player's game has hit the same error and goes on, so this battle does too.
            log.LogError(error, "The rules cannot play {Operation}", Json.Write(operation));
        }

        var records = battle.GetTimelines();
        winner = records.LastOrDefault(record => record.type == TL_Type.GAME_END)?.user ?? winner;
        return isAccepted || records is not [];
    }
}
