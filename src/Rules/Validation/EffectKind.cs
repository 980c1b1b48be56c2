namespace QaGameLib.BattleCore;

/// <summary>What an effect needs around it to do what its card promises.</summary>
[Flags]
enum EffectNeeds
{
    None = 0,

    /// <summary>Does nothing without targets.</summary>
    Targets = 1,

    /// <summary>A leader hit by it would break the battle.</summary>
    NoLeader = 2,

    /// <summary>Is measured from the user's cell.</summary>
    Cell = 4,

    /// <summary>Reads the pattern of the target rule.</summary>
    Pattern = 8,

    /// <summary>Moves cards without giving them their printed values back.</summary>
    DeckOrTrash = 16,

    /// <summary>Means something only for units on the board: it hurts or moves them, or they fight.</summary>
    OnBoard = 32,

    /// <summary>Puts new units on the board.</summary>
    Room = 64,

    /// <summary>Sends its own card over to the other side, with another effect from then on.</summary>
    Defector = 128,

    /// <summary>Renews a unit's attacks. Whenever it attacks, that would never end.</summary>
    NoAttack = 256,
}

/// <summary>What one value of an effect must be.</summary>
sealed record Wanted(string What, Func<Examination, int, bool> Holds)
{
    public static readonly Wanted Any = new("a number", (_, _) => true);
    public static readonly Wanted NotZero = new("a number other than 0", (_, value) => value != 0);
    public static readonly Wanted Positive = new("a number above 0", (_, value) => value > 0);
    public static readonly Wanted Turns = From(1, 255);
    public static readonly Wanted ForGood = From(99, 255) with { What = "99 turns, for good" };
    public static readonly Wanted MoreHealth = Positive with { What = "a number above 0, since no one would notice if the unit died of it" };

    public static Wanted From(int least, int most) => new($"a number from {least} to {most}", (_, value) => value >= least && value <= most);
}

/// <summary>A kind of effect as the validator knows it.</summary>
sealed record EffectKind(EffectNeeds Needs, params Wanted[] Values);
