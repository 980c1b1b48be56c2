namespace Morvesk;

/// <summary>How long a player may think. The game counts, and the server waits a minute and a half longer.</summary>
public static class TurnTime
{
    public const int Seconds = 90;
}
