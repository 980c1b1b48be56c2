namespace Morvesk.Server;

/// <summary>The file with all players cannot be read. Nothing is written to it.</summary>
public sealed class DamagedPlayersException(string file, Exception? cause) : Exception($"{file} is damaged.", cause)
{
    public string File => file;
}
