namespace Morvesk.Platform;

/// <summary>Conditions for leaving a state, meant for <c>using static Morvesk.Platform.When</c>.</summary>
public readonly record struct When
{
    internal enum Kind { Value, Trigger, Ended }

    When(Kind kind, string name = "", int value = 0) => (Check, Name, Value) = (kind, name, value);

    /// <summary>The clip of the state has played once. Without a clip, this is true at once.</summary>
    public static When Ended => new(Kind.Ended);

    internal Kind Check { get; }

    internal string Name { get; }

    internal int Value { get; }

    /// <summary>The trigger is set. It is used up when the state is left.</summary>
    public static When Fired(string trigger) => new(Kind.Trigger, trigger);

    public static When Is(string number, int value) => new(Kind.Value, number, value);

    public static When Is(string name, bool isOn = true) => new(Kind.Value, name, isOn ? 1 : 0);
}
