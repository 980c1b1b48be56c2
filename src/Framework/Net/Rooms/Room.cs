namespace RoomRx;

/// <summary>The room that the player is in, as the news so far describes it.</summary>
public sealed class Room
{
    readonly SortedList<int, RoomPlayer> players = [];

    /// <param name="ownProperties">The player's own properties. Changes to them count at once, even before the room has heard of them.</param>
    public Room(RoomEntered entered, RoomProperties ownProperties)
    {
        (Name, Me, Master, Properties) = (entered.Name, entered.Me, entered.Master, entered.Properties);
        foreach (var player in entered.Players)
            players[player.Number] = player.Number == Me ? player with { Properties = ownProperties } : player;
    }

    public string Name { get; }

    /// <summary>This player's own number.</summary>
    public int Me { get; }

    /// <summary>The number of the player to whom the room belongs.</summary>
    public int Master { get; private set; }

    public RoomProperties Properties { get; }

    /// <summary>In the order in which they came, including those who are away for a moment.</summary>
    public IReadOnlyList<RoomPlayer> Players => [.. players.Values];

    public RoomPlayer? Player(int number) => players.GetValueOrDefault(number);

    public void Apply(RoomNews news)
    {
        switch (news)
        {
            case RoomChanged(var changed):
                Merge(Properties, changed);
                break;
            case MasterChanged(var number):
                Master = number;
                break;
            case PlayerJoined(var player):
                players[player.Number] = player;
                break;
            case PlayerLeft(var number):
                players.Remove(number);
                break;
            case PlayerDisconnected(var number):
                SetAway(number, isAway: true);
                break;
            case PlayerReconnected(var number):
                SetAway(number, isAway: false);
                break;
            case PlayerChanged(var number, var changed) when number != Me && Player(number) is { } player:
                Merge(player.Properties, changed);
                break;
        }
    }

    /// <summary>The news that the player has missed while away from the room, as if it happened now.</summary>
    public RoomNews[] GetMissedNews(RoomEntered now)
    {
        var news = new List<RoomNews>();
        if (now.Master != Master)
            news.Add(new MasterChanged(now.Master));
        if (Differs(now.Properties, Properties))
            news.Add(new RoomChanged(now.Properties));
        foreach (var gone in players.Keys.Except(now.Players.Select(player => player.Number)))
            news.Add(new PlayerLeft(gone));
        foreach (var player in now.Players.Where(player => player.Number != Me))
        {
            if (Player(player.Number) is not { } known)
            {
                news.Add(new PlayerJoined(player));
                continue;
            }
            if (Differs(player.Properties, known.Properties))
                news.Add(new PlayerChanged(player.Number, player.Properties));
            if (player.IsAway != known.IsAway)
                news.Add(player.IsAway ? new PlayerDisconnected(player.Number) : new PlayerReconnected(player.Number));
        }
        return [.. news];
    }

    void SetAway(int number, bool isAway)
    {
        if (Player(number) is { } player)
            players[number] = player with { IsAway = isAway };
    }

    static void Merge(RoomProperties properties, RoomProperties changed)
    {
        foreach (var (key, value) in changed)
            properties[key] = value;
    }

    static bool Differs(RoomProperties one, RoomProperties other) => one.Count != other.Count || one.Except(other).Any();
}
