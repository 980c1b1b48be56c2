namespace QaGameAI;

/// <summary>An operation that the computer could choose now.</summary>
public interface genOPer
{
    /// <summary>The heaviest candidate wins; among equals, the first one found.</summary>
    int weight { get; }

    /// <summary>Never chosen, whatever its weight.</summary>
    bool disabled { get; }

    void calcurateWeight(cellmap board);

    OpBase getOPer();
}
