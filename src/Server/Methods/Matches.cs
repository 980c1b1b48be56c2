using System.Security.Cryptography;
using Lib;

namespace Morvesk.Server;

sealed class MatchingParam : BaseParam
{
    public MatchKind battle_type;
    public string matcing_pass = ""; // number of the room; empty for a new one
}

/// <summary>Leads players into rooms.</summary>
static class Matches
{
    /// <summary>Where the relay listens.</summary>
    public const string Relay = "/rooms";

    public static Answer Find(Call call, MatchingParam param)
    {
        var (kind, code) = ((BattleKind)param.battle_type, param.matcing_pass);
        var match = new MatchingResponse { addr = call.Address + Relay[1..] };
        switch (param.battle_type)
        {
            case MatchKind.PL_MATCHI or MatchKind.RANK_MATCHI:
                code = "";
                break;
            case MatchKind.ROOM_MATCHI or MatchKind.URL_MATCHI:
                kind = BattleKind.ROOM_MATCHI;
                if (code is "")
                    code = NewCode(call);
                break;
            default:
                throw new Refusal(ErrorCode.Battle);
        }

        match.room_name = call.Rooms.Offer(call.Player.Uid, kind, code);
        if (match.room_name is [] && param is { battle_type: MatchKind.ROOM_MATCHI, matcing_pass: not "" })
            throw new Refusal(ErrorCode.Room);
        if (match.room_name is [] && param.battle_type == MatchKind.URL_MATCHI)
            code = NewCode(call);
        match.matching_pass = code;
        match.custom_auth_pass = call.Rooms.Tickets.Issue(new(Face.Of(call.Player), kind, code));
        if (kind == BattleKind.RANK_MATCHI && new Ladder(call.Player, call.Data.sd_RankTable) is { IsInSeries: true } ladder)
            (match.promotion, match.first_promotion) = (ladder.Promotion, call.Player.Series.Count == 0 ? 1 : 0);
        return new() { [nameof(DATAPOOL.MatchingResponse)] = match };
    }

    /// <summary>What a friend types to come into the room for which the player has asked last.</summary>
    public static Answer Link(Call call)
    {
        var code = call.Rooms.Tickets.Of(call.Player.Uid)?.Code is { Length: > 0 } known ? known : throw new Refusal(ErrorCode.Room);
        return new() { [nameof(DATAPOOL.schema)] = new URLScheme { url = $"./play --server {call.Line} invitation={code}" } };
    }

    static string NewCode(Call call)
    {
        while (true)
        {
            var code = $"{RandomNumberGenerator.GetInt32(10_000, 100_000)}";
            if (!call.Rooms.Tickets.IsUsed(code))
                return code;
        }
    }
}
