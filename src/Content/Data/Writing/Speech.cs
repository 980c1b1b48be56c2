namespace Morvesk.Content.Data.Writing;

/// <summary>What a figure says.</summary>
public sealed record Speech(string Wins, string Loses, string Formation, string Challenges, string Answers)
{
    public string WinsDuel { get; init; } = "Who is next?";
    public string RankUp { get; init; } = "Higher, and higher still.";
    public string RankDown { get; init; } = "A step back to jump further.";
}
