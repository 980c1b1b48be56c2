using staticdata;

namespace Morvesk.Content.Data.Writing;

/// <summary>A state that units bear for a while. Its number says what the rules do with it.</summary>
/// <param name="Meaning">What players read about it.</param>
public sealed record State(int Number, string Name, string Meaning, Nature Nature = Nature.Neutral)
{
    const int LeavesBoard = -1;

    /// <summary>Changes of cost and of the wind stay with a card wherever it goes.</summary>
    public bool StaysOffTheBoard { get; init; }

    /// <summary>False for what the board itself shows.</summary>
    public bool IsShown { get; init; } = true;

    /// <summary>How it is shown when a unit receives it, and when it acts.</summary>
    public Look Look { get; init; } = Nature == Nature.Ailment ? Look.Weakness : Look.Strength;

    /// <summary>Its end or the fight that it begins is seen anyway, so it is not shown when it acts.</summary>
    public bool HasOwnShow { get; init; }

    /// <summary>What a wind adds to the damage of every shot.</summary>
    public int ShotChange { get; init; }

    /// <summary>As cards say it when it has a value: "Armour {0}".</summary>
    public string? Phrase { get; init; }

    public string With(int value) => Phrase is null ? Name : string.Format(Phrase, value);

    public AbilityContents Record() => new()
    {
        ID = Number, name = Name, contents = Meaning, count = 1, out_time = [.. Ends()],
        priority = Look is Look.Weakness or Look.Hindrance ? 2 : 1, visible = IsShown ? 1 : 0, asset = HasOwnShow ? "" : Look.Asset(),
        icon = $"state-{Number}", state_text = IsShown ? $"state-text-{Number}" : "",
    };

    // A state ends with its time, when its bearer leaves the board, or by an effect against its nature.
    IEnumerable<int> Ends()
    {
        if (!StaysOffTheBoard)
            yield return LeavesBoard;
        if (Nature != Nature.Neutral)
            yield return (int)Nature;
    }
}

/// <summary>Which effects can take a state away. The numbers are those of the data.</summary>
public enum Nature
{
    Neutral = 0,
    Ailment = 1,
    Boon = 2,
    Hidden = 4,
}
