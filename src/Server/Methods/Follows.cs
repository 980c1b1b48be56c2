using Lib;

namespace Morvesk.Server;

sealed class FollowParam : BaseParam
{
    public string target_uid = "";
}

static class Follows
{
    const int Most = 50;

    /// <summary>The followed players, oldest first since the game reverses them, and the past opponents.</summary>
    public static Answer List(Call call) => new()
    {
        [nameof(DATAPOOL.user_follow)] = call.Player.Follows.Select(uid => Face.Find(call.Db, uid)).OfType<Face>().Select(face => Row(call, face)).ToArray(),
        [nameof(DATAPOOL.opponent_history)] = call.Player.Encounters.Select(met => Row(met, Face.Find(call.Db, met.Uid))).OfType<opponent_history>().ToArray(),
    };

    public static Answer Add(Call call, FollowParam param)
    {
        var follows = call.Player.Follows;
        if (Face.Find(call.Db, param.target_uid) is not { } other || other.Uid == call.Player.Uid)
            throw new Refusal(ErrorCode.Player);

        var isNew = !follows.Contains(other.Uid);
        if (isNew && follows.Count >= Most)
            throw new Refusal(ErrorCode.FollowLimit);
        if (isNew)
            follows.Add(other.Uid);
        return new Answer { [nameof(DATAPOOL.add_follow_user)] = isNew ? Row(call, other) : null };
    }

    public static Answer Remove(Call call, FollowParam param)
    {
        call.Player.Follows.Remove(param.target_uid);
        return new Answer { [nameof(DATAPOOL.delete_follow_id)] = param.target_uid };
    }

    static opponent_history? Row(Encounter met, Face? face) => face is null ? null : new()
    {
        uid = face.Uid, name = face.Name, emblem = face.Emblem, title = face.Title, rank = face.Rank, type = (int)met.Kind, time = met.Time,
    };

    static follow_list Row(Call call, Face face) => new()
    {
        uid = face.Uid, name = face.Name, emblem = face.Emblem, title = face.Title, rank = face.Rank,
        last_update_time = call.Rooms.HasLine(face.Uid) ? call.Time : face.LastSeen,
    };
}
