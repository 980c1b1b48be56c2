using Lib;

namespace Morvesk.Server;

sealed class MatchingParam : BaseParam
{
    public MatchKind battle_type;
    public string matcing_pass = ""; // room number; empty for a new room
}

/// <summary>Assigns players to rooms.</summary>
static class Matches
{
    /// <summary>The path of the relay.</summary>
    public const string Relay = "/rooms";

    public static Answer Find(Call call, MatchingParam param)
    {
        var kind = param.battle_type switch
        {
            MatchKind.PL_MATCHI => BattleKind.FREE_MATCHI,
            MatchKind.RANK_MATCHI => BattleKind.RANK_MATCHI,
            MatchKind.ROOM_MATCHI or MatchKind.URL_MATCHI => BattleKind.ROOM_MATCHI,
            _ => throw new Refusal(ErrorCode.Battle),
        };
        var ticket = new Ticket(Face.Of(call.Player), kind, kind.IsSearch() ? "" : param.matcing_pass);
        call.Rooms.GiveUp(call.Player.Uid);
        var match = new MatchingResponse { room_name = RoomsFor(call, ticket) };
        if (!kind.IsSearch() && match.room_name is [])
        {
            if (param is { battle_type: MatchKind.ROOM_MATCHI, matcing_pass: not "" })
                throw new Refusal(ErrorCode.Room);
            ticket = ticket with { Code = call.Rooms.With(() => call.Rooms.Numbers.Take(call.Player.Uid)) ?? throw new Refusal(ErrorCode.Room) };
        }

        // If nobody else could join, don't let the player wait.
        if (!kind.IsSearch() || call.IsSomebodyThere)
            (match.addr, match.custom_auth_pass) = (call.Address + Relay[1..], call.Rooms.Tickets.Issue(ticket));
        match.matching_pass = ticket.Code;
        if (kind == BattleKind.RANK_MATCHI)
        {
            call.Player.Places = Places.Count(call, call.Player);
            if (new Ladder(call.Player, call.Data.sd_RankTable) is { IsInSeries: true } ladder)
                (match.promotion, match.first_promotion) = (ladder.Promotion, call.Player.Series.Count == 0 ? 1 : 0);
        }
        // After a battle, the game still has the player's old record.
        return new Answer { [nameof(DATAPOOL.MatchingResponse)] = match }.WithPlayer(call);
    }

    /// <summary>The command that a friend types to join the room that the player requested last.</summary>
    public static Answer Link(Call call)
    {
        var code = call.Rooms.Tickets.Of(call.Player.Uid)?.Code is { Length: > 0 } known ? known : throw new Refusal(ErrorCode.Room);
        return new() { [nameof(DATAPOOL.schema)] = new URLScheme { url = $"./play --server \"{call.Line}\" invitation={code}" } };
    }

    /// <summary>Whoever tries too many wrong numbers finds no room, not even with a right one.</summary>
    static string[] RoomsFor(Call call, Ticket ticket)
    {
        if (ticket.Code is "")
            return call.Rooms.Offer(ticket);
        var wrong = call.Limits.WrongNumbers;
        if (wrong.IsReached(call.Sender))
            return [];
        var rooms = call.Rooms.Offer(ticket);
        if (rooms is [])
            wrong.Add(call.Sender, ticket.Code);
        return rooms;
    }
}
