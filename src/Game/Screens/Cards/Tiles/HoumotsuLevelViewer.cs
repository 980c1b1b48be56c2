namespace Morvesk;

/// <summary>Writes a treasure's level in the numerals of old coins and contracts.</summary>
public static class HoumotsuLevelViewer
{
    static readonly string[] levelCharacters = ["壱", "弐", "参"];

    public static void SetLevelText(Text text, int level) => text.Value = levelCharacters.ElementAtOrDefault(level - 1) ?? "";
}
