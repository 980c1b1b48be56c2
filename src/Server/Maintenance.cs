namespace Morvesk.Server;

/// <summary>
/// While the file maintenance.txt lies in the data folder, the server does nothing for players. Its first line is the
/// title of what they read, the rest is the text. What is missing is said in words of our own.
/// </summary>
sealed class Maintenance(string folder)
{
    readonly string file = Path.Combine(folder, "maintenance.txt");

    /// <summary>None while the server is open.</summary>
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

    public void Check()
    {
        if (Notice is var (title, text))
            throw new Refusal(ErrorCode.Maintenance, title, text);
    }
}
