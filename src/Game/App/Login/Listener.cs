namespace Morvesk;

/// <summary>Hands a screen the one who waits for its answer.</summary>
public sealed record Listener(Action<string> action);
