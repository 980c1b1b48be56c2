namespace Morvesk;

/// <summary>What is to be spent on a treasure: the argument of "SceneMixConfirm".</summary>
public sealed record MixConfirmParams
{
    public RPCCard.DestroyCards[] cards { get; init; } = [];

    /// <summary>The treasure that may rise. Then this copy is gone, too.</summary>
    public int treasure { get; init; }

    /// <summary>Runs when the player agrees, while the window is still open.</summary>
    public Action<string>? action { get; init; }

    /// <summary>The chance, in hundredths of a percent.</summary>
    public int rate { get; init; }
}
