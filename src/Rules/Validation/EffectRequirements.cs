namespace QaGameLib.BattleCore;

/// <summary>What an effect requires of its ability and its card to work as described.</summary>
[Flags]
enum EffectNeeds
{
    None = 0,

    /// <summary>Does nothing without targets.</summary>
    Targets = 1,

    /// <summary>Must not hit a leader, or the battle could not continue.</summary>
    NoLeaderTarget = 2,

    /// <summary>Depends on the user's cell.</summary>
    UserCell = 4,

    /// <summary>Reads the pattern of the target rule.</summary>
    Pattern = 8,

    /// <summary>Doesn't reset the cards that it moves.</summary>
    TargetsInDeckOrTrash = 16,

    /// <summary>Only works on units on the board: it damages or moves them, or makes them fight.</summary>
    TargetsOnBoard = 32,

    /// <summary>Puts new units on the board. Before its own card has arrived, they could take its cell.</summary>
    NoTriggerBeforeArrival = 64,

    /// <summary>Moves its own card to the opponent's side, where it has another effect.</summary>
    NonLeaderUser = 128,

    /// <summary>Gives units new attacks. If an attack triggered it, this would never end.</summary>
    NoAttackTrigger = 256,
}

/// <summary>The requirement for one value of an effect.</summary>
sealed record Requirement(string Description, Func<ValidationContext, int, bool> IsValid)
{
    public static readonly Requirement Any = new("a number", (_, _) => true);
    public static readonly Requirement NotZero = new("a number other than 0", (_, value) => value != 0);
    public static readonly Requirement Positive = new("a number above 0", (_, value) => value > 0);
    public static readonly Requirement Turns = Between(1, 255);
    public static readonly Requirement Permanent = Between(99, 255) with { Description = "99 turns, for good" };
    public static readonly Requirement HealthGain = Positive with { Description = "a number above 0, since no one would notice if the unit died of it" };

    public static Requirement Between(int min, int max) => new($"a number from {min} to {max}", (_, value) => value >= min && value <= max);
}

sealed record EffectRequirements(EffectNeeds Needs, params Requirement[] Values);
