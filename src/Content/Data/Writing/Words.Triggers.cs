namespace Morvesk.Content.Data.Writing;

public static partial class Words
{
    /// <summary>Before the card is on the board, and so before everything else.</summary>
    public static readonly AbilityTrigger BeingPlayed = new(30, "As it is played");

    public static readonly AbilityTrigger Played = new(101, "When played");

    // For leaders, who are never played and are not units.
    public static readonly AbilityTrigger BattleBegins = new(101, "When the battle begins");
    public static readonly AbilityTrigger YourUnitArrives = new(102, "When one of your units arrives");
    public static readonly AbilityTrigger ThisLeaderHurt = new(113, "When this leader survives damage");

    /// <summary>Either played or called by another card.</summary>
    public static readonly AbilityTrigger AllyArrives = new(102, "When another of your units arrives");

    /// <summary>Ignores units that other cards call.</summary>
    public static readonly AbilityTrigger EnemyPlayed = new(103, "When the opponent plays a unit");
    public static readonly AbilityTrigger Attacks = new(110, "When it attacks");
    public static readonly AbilityTrigger AttackedUpClose = new(111, "When attacked up close");
    public static readonly AbilityTrigger DealsDamage = new(112, "When its strike does damage");
    public static readonly AbilityTrigger Hurt = new(113, "When it survives damage");
    public static readonly AbilityTrigger TurnStarts = new(120, "At the start of your turn");
    public static readonly AbilityTrigger TurnEnds = new(121, "At the end of your turn");
    public static readonly AbilityTrigger EnemyTurnStarts = new(130, "At the start of the opponent's turn");
    public static readonly AbilityTrigger EnemyTurnEnds = new(131, "At the end of the opponent's turn");
    public static readonly AbilityTrigger BreaksThrough = new(140, "When it breaks through");
    public static readonly AbilityTrigger Dies = new(150, "When it falls");

    const int NoLimit = 999;

    // Places and owners of cards, as numbered in conditions on one card.
    const int Board = 1, Hand = 2, Trash = 3, Yours = 1, Theirs = 2;

    public static Condition YouHave(int min, Troops troops) =>
        new(1, $"you have {min} or more {troops.Plural}", 7, troops.Number, min, NoLimit);

    public static Condition YouHaveAtMost(int max, Troops troops) =>
        new(1, max == 0 ? $"you have no {troops.Plural}" : $"you have at most {troops.Count(max)}", 7, troops.Number, 0, max);

    public static Condition TheyHave(int min, Troops troops) =>
        new(1, $"the opponent has {min} or more {troops.Plural}", 6, troops.Number, min, NoLimit);

    public static Condition YouHaveLost(int min, Troops troops) =>
        new(1, $"{min} or more of your {troops.Plural} have fallen", 13, troops.Number, min, NoLimit);

    public static Condition YourLeaderHasAtMost(int health) => new(2, $"your leader has {health} health or less", 3, 1, 0, health);

    public static Condition TheirLeaderHasAtMost(int health) => new(2, $"the enemy leader has {health} health or less", 2, 1, 0, health);

    /// <summary>Only for abilities that another unit triggers.</summary>
    public static Condition TriggeredBy(Troops troops) => new(3, $"it is {troops.WithArticle}", troops.Number);

    public static Condition CardsPlayedThisTurn(int min) =>
        AtLeast(1, min, "you have already played a card this turn", "you have already played {0} cards this turn");

    public static Condition BrokenThroughThisTurn(int min) =>
        AtLeast(2, min, "one of your units has broken through this turn", "{0} or more of your units have broken through this turn");

    /// <summary>Counts both sides.</summary>
    public static Condition FallenThisTurn(int min) =>
        AtLeast(3, min, "a unit has fallen this turn", "{0} or more units have fallen this turn");

    public static Condition PointsLeft(int min) => AtLeast(4, min, "you have a point left", "you have {0} or more points left");

    public static Condition FormationsUsedThisTurn(int min) =>
        AtLeast(5, min, "you have used a formation this turn", "you have used {0} or more formations this turn");

    public static Condition ThisHas(StateGroup group) => new(5, $"it has {group.Name}", group.Number);

    public static Condition OnYourBoard(CardDraft card) => new(6, $"{card.Name} stands with you", card.Id, Board, Yours);

    public static Condition InYourTrash(CardDraft card) => new(6, $"{card.Name} has fallen", card.Id, Trash, Yours);

    public static Condition OnTheirBoard(CardDraft card) => new(6, $"{card.Name} stands against you", card.Id, Board, Theirs);

    /// <summary>Any level of a treasure will do.</summary>
    public static Condition InYourHand(CardDraft card) => new(7, $"{card.Name} is in your hand", card.Group, Hand, Yours);

    static Condition AtLeast(int counter, int min, string singular, string plural) =>
        new(4, min == 1 ? singular : string.Format(plural, min), counter, min, NoLimit);
}
