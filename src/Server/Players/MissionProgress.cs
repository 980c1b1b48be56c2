namespace Morvesk.Server;

/// <summary>How far a player is with a mission.</summary>
sealed class MissionProgress
{
    public int Mission;
    public int Steps;
    public bool Claimed;
    public int Day; // or month, to which it belongs
}
