namespace Morvesk;

// The lists of other players. They stay among the server's answers and are kept up to date there.
public sealed partial class RPCPc
{
    /// <summary>Whether the server has sent the list of followed players.</summary>
    public bool gotfollowlist => DATA.user_follow is not null;

    /// <summary>Whom the player follows, the latest first.</summary>
    public FollowParams[] GetFollowParamsList() => [.. (DATA.user_follow ?? []).Select(CreateFollowParams).Reverse()];

    /// <summary>Past opponents, the latest first; null when there are none.</summary>
    public FollowParams[]? GetHistoryParamsList() => DATA.opponent_history is not { Length: > 0 } history ? null :
    [
        .. history.OrderByDescending(opponent => opponent.time).Select(opponent => new FollowParams
        {
            uid = opponent.uid,
            name = opponent.name,
            type = opponent.type,
            emblem = opponent.emblem,
            title = opponent.title,
            rank = opponent.rank,
            time = opponent.time,
        }),
    ];

    public static FollowParams CreateFollowParams(follow_list followed) => new()
    {
        uid = followed.uid,
        name = followed.name,
        emblem = followed.emblem,
        title = followed.title,
        rank = followed.rank == 0 ? 1 : followed.rank,
        time = followed.last_update_time,
    };

    /// <summary>Updates the lists from the profile that was just opened, which is newer.</summary>
    void OnUpdateFollowList()
    {
        if (DATA.other_profile is not { } profile)
            return;
        foreach (var followed in (DATA.user_follow ?? []).Where(other => other.uid == profile.uid))
            (followed.name, followed.emblem, followed.title, followed.rank) = (profile.name, profile.emblem, profile.title, profile.rank_id);
        foreach (var opponent in (DATA.opponent_history ?? []).Where(other => other.uid == profile.uid))
            (opponent.name, opponent.emblem, opponent.title, opponent.rank) = (profile.name, profile.emblem, profile.title, profile.rank_id);
    }

    void OnAddFollow()
    {
        if (DATA.add_follow_user is { } added && DATA.user_follow is { } list)
            DATA.user_follow = [.. list, added];
        DATA.add_follow_user = null;
    }

    void OnDeleteFollow()
    {
        if (DATA.user_follow is { } list)
            DATA.user_follow = [.. list.Where(other => other.uid != DATA.delete_follow_id)];
        DATA.delete_follow_id = "";
    }
}
