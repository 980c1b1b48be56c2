namespace Morvesk;

/// <summary>Inserts names into the lines of the adventure scenes.</summary>
public static class TextReplace
{
    const string Player = "将軍様";
    const string Team = "義勇軍";

    public static string MessageReplace(string message) => message.Replace("$PLAYER$", Player).Replace("$TEAM$", Team);
}
