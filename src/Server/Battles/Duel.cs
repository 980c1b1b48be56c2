using QaGameLib.BattleCore;

namespace Morvesk.Server;

/// <summary>A battle between two people, and the referee who follows it.</summary>
/// <param name="Start">Its uid stays empty: the referee is neither player.</param>
sealed record Duel(battle_init_data Start, Referee Referee)
{
    public string Id => Start.battleId;
    public bool IsRunning => Referee.IsRunning;

    QaGameManager Game => Referee.Game;

    public BattleRecord CreateRecord(string uid) => new()
    {
        Id = Id, Kind = (BattleKind)Start.battleType, Leader = Game.data.players[GetActor(uid)].leader.sdata.ID,
        Deck = StartData.GetDistinctCardIds(Start.decks.First(side => side.playerid == uid)),
    };

    /// <returns>null if the battle does not count.</returns>
    public BattleEnd? GetEnd(string uid, int opponentRank) => (Referee.Winner, Game.data.resultCode) switch
    {
        (null, _) => null,
        ({ } winner, _) when winner == uid => new(true, GetStats(uid), opponentRank),
        (_, ResultCode.Cheat) => BattleEnd.Cheated,
        (_, ResultCode.Retire or ResultCode.NetworkWin) => BattleEnd.GivenUp,
        _ => new(false, GetStats(uid), opponentRank),
    };

    QaAchievement GetStats(string uid) => GetActor(uid) == Game.data.myActor ? Game.mission.p : Game.mission.e;

    Actor GetActor(string uid) => Game.data.players.First(player => player.uid == uid).actor;
}
