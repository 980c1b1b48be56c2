namespace Morvesk;

/// <summary>How long a player may think. The game counts, and the server allows twice as much.</summary>
public static class TurnTime
{
    public const int Seconds = 90;
}
