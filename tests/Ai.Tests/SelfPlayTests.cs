namespace Morvesk.Ai.Tests;

public sealed class SelfPlayTests
{
    [Fact]
    public void Battles_end_the_same_way_however_often_the_computer_thinks()
    {
        var war = new Skirmish();
        war.SetHandWeights(row => (row.P_PUTABLE, row.P_MY_BOSS_FR, row.P_E_BOSS_FR, row.P_E_1ST_FAR_FR) = (10, 3, 6, -2));
        war.SetBoardWeights(row => (row.P_FORWARD, row.P_E_BOSS_APPROACH, row.P_E_OTHER, row.P_E_KOUHEI) = (3, 2, 8, 10));
        war.SetBoardWeights(row => (row.P_E_BOSS, row.P_MY_CHANCE, row.P_INDIRECT, row.P_E_CHANCE) = (30, 1000, 5, -1));
        (war.SD.sd_GameRule[0].first[0].draw, war.SD.sd_GameRule[0].second[0].draw) = (4, 4);

        Parallel.For(0, 200, seed => Assert.Equal(Play(war, seed, decisionsPerMove: 1), Play(war, seed, decisionsPerMove: 2)));
    }

    /// <summary>Returns the operations of a battle, none of which may be refused.</summary>
    static List<string> Play(Skirmish war, int seed, int decisionsPerMove)
    {
        var battle = war.CreateShuffledBattle(seed, deckSize: 30, [Skirmish.Spears, Skirmish.Archers, Skirmish.HorseArchers, Skirmish.Treasure]);
        var operations = new List<string>();
        battle.PostOperation(new OpMariganReady());
        PostDecision(Actor.PLAYER);
        PostDecision(Actor.ENEMY);
        battle.PostOperation(new OpTurnStart());
        while (!battle.data.isGameEnd)
            PostDecision(battle.data.turnPlayer);
        Assert.InRange(battle.data.currentTurn, 2, 2 * battle.data.maxTurn);
        return operations;

        void PostDecision(Actor side)
        {
            var before = battle.GameHash();
            var operation = new NewAI(battle, side).DoOperation()!;
            for (var thought = 1; thought < decisionsPerMove; thought++)
                operation = new NewAI(battle, side).DoOperation()!;
            Assert.Equal(before, battle.GameHash());
            Assert.True(battle.PostOperation(operation));
            operation.tl = 0;
            operations.Add(new ReportOperation(operation).v);
        }
    }
}
