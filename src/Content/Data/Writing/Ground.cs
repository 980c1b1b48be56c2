namespace Morvesk.Content.Data.Writing;

/// <summary>What lies on a cell of the board.</summary>
public sealed record Ground(int Number, string Name, string Meaning)
{
    const int FirstExplanation = 1100;

    public GroundKind Kind { get; init; }

    /// <summary>How a card tells to lay it: "Set fire to". "{0}" is its strength.</summary>
    public string Order { get; init; } = "";

    /// <summary>How the stage shows it when it is laid.</summary>
    public Look Look { get; init; }

    public bool IsClosed { get; init; }

    /// <summary>Cards can lay something else here.</summary>
    public bool IsReplaceable { get; init; }

    /// <summary>Which column of the damage table counts.</summary>
    public int Heat { get; init; }

    /// <summary>What a card lays is explained by a record of a state, though nobody ever bears it.</summary>
    public State Explanation => new(FirstExplanation + Number, Name, Meaning) { IsShown = false };
}

public enum GroundKind
{
    Plain = 0,
    Fire = 1,

    /// <summary>Whoever stands here cannot act.</summary>
    Holding = 2,
    Fence = 3,
}
