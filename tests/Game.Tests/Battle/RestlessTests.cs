using System.Numerics;
using Morvesk.Gallery;

namespace Morvesk.Tests;

/// <summary>Somebody taps and drags anywhere, at any time. Nothing goes wrong, and whoever takes over can still play the battle to its end.</summary>
public sealed class RestlessTests
{
    const int Touches = 500;

    [Theory]
    [InlineData(1)]
    [InlineData(2, "The Art of War", "Retreat Banner")]
    [InlineData(3, "Fire Jars", "Mozi", "Xu Chu")]
    public void No_touch_can_freeze_a_battle(int seed, params string[] cards)
    {
        using var battle = new TouchedBattle(PracticeBattles.Start(seed, cards));
        var (test, dice) = (battle.Test, new Random(seed));
        for (var i = 0; i < Touches && !battle.Manager.CheckFinishGame(); i++)
        {
            Touch(test, dice);
            if (dice.Next(4) == 0)
                test.Seconds(dice.NextDouble() * 2);
        }

        test.Seconds(1);
        while (test.Screen?.SceneID != SceneName.SceneGame && !battle.Manager.CheckFinishGame())
        {
            test.Back();
            test.Seconds(1);
        }
        if (!battle.Manager.CheckFinishGame())
            battle.Finish();
    }

    static void Touch(TestStage test, Random dice)
    {
        // The player never gives up.
        if (dice.Next(20) == 0 || test.Screen?.SceneID == SceneName.SceneGameMenuRetire)
        {
            test.Back();
            return;
        }
        test.Do(Input.Press(test.Stage.Window.ToPixels(new(dice.Next(-320, 320), dice.Next(-568, 568)))));
        if (dice.Next(3) == 0)
            test.Move(new Vector2(dice.Next(-200, 200), dice.Next(-100, 500)), frames: dice.Next(1, 10));
        test.Release();
    }
}
