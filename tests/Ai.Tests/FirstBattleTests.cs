using Morvesk.Content.Data;

namespace Morvesk.Ai.Tests;

/// <summary>A player who has just learnt to play wins the first battles, with the deck from the lessons.</summary>
public class FirstBattleTests : IStaticDataPool
{
    const int Battles = 25, MaxLosses = 1, MaxIdlePercent = 10;

    public DATAPOOL SD { get; } = GameData.Build();

    public static IEnumerable<object[]> Opponents => GameData.Build().sd_EnemyDeck.Where(deck => deck.difficulty == 1).Select(deck => new object[] { deck.name });

    [Theory]
    [MemberData(nameof(Opponents))]
    public void A_beginner_hardly_ever_loses(string opponent)
    {
        var lost = RunBattles(opponent).Count(battle => battle.GetTimelines().Last(record => record.type == TL_Type.GAME_END).user != Actor.PLAYER);
        Assert.InRange(lost, 0, MaxLosses);
    }

    [Theory]
    [MemberData(nameof(Opponents))]
    public void The_opponent_hardly_ever_lets_a_turn_pass(string opponent)
    {
        bool[] isIdle =
        [
            .. from battle in RunBattles(opponent)
               let operations = battle.GetAllOperations()
               from step in operations.Zip(operations.Skip(1))
               where step.Second is OpTurnEnd && step.Second.pid == battle.data.players[Actor.ENEMY].uid
               select step.First is OpTurnEnd,
        ];
        Assert.InRange(100 * isIdle.Count(idle => idle) / isIdle.Length, 0, MaxIdlePercent);
    }

    IEnumerable<QaGameManager> RunBattles(string opponent)
    {
        var matchFactory = new MatchFactory(SD, seed: 1);
        return Enumerable.Range(0, Battles).Select(number => Fight(matchFactory.CreateMatch(number, "Village Feast", opponent).StartData, new(number)));
    }

    QaGameManager Fight(battle_init_data start, Random random)
    {
        start.decks[1].ai = FirstBattles.GentlePlayStyleId;
        var battle = new QaGameManager(this, start);
        battle.PostOperation(new OpGameStart());
        battle.PostOperation(new OpMariganReady());
        foreach (var player in battle.data.players)
            battle.PostOperation(new OpMarigan([], player.uid));
        battle.PostOperation(new OpTurnStart());
        while (!battle.data.isGameEnd)
        {
            var computer = new NewAI(battle, battle.data.turnPlayer);
            var operation = computer.DoOperation()!;
            if (battle.data.turnPlayer == Actor.PLAYER)
                operation = PickMove(computer, random) ?? new OpTurnEnd(battle.data.currentPlayer.uid);
            if (!battle.PostOperation(operation))
                battle.PostOperation(new OpTurnEnd(battle.data.currentPlayer.uid));
        }
        return battle;
    }

    /// <summary>Like the beginner of the tours: takes any unit that can do something, strikes if it can, and otherwise goes as far ahead as possible.</summary>
    static OpBase? PickMove(NewAI computer, Random random) => computer.var_oper.OfType<abstractTryBoardLocator>()
        .Where(candidate => candidate is not tryStayHere)
        .GroupBy(candidate => candidate.datum).OrderBy(_ => random.Next()).FirstOrDefault()?
        .MinBy(candidate => candidate is tryMoveOper { act.type: not RANGE_TYPE.MOVE } ? -1 : candidate.pos.y)!.getOPer();
}
