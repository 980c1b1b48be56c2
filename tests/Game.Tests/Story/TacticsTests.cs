using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>From the list of puzzles into one, and back.</summary>
public sealed class TacticsTests : IDisposable
{
    readonly LaunchedGame game = new() { HasRealHome = true };

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_lost_puzzle_begins_again_and_knows_nothing_of_the_ranked_battle_before_it()
    {
        game.Launch();
        game.PlayTo("SceneHomeMyPage");
        (game.Stage.BattleSettings.battle_type, game.Stage.BattleSettings.tutorial_type) = (BattleKind.RANK_MATCHI, 1);
        game.Stage.BattleSettings.Multi();
        game.Tap("Button_Solo");
        game.Tap("Button_Special");
        game.WaitFor("SceneTacticsList");
        game.Tap("Button_Menu_6");

        var first = Lose();
        game.Tap("LeftButton");
        Assert.NotEqual(first, Lose());
        game.Tap("RightButton");
        game.WaitFor("SceneTacticsList");
        Assert.Equal($"music {game.Stage.Data.Sound.GetBgmData(BGM.Menus)!.cueid}", game.Test.Sounds.Last(sound => sound.StartsWith("music")));
    }

    /// <returns>The battle.</returns>
    string Lose()
    {
        game.WaitFor("SceneGame");
        game.RunUntil(() => game.Stage.Get<InitializeDraw>().CheckFinish() && game.Stage.Get<BattleCommandManager>() is { IsEmpty: true } commands && commands.EndCommand());
        Assert.Contains("Win this turn", game.Test.Texts);
        game.Tap("Button_Menu");
        game.WaitFor("SceneGameMenu");
        Assert.Contains("The Lane", game.Test.Texts);
        game.Tap("Button_Back");
        game.WaitFor("SceneGame");
        game.Tap("Button_TurnEnd");
        Assert.Equal((BattleKind.PUZZLE, 7), ((BattleKind)game.Stage.DATA.battleinit!.battleType, game.Stage.Get<GameManager>().GetEnemyParams().GetLeader()!.qaUnit.maxhp));
        game.WaitFor("SceneGameResult");
        game.RunUntil(() => game.Test.Screen!.Node.Find("RightButton")?.GetInParents<Group>() is { CatchesPointer: true });
        Assert.Equal(BattleKind.PUZZLE, game.Stage.BattleSettings.battle_type);
        Assert.Contains("You have one turn to bring down the leader.", game.Test.Texts);
        // There is nothing left for the opponent to do.
        Assert.All(game.Stage.Get<GameManager>().game.GetAllOperations().TakeLast(2), operation => Assert.IsType<OpTurnEnd>(operation));
        return game.Stage.DATA.battleinit!.battleId;
    }
}
