using Morvesk.Content.Data;

namespace Morvesk.Ai.Tests;

/// <summary>Whoever has just learnt to play wins his first battles, with the deck that he knows from the lessons.</summary>
public class FirstBattleTests : IStaticDataPool
{
    const int Battles = 25, Lost = 1;

    public DATAPOOL SD { get; } = GameData.Build();

    public static IEnumerable<object[]> Opponents => GameData.Build().sd_EnemyDeck.Where(deck => deck.difficulty == 1).Select(deck => new object[] { deck.name });

    [Theory]
    [MemberData(nameof(Opponents))]
    public void A_beginner_hardly_ever_loses(string opponent)
    {
        var matchmaker = new Matchmaker(SD, seed: 1);
        var lost = Enumerable.Range(0, Battles).Count(number => !IsWon(matchmaker.Pair(number, "Village Feast", opponent).Start, new(number)));
        Assert.InRange(lost, 0, Lost);
    }

    bool IsWon(battle_init_data start, Random random)
    {
        start.decks[1].ai = FirstBattles.Temper;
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
                operation = Touch(computer, random) ?? new OpTurnEnd(battle.data.currentPlayer.uid);
            if (!battle.PostOperation(operation))
                battle.PostOperation(new OpTurnEnd(battle.data.currentPlayer.uid));
        }
        return battle.GetTimelines().Last(record => record.type == TL_Type.GAME_END).user == Actor.PLAYER;
    }

    /// <summary>Like the beginner of the tours he takes anybody who can do something, strikes if he can, and else goes as far ahead as possible.</summary>
    static OpBase? Touch(NewAI computer, Random random) => computer.var_oper.OfType<abstractTryBoardLocator>().Where(candidate => candidate is not tryStayHere)
        .GroupBy(candidate => candidate.datum).OrderBy(_ => random.Next()).FirstOrDefault()?
        .MinBy(candidate => candidate is tryMoveOper { act.type: not RANGE_TYPE.MOVE } ? -1 : candidate.pos.y)!.getOPer();
}
