namespace Morvesk;

/// <summary>Another player, as shown in lists.</summary>
public sealed class FollowParams
{
    public string uid { get; init; } = "";
    public string name { get; init; } = "";

    /// <summary>The kind of battle against them; −1 for a player who is followed.</summary>
    public int type { get; init; } = -1;

    public int emblem { get; init; }
    public int title { get; init; }
    public int rank { get; init; }

    /// <summary>When they last played, or when the battle was, in epoch seconds.</summary>
    public int time { get; init; }
}
