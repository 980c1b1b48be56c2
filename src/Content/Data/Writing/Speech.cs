namespace Morvesk.Content.Data.Writing;

/// <summary>The lines that a figure speaks.</summary>
public sealed record Speech(string Wins, string Loses, string Formation, string Challenges, string Answers)
{
    public string WinsDuel { get; init; } = "Who is next?";
    public string RankUp { get; init; } = "Higher, and higher still.";
    public string RankDown { get; init; } = "A step back, the better to leap.";
}
