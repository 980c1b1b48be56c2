namespace Lib;

public static class Storage
{
    /// <summary>0 means that the platform does not tell; only phones do.</summary>
    public static int FreeSpaceWithMB() => 0;
}
