using R3;

namespace Morvesk;

/// <summary>The player as shown on all screens. Subscribers get the current value and every change.</summary>
public sealed class PCParam
{
    public ReactiveProperty<string> name { get; } = new("");

    /// <summary>Points for creating cards, as far as they have not expired.</summary>
    public ReactiveProperty<int> ep { get; } = new();

    public ReactiveProperty<int> emblem { get; } = new();
    public ReactiveProperty<int> title { get; } = new();

    /// <summary>Coins.</summary>
    public ReactiveProperty<int> mp { get; } = new();

    /// <summary>Set to 1 by the screens that buy something, so that the shop below refreshes its prices.</summary>
    public ReactiveProperty<int> updateparams { get; } = new();
}
