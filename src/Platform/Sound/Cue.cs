using System.Globalization;

namespace Morvesk.Platform;

/// <summary>Identifies a sound in its sheet, by number or by name.</summary>
public readonly record struct Cue(int Number, string? Name = null)
{
    public static implicit operator Cue(int number) => new(number);

    public static implicit operator Cue(string name) => new(0, name);

    public override string ToString() => Name ?? Number.ToString(CultureInfo.InvariantCulture);
}
