using Morvesk.Gallery;
using QaGameLib.BattleCore;

namespace Morvesk.Tests;

public sealed class ReplayTests
{
    [Fact]
    public void A_finished_battle_can_be_played_again_from_its_operations()
    {
        for (var number = 0; number < 5; number++)
        {
            using var battle = new HeadlessBattle(PracticeBattles.Create(number));
            battle.Finish();

            var replay = new QaGameManager(battle, PracticeBattles.Create(number));
            foreach (var operation in battle.Game.GetAllOperations().ToReportOperations().ToOpBase())
                replay.PostOperation(operation);
            Assert.True(replay.data.isGameEnd);
            Assert.Equal(battle.Game.GameHash(), replay.GameHash());
        }
    }
}
