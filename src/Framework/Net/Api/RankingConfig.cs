namespace Morvesk;

/// <summary>Selects a ranking and a part of it.</summary>
/// <param name="general">The leader whose ranking it is.</param>
public sealed record RankingConfig(int category, int position, int version, int general);
