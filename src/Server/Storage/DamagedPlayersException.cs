namespace Morvesk.Server;

/// <summary>The database with all players is damaged. Nothing is written to it.</summary>
public sealed class DamagedPlayersException(string file, Exception? cause) : Exception($"{file} is damaged.", cause)
{
    public string File => file;
}
