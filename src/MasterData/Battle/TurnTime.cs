namespace Morvesk;

/// <summary>The time limit of a turn. The game enforces it; the server waits another minute and a half.</summary>
public static class TurnTime
{
    public const int Seconds = 90;
}
