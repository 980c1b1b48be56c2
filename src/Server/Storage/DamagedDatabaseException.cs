namespace Morvesk.Server;

/// <summary>The database with all players is damaged, so the server does not use it.</summary>
public sealed class DamagedDatabaseException(string file, Exception? cause) : Exception($"{file} is damaged.", cause)
{
    public string File => file;
}
