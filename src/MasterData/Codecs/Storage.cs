namespace Lib;

public static class Storage
{
    /// <summary>Always 0 (unknown), because only phones report it.</summary>
    public static int FreeSpaceWithMB() => 0;
}
