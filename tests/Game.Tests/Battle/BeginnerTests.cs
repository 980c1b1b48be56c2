using Morvesk.Gallery;
using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>Whole battles by somebody who knows nothing of the game.</summary>
public sealed class BeginnerTests
{
    [Fact]
    public void Somebody_who_touches_what_is_lit_gets_to_the_end_of_every_battle()
    {
        var failures = Enumerable.Range(0, 50).AsParallel().WithDegreeOfParallelism(3).Select(Play).OfType<string>().ToArray();
        Assert.True(failures is [], string.Join("\n\n", failures));
    }

    /// <returns>What went wrong.</returns>
    static string? Play(int number)
    {
        try
        {
            using var battle = new InteractiveBattle(PracticeBattles.Create(number));
            battle.Finish();

            var second = new QaGameManager(battle.Stage.Get<IStaticDataPool>(), PracticeBattles.Create(number));
            foreach (var operation in battle.Game.GetAllOperations().ToReportOperations().ToOpBase())
                second.PostOperation(operation);
            return second.GameHash() == battle.Game.GameHash() ? null : $"{number}: another engine comes to another end";
        }
        catch (Exception error)
        {
            return $"{number}: {error}";
        }
    }
}
