namespace Morvesk;

/// <summary>The treasures to spend: the argument of "SceneMixConfirm".</summary>
public sealed record MixConfirmParams
{
    public DestroyCards[] cards { get; init; } = [];

    /// <summary>The treasure to upgrade. If that succeeds, this copy is spent too.</summary>
    public int baseId { get; init; }

    /// <summary>Runs when the player agrees, while the window is still open.</summary>
    public Action<string>? action { get; init; }

    /// <summary>The chance, in hundredths of a percent.</summary>
    public int rate { get; init; }
}
