namespace Morvesk.Server;

/// <summary>A player's progress in one mission.</summary>
sealed class MissionProgress
{
    public int Mission;
    public int Steps;
    public bool Claimed;
    public int Day; // the day or month that it counts for
}
