namespace Morvesk.Rules.Tests;

/// <summary>
/// A battle of two random players, followed by a second engine that gets everything in the form in which it travels. Both
/// must stay equal.
/// </summary>
static class FollowedBattle
{
    // No honest battle comes near.
    const int MaxOperations = 5000;

    public static QaGameManager Play(IStaticDataPool pool, battle_init_data start, int seed)
    {
        var follower = new QaGameManager(pool, Json.Read<battle_init_data>(Json.Write(start)));
        var battle = new QaGameManager(pool, start);
        var player = new RandomPlayer(battle, seed);
        Post(new OpGameStart());
        Post(new OpMariganReady());
        foreach (var side in battle.data.players)
            Post(player.Exchange(side));
        Post(new OpTurnStart());
        for (var count = 0; !battle.data.isGameEnd; count++)
        {
            Assert.True(count < MaxOperations, $"battle {seed} does not end");
            Post(player.Choose());
        }
        return battle;

        void Post(OpBase operation)
        {
            var text = Json.Write(operation);
            Assert.True(battle.PostOperation(operation), $"battle {seed}, turn {battle.data.currentTurn}: refused {operation.t} {text}");
            follower.PostOperation(new ReportOperation(operation).Deserialize());
            Assert.True(battle.GameHash() == follower.GameHash(), $"battle {seed}, turn {battle.data.currentTurn}: different after {operation.t} {text}");
            var records = battle.GetTimelines();
            var lastFight = Array.FindLastIndex(records, record => record.type == TL_Type.DAMAGE_END);
            Assert.True(battle.data.isGameEnd || lastFight < 0 || records[lastFight..].Any(record => record.type is TL_Type.AFTER_BATTLE or TL_Type.MOVE),
                $"battle {seed}, turn {battle.data.currentTurn}: a fight without an end after {operation.t} {text}");
            var living = battle.data.field.Where(unit => !unit.isdead).Select(unit => unit.pos).Distinct().Count();
            Assert.True(battle.data.isGameEnd || living == battle.data.field.Length,
                $"battle {seed}, turn {battle.data.currentTurn}: somebody dead stands on the board, or two on one cell, after {operation.t} {text}");
        }
    }
}
