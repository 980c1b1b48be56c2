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
        using var battle = new InteractiveBattle(PracticeBattles.Create(seed, cards));
        var (test, random) = (battle.Test, new Random(seed));
        for (var i = 0; i < Touches && !battle.Manager.CheckFinishGame(); i++)
        {
            Touch(test, random);
            if (random.Next(4) == 0)
                test.RunSeconds(random.NextDouble() * 2);
        }

        test.RunSeconds(1);
        while (test.Screen?.SceneID != SceneName.SceneGame && !battle.Manager.CheckFinishGame())
        {
            test.Back();
            test.RunSeconds(1);
        }
        if (!battle.Manager.CheckFinishGame())
            battle.Finish();
    }

    static void Touch(TestStage test, Random random)
    {
        // The player never gives up.
        if (random.Next(20) == 0 || test.Screen?.SceneID == SceneName.SceneGameMenuRetire)
        {
            test.Back();
            return;
        }
        test.Send(Input.Press(test.Stage.Window.ToPixels(new(random.Next(-320, 320), random.Next(-568, 568)))));
        if (random.Next(3) == 0)
            test.Move(new Vector2(random.Next(-200, 200), random.Next(-100, 500)), frames: random.Next(1, 10));
        test.Release();
    }
}
