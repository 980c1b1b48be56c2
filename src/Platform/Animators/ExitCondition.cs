namespace Morvesk.Platform;

/// <summary>Conditions for leaving a state, meant for <c>using static Morvesk.Platform.ExitCondition</c>.</summary>
public readonly record struct ExitCondition
{
    internal enum Kind { Value, Trigger, Ended }

    ExitCondition(Kind kind, string name = "", int value = 0) => (Check, Name, Value) = (kind, name, value);

    /// <summary>The clip of the state has played once. Without a clip, this is true at once.</summary>
    public static ExitCondition Ended => new(Kind.Ended);

    internal Kind Check { get; }

    internal string Name { get; }

    internal int Value { get; }

    /// <summary>The trigger is set. It is used up when the state is left.</summary>
    public static ExitCondition Fired(string trigger) => new(Kind.Trigger, trigger);

    public static ExitCondition Is(string number, int value) => new(Kind.Value, number, value);

    public static ExitCondition Is(string name, bool isOn = true) => new(Kind.Value, name, isOn ? 1 : 0);
}
