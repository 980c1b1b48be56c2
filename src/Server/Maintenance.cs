namespace Morvesk.Server;

/// <summary>
/// While the file maintenance.txt is in the data folder, the server refuses all players. Its first line is the title of the notice, the rest is the
/// text. Default texts replace missing ones.
/// </summary>
sealed class Maintenance(string folder)
{
    readonly string file = Path.Combine(folder, "maintenance.txt");

    /// <summary>null while the server is open.</summary>
    public (string Title, string Text)? Notice
    {
        get
        {
            if (!File.Exists(file))
                return null;
            var lines = File.ReadAllText(file).Split('\n', 2, StringSplitOptions.TrimEntries);
            return (
                lines[0] is { Length: > 0 } title ? title : "Under repair",
                lines is [_, { Length: > 0 } text] ? text : "The server is closed for now. Please come back later.");
        }
    }

    public void ThrowIfClosed()
    {
        if (Notice is var (title, text))
            throw new Refusal(ErrorCode.Maintenance, title, text);
    }
}
