using Morvesk.Gallery;

namespace Morvesk.Tests;

public sealed class TimeLimitTests
{
    /// <summary>Tours let the game run faster, and the opponent's moves are shown faster anyway.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(8)]
    public void An_idle_player_has_as_much_time_as_promised_however_fast_the_game_runs(float speed)
    {
        using var battle = new InteractiveBattle(PracticeBattles.Create(1)) { Test = { FrameRate = 20 } };
        battle.Stage.BattleSettings.battle_type = BattleKind.RANK_MATCHI;
        battle.Stage.Clock.Scale = speed;
        var (data, opening, commands) = (battle.Manager.BattleData, battle.Stage.Get<InitializeDraw>(), battle.Stage.Get<BattleCommandManager>());

        battle.Test.RunUntil(() => opening.CanMarkCards, 30);
        Assert.Equal(GameManager.MARIGAN_TIME_SEC, MeasureSecondsUntil(() => !opening.CanMarkCards), tolerance: 2.0);
        for (var turn = 0; turn < 2; turn++)
        {
            battle.Test.RunUntil(() => data.turnPlayer == data.myActor && data.isTurnEnd && commands.IsEmpty && commands.EndCommand(), 60);
            Assert.Equal(GameManager.TURN_TIME_SEC, MeasureSecondsUntil(() => data.turnPlayer != data.myActor), tolerance: 2.0);
        }

        double MeasureSecondsUntil(Func<bool> isOver)
        {
            var startTime = battle.Stage.Clock.RealNow;
            battle.Test.RunUntil(isOver, 100);
            return battle.Stage.Clock.RealNow - startTime;
        }
    }
}
