namespace Morvesk.Content.Data.Writing;

/// <summary>The lines that a figure speaks.</summary>
public sealed record Speech(string Victory, string Defeat, string Formation, string Challenge, string Reply)
{
    public string DuelVictory { get; init; } = "Who is next?";
    public string RankUp { get; init; } = "Higher, and higher still.";
    public string RankDown { get; init; } = "A step back, the better to leap.";
}
