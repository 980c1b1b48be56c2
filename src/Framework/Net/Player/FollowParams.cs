namespace Morvesk;

/// <summary>Another player, as lists show him.</summary>
public sealed class FollowParams
{
    public string uid { get; init; } = "";
    public string name { get; init; } = "";

    /// <summary>The kind of battle against him; −1 for one who is followed.</summary>
    public int type { get; init; } = -1;

    public int emblem { get; init; }
    public int title { get; init; }
    public int rank { get; init; }

    /// <summary>When he last played, or when the battle was. Epoch seconds.</summary>
    public int time { get; init; }
}
