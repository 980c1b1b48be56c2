namespace QaGameAI;

/// <summary>Something that the computer could do now.</summary>
public interface genOPer
{
    /// <summary>The heaviest candidate wins, among equals the one that was thought of first.</summary>
    int weight { get; }

    /// <summary>Never chosen, whatever its weight.</summary>
    bool disabled { get; }

    void calcurateWeight(cellmap board);

    OpBase getOPer();
}
