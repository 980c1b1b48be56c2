using Morvesk.Gallery;
using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>Whole battles that are looked at after every move. The engine runs ahead of the screen, but in the end both must say the same.</summary>
public sealed class TruthTests
{
    [Fact]
    public void After_every_move_the_screen_shows_what_has_come_of_it()
    {
        var mismatches = Enumerable.Range(8, 6).AsParallel().WithDegreeOfParallelism(3).SelectMany(FindMismatches).ToArray();
        Assert.True(mismatches is [], string.Join('\n', mismatches.Take(20)));
    }

    /// <summary>There, units of both sides are on the board from the start.</summary>
    [Theory]
    [InlineData(1040, true)]
    [InlineData(1050, false)]
    public void The_screen_tells_the_truth_in_story_battles(int stage, bool playerBegins) =>
        Assert.Empty(FindMismatches(PracticeBattles.CreateStorySelfPlay(stage, playerBegins)));

    /// <summary>They begin without an exchange of cards, in the middle of a battle.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(10)]
    [InlineData(12)]
    public void The_screen_tells_the_truth_in_puzzles(int number) => Assert.Empty(FindMismatches(PracticeBattles.CreatePuzzleSelfPlay(number)));

    /// <summary>A quick player makes the next move while the last ones are still shown.</summary>
    [Theory]
    [InlineData(1, "first")]
    [InlineData(2, "second")]
    [InlineData(3, "first")]
    [InlineData(4, "second")]
    public void After_moves_in_haste_the_screen_catches_up(int number, string side)
    {
        var start = PracticeBattles.Create(number, "Xu Chu", "Red Hare", "Wei Light Horse", "Han Xin", "Fire Jars", "Zhongli Mo", "Guan Yu");
        start.uid = side;
        start.decks[0].ai = start.decks[1].ai; // the computer moves for both
        using var battle = new InteractiveBattle(start);
        battle.Test.RunUntil(() => battle.Stage.Get<InitializeDraw>().CanMarkCards, 30);
        battle.Test.RunSeconds(2);
        battle.Test.Tap("Button_InitializeDrawAccept");

        while (WaitForTurn(battle))
        {
            while (new NewAI(battle.Game, battle.Game.data.myActor).DoOperation() is { } move and not OpTurnEnd && WaitForTurn(battle))
            {
                battle.Stage.Get<BattleOperationCore>().OperationCore(move);
                battle.Test.RunSeconds(0.2);
            }
            if (!WaitForTurn(battle, waitForAnimations: true))
                return;
            battle.Test.RunSeconds(2);
            Assert.Empty(new ScreenChecker(battle.Manager).FindMismatches());
            battle.Manager.EndMyTurn();
        }
    }

    /// <summary>Goes on to where the player can do something, or to the end.</summary>
    static bool WaitForTurn(InteractiveBattle battle, bool waitForAnimations = false)
    {
        var (game, commands) = (battle.Game.data, battle.Stage.Get<BattleCommandManager>());
        battle.Test.RunUntil(() => battle.Manager.CheckFinishGame()
            || game.turnPlayer == game.myActor && battle.Manager.BattleData.isTurnEnd && !game.isGameEnd
                && (!waitForAnimations || commands.IsEmpty && commands.EndCommand()), 120);
        return !battle.Manager.CheckFinishGame();
    }

    static List<string> FindMismatches(int number)
    {
        var start = PracticeBattles.Create(number);
        start.decks[0].ai = start.decks[1].ai;
        // Every other battle is seen from the other side.
        if (number % 2 == 1)
            start.uid = start.decks[1].playerid;
        return FindMismatches(start);
    }

    static List<string> FindMismatches(battle_init_data start)
    {
        using var battle = InteractiveBattle.PlayToFirstTurn(start);
        var (test, game, commands) = (battle.Test, battle.Game, battle.Stage.Get<BattleCommandManager>());
        var player = new AutomaticPlayer(battle.Stage.Get<BattleLayers>().Board);
        List<string> mismatches = [];
        while (!game.data.isGameEnd)
        {
            player.Enabled = false;
            test.RunSeconds(2); // cards that are left to be read, and fallen figures
            mismatches.AddRange(new ScreenChecker(battle.Manager).FindMismatches()
                .Select(mismatch => $"{start.battleId}, turn {game.data.currentTurn}: {mismatch}"));
            player.Enabled = true;
            test.RunSeconds(0.1);
            test.RunUntil(() => game.data.isGameEnd || game.data.turnPlayer == game.data.myActor && commands.IsEmpty && commands.EndCommand(), 200);
        }
        return mismatches;
    }
}
