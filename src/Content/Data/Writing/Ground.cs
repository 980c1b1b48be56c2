namespace Morvesk.Content.Data.Writing;

/// <summary>An object on a cell, such as fire or a fence.</summary>
public sealed record Ground(int Number, string Name, string Description)
{
    const int FirstExplanation = 1100;

    public GroundKind Kind { get; init; }

    /// <summary>The text of effects that lay it: "Set fire to". "{0}" is its strength.</summary>
    public string LayingText { get; init; } = "";

    /// <summary>The animation when it is laid.</summary>
    public EffectLook Look { get; init; }

    public bool IsImpassable { get; init; }

    /// <summary>Whether cards can replace it.</summary>
    public bool IsReplaceable { get; init; }

    /// <summary>Column of the damage table.</summary>
    public int DamageColumn { get; init; }

    /// <summary>Explains this ground to players, in a state record that no unit ever has.</summary>
    public State Explanation => new(FirstExplanation + Number, Name, Description) { IsVisible = false };
}

public enum GroundKind
{
    Plain = 0,
    Fire = 1,

    /// <summary>Units here can't act.</summary>
    Holding = 2,
    Fence = 3,
}
