namespace Morvesk;

/// <summary>Which ranking, and which part of it.</summary>
/// <param name="general">The leader whose ranking it is.</param>
public sealed record RankingConfig(int category, int position, int version, int general);
