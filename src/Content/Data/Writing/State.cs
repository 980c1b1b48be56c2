using staticdata;

namespace Morvesk.Content.Data.Writing;

/// <summary>A temporary state of units. Its number determines its effect in the rules.</summary>
/// <param name="Description">The explanation for players.</param>
public sealed record State(int Number, string Name, string Description, Nature Nature = Nature.Neutral)
{
    const int LeavesBoard = -1;

    /// <summary>True for changes of cost and for weather, which stay with a card wherever it goes.</summary>
    public bool PersistsOffBoard { get; init; }

    /// <summary>False for states that the board itself shows.</summary>
    public bool IsVisible { get; init; } = true;

    /// <summary>The animation when a unit receives it, and when it acts.</summary>
    public EffectLook Look { get; init; } = Nature == Nature.Ailment ? EffectLook.Weakness : EffectLook.Strength;

    /// <summary>Whether its end or the fight that it starts is visible anyway, so that it needs no animation when it acts.</summary>
    public bool ActsWithoutAnimation { get; init; }

    /// <summary>Damage that weather adds to every shot, or takes from it if negative.</summary>
    public int ShotDamageChange { get; init; }

    /// <summary>Its text on cards if it has a value: "Armour {0}".</summary>
    public string? TextFormat { get; init; }

    public string GetText(int value) => TextFormat is null ? Name : string.Format(TextFormat, value);

    public AbilityContents ToRecord() => new()
    {
        ID = Number, name = Name, contents = Description, count = 1, out_time = [.. GetEndTriggers()],
        priority = Look is EffectLook.Weakness or EffectLook.Hindrance ? 2 : 1, visible = IsVisible ? 1 : 0, asset = ActsWithoutAnimation ? "" : Look.Asset(),
        icon = $"state-{Number}", state_text = IsVisible ? $"state-text-{Number}" : "",
    };

    // A state ends with its time, when its bearer leaves the board, or by an effect against its nature.
    IEnumerable<int> GetEndTriggers()
    {
        if (!PersistsOffBoard)
            yield return LeavesBoard;
        if (Nature != Nature.Neutral)
            yield return (int)Nature;
    }
}

/// <summary>Determines which effects can remove a state. Not flags, despite the numbers, which are those of the data.</summary>
public enum Nature
{
    Neutral = 0,
    Ailment = 1,
    Boon = 2,
    Concealment = 4,
}
