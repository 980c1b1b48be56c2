using Microsoft.Extensions.Logging;
using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk.Server;

/// <summary>
/// A battle against the computer, fought on the server once more with the operations that the player reports. He moves as he likes, as far
/// as the rules let him; the computer's moves must be those that it makes here.
/// </summary>
sealed class ComputerBattle
{
    /// <summary>
    /// Operations, and the letters in them: at least five times as many as a long battle has. All are kept, and would grow for as long as the player
    /// likes.
    /// </summary>
    public const int MostOperations = 2_000, MostLetters = 250_000;

    readonly QaGameManager battle;
    readonly QaPlayer computer;
    readonly ILogger log;
    readonly HashSet<(long, OP_TYPE, string)> known = [];
    Actor winner = Actor.NONE;
    OpBase? nextMove; // of the computer, as soon as somebody has asked for it, and until something changes
    bool hasGoneOn; // after the end
    int letters;

    public ComputerBattle(IStaticDataPool data, battle_init_data start, ILogger log)
    {
        battle = new(data, start);
        computer = battle.data.players.First(player => player.ai is not null);
        this.log = log;
    }

    /// <summary>How many operations it has taken.</summary>
    public int Count => known.Count;

    /// <summary>Something was reported that cannot have happened.</summary>
    public bool IsFoul { get; private set; }

    public bool IsOver => IsFoul || winner != Actor.NONE;

    /// <summary>How it has ended for the player.</summary>
    public BattleEnd End => IsFoul ? BattleEnd.Cheated : HasGivenUp ? BattleEnd.GivenUp : new(winner != computer.actor, Deeds);

    // Only the player gives up.
    bool HasGivenUp => battle.data.resultCode is ResultCode.Retire or ResultCode.Cheat;
    QaAchievement Deeds => computer.actor == battle.data.myActor ? battle.mission.e : battle.mission.p;

    /// <returns>Whether it is new.</returns>
    public bool Take(ReportOperation reported) => Take(reported, reported.Deserialize());

    /// <param name="operation">What was reported. It has another kind than the report if there is none of that.</param>
    /// <returns>Whether it is new.</returns>
    public bool Take(ReportOperation reported, OpBase operation)
    {
        if (!known.Add((operation.tl, operation.t, operation.pid)))
            return false;

        letters += reported.v.Length;
        if (IsOver)
            hasGoneOn = true;
        else if (Count <= MostOperations && letters <= MostLetters && IsPossible(reported.op, operation))
            Play(operation);
        else
            IsFoul = true;
        return true;
    }

    /// <summary>Compares the player's battle with this one, which has taken the same operations.</summary>
    public void Compare(string hash) => IsFoul |= !hasGoneOn && hash != battle.GameHash();

    /// <summary>
    /// Here is nobody whose line could be cut, and the computer never gives up. The rules let a battle begin without weather and hands, but
    /// then the player could call for both when it suits him. The computer exchanges its hand first: its cards come from the same luck, and the
    /// player could choose between two hands.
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
        // Asked before the operation changes what the computer sees.
        var isForComputer = IsForComputer(operation);
        var isItsMove = isForComputer && IsSame(operation, nextMove ??= new NewAI(battle, computer.actor).DoOperation());
        if (Post(operation))
            (IsFoul, nextMove) = (isForComputer && !isItsMove, null);
        else if (isItsMove)
            nextMove = new OpTurnEnd(computer.uid); // as the rules have refused the other one
    }

    bool IsForComputer(OpBase operation) => operation switch
    {
        OpMarigan => operation.pid == computer.uid && computer.marigan,
        OpUseCard or OpMove or OpIndirectAttack or OpFormation or OpTargetSelect or OpTurnEnd => !battle.IsMarigan && battle.data.currentPlayer == computer,
        _ => false,
    };

    /// <summary>Who sent it and when does not matter, nor the cell of a treasure: the rules take it away.</summary>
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

    /// <returns>Whether anything has happened.</returns>
    bool Post(OpBase operation)
    {
        var hasActed = false;
        try
        {
            hasActed = battle.PostOperation(operation);
        }
        catch (Exception error)
        {
            // The player's game has met the same error and goes on, so this battle does too.
            log.LogError(error, "The rules cannot play {Operation}", Json.Write(operation));
        }

        var records = battle.GetTimelines();
        winner = records.LastOrDefault(record => record.type == TL_Type.GAME_END)?.user ?? winner;
        return hasActed || records is not [];
    }
}
