namespace Morvesk;

/// <summary>The callback that gets a screen's answer.</summary>
public sealed record Listener(Action<string> action);
