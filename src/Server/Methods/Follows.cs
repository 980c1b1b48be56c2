namespace Morvesk.Server;

static class Follows
{
    const int MaxFollows = 50;

    /// <summary>The followed players, oldest first since the game reverses them, and the past opponents.</summary>
    public static Answer List(Call call) => new()
    {
        [nameof(DATAPOOL.user_follow)] = call.Player.Follows
            .Select(uid => PublicProfile.Find(call.Db, uid)).OfType<PublicProfile>().Select(profile => ToRow(call, profile)).ToArray(),
        [nameof(DATAPOOL.opponent_history)] = call.Player.Encounters
            .Select(encounter => ToRow(encounter, PublicProfile.Find(call.Db, encounter.Uid))).OfType<opponent_history>().ToArray(),
    };

    public static Answer Add(Call call, FollowUID param)
    {
        var follows = call.Player.Follows;
        if (PublicProfile.Find(call.Db, param.target_uid) is not { } other || other.Uid == call.Player.Uid)
            throw new Refusal(ErrorCode.Player);

        var isNew = !follows.Contains(other.Uid);
        if (isNew && follows.Count >= MaxFollows)
            throw new Refusal(ErrorCode.FollowLimit);
        if (isNew)
            follows.Add(other.Uid);
        return new Answer { [nameof(DATAPOOL.add_follow_user)] = isNew ? ToRow(call, other) : null };
    }

    public static Answer Remove(Call call, FollowUID param)
    {
        call.Player.Follows.Remove(param.target_uid);
        return new Answer { [nameof(DATAPOOL.delete_follow_id)] = param.target_uid };
    }

    static opponent_history? ToRow(Encounter encounter, PublicProfile? profile) => profile is null ? null : new()
    {
        uid = profile.Uid, name = profile.Name, emblem = profile.Emblem, title = profile.Title,
        rank = profile.Rank, type = (int)encounter.Kind, time = encounter.Time,
    };

    static follow_list ToRow(Call call, PublicProfile profile) => new()
    {
        uid = profile.Uid, name = profile.Name, emblem = profile.Emblem, title = profile.Title, rank = profile.Rank,
        last_update_time = call.Rooms.IsConnected(profile.Uid) ? call.Time : profile.LastSeen,
    };
}
