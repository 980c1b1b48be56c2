using Morvesk.Gallery;
using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>Whole battles by somebody who knows nothing of the game.</summary>
public sealed class BeginnerTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Somebody_who_touches_what_is_lit_gets_to_the_end(int number)
    {
        var watch = System.Diagnostics.Stopwatch.StartNew();
        using var battle = new TouchedBattle(PracticeBattles.Start(number));
        Console.WriteLine($"{number} open {watch.Elapsed}");
        battle.Finish();
        Console.WriteLine($"{number} done {watch.Elapsed} turns {battle.Game.data.currentTurn} operations {battle.Game.GetAllOperations().Count}");

        var second = new QaGameManager(battle.Stage.One<IStaticDataPool>(), PracticeBattles.Start(number));
        foreach (var operation in battle.Game.GetAllOperations().ToReportOperations().ToOpBase())
            second.PostOperation(operation);
        Assert.Equal(battle.Game.GameHash(), second.GameHash());
    }
}
