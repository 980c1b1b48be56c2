using System.Globalization;

namespace Morvesk.Platform;

/// <summary>What a sound is called in its sheet: a number or a name.</summary>
public readonly record struct Cue(int Number, string? Name = null)
{
    public static implicit operator Cue(int number) => new(number);

    public static implicit operator Cue(string name) => new(0, name);

    public override string ToString() => Name ?? Number.ToString(CultureInfo.InvariantCulture);
}
