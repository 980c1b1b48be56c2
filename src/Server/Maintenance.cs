namespace Morvesk.Server;

/// <summary>
/// While the file maintenance.txt lies in the data folder, the server does nothing for players. Its first line is the
/// title of what they read, the rest is the text.
/// </summary>
sealed class Maintenance(string folder)
{
    readonly string file = Path.Combine(folder, "maintenance.txt");

    public void Check()
    {
        if (!File.Exists(file))
            return;
        var notice = File.ReadAllText(file).Split('\n', 2, StringSplitOptions.TrimEntries);
        throw new Refusal(ErrorCode.Maintenance, notice[0], notice.ElementAtOrDefault(1) ?? "");
    }
}
