namespace Morvesk.Server;

/// <summary>Assigns players to rooms.</summary>
static class Matches
{
    /// <summary>The path of the relay.</summary>
    public const string RelayPath = "/rooms";

    public static Answer Request(Call call, Matching param)
    {
        var kind = param.battle_type switch
        {
            MatchKind.PL_MATCHI => BattleKind.FREE_MATCHI,
            MatchKind.RANK_MATCHI => BattleKind.RANK_MATCHI,
            MatchKind.ROOM_MATCHI or MatchKind.URL_MATCHI => BattleKind.ROOM_MATCHI,
            _ => throw new Refusal(ErrorCode.Battle),
        };
        var ticket = new Ticket(PublicProfile.Of(call.Player), kind, kind.IsSearch() ? "" : param.matcing_pass);
        call.Rooms.Leave(call.Player.Uid);
        var match = new MatchingResponse { room_name = FindRooms(call, ticket) };
        if (!kind.IsSearch() && match.room_name is [])
        {
            if (param is { battle_type: MatchKind.ROOM_MATCHI, matcing_pass: not "" })
                throw new Refusal(ErrorCode.Room);
            ticket = ticket with { Code = call.Rooms.RunLocked(() => call.Rooms.Numbers.Reserve(call.Player.Uid)) ?? throw new Refusal(ErrorCode.Room) };
        }

        // If nobody else could join, don't let the player wait.
        if (!kind.IsSearch() || call.IsOpponentAvailable)
            (match.addr, match.custom_auth_pass) = (call.ServerAddress + RelayPath[1..], call.Rooms.Tickets.Issue(ticket));
        match.matching_pass = ticket.Code;
        if (kind == BattleKind.RANK_MATCHI)
        {
            call.Player.Places = LeaderboardPlaces.Compute(call, call.Player);
            if (new Ladder(call.Player, call.Data.sd_RankTable) is { IsInSeries: true } ladder)
                (match.promotion, match.first_promotion) = (ladder.Promotion, call.Player.Series.Count == 0 ? 1 : 0);
        }
        // After a battle, the game still has the player's old record.
        return new Answer { [nameof(DATAPOOL.MatchingResponse)] = match }.WithPlayer(call);
    }

    /// <summary>The command that a friend types to join the room that the player requested last.</summary>
    public static Answer CreateInvitation(Call call)
    {
        var code = call.Rooms.Tickets.FindByUid(call.Player.Uid)?.Code is { Length: > 0 } known ? known : throw new Refusal(ErrorCode.Room);
        return new() { [nameof(DATAPOOL.schema)] = new URLScheme { url = $"./play --server \"{call.LineForFriends}\" invitation={code}" } };
    }

    /// <summary>Whoever tries too many wrong numbers finds no room, not even with a right one.</summary>
    static string[] FindRooms(Call call, Ticket ticket)
    {
        if (ticket.Code is "")
            return call.Rooms.FindJoinable(ticket);
        var guesses = call.Limits.RoomGuesses;
        if (guesses.IsReached(call.Sender))
            return [];
        var rooms = call.Rooms.FindJoinable(ticket);
        if (rooms is [])
            guesses.Add(call.Sender, ticket.Code);
        return rooms;
    }
}
