namespace Morvesk.Content.Data.Writing;

public static partial class Words
{
    /// <summary>Before the card is on the board, and so before everything else.</summary>
    public static readonly Occasion Announced = new(30, "As it is played");

    public static readonly Occasion Played = new(101, "When played");

    // For leaders, who are never played and are not units.
    public static readonly Occasion BattleBegins = new(101, "When the battle begins");
    public static readonly Occasion UnitArrives = new(102, "When one of your units arrives");
    public static readonly Occasion LeaderHurt = new(113, "When this leader survives damage");

    /// <summary>Either played or called by another card.</summary>
    public static readonly Occasion AllyArrives = new(102, "When another of your units arrives");

    /// <summary>Ignores units that other cards call.</summary>
    public static readonly Occasion EnemyPlayed = new(103, "When the opponent plays a unit");
    public static readonly Occasion Attacks = new(110, "When it attacks");
    public static readonly Occasion Attacked = new(111, "When attacked up close");
    public static readonly Occasion DealsDamage = new(112, "When its strike does damage");
    public static readonly Occasion Hurt = new(113, "When it survives damage");
    public static readonly Occasion TurnStarts = new(120, "At the start of your turn");
    public static readonly Occasion TurnEnds = new(121, "At the end of your turn");
    public static readonly Occasion EnemyTurnStarts = new(130, "At the start of the opponent's turn");
    public static readonly Occasion EnemyTurnEnds = new(131, "At the end of the opponent's turn");
    public static readonly Occasion BreaksThrough = new(140, "When it breaks through");
    public static readonly Occasion Dies = new(150, "When it falls");

    const int Any = 999;

    // Places and owners of cards, as numbered in conditions on one card.
    const int Board = 1, Hand = 2, Trash = 3, Yours = 1, Theirs = 2;

    public static Condition YouHave(int least, Troops troops) =>
        new(1, $"you have {least} or more {troops.Many}", 7, troops.Number, least, Any);

    public static Condition YouHaveAtMost(int most, Troops troops) =>
        new(1, most == 0 ? $"you have no {troops.Many}" : $"you have at most {troops.Count(most)}", 7, troops.Number, 0, most);

    public static Condition TheyHave(int least, Troops troops) =>
        new(1, $"the opponent has {least} or more {troops.Many}", 6, troops.Number, least, Any);

    public static Condition HaveFallen(int least, Troops troops) =>
        new(1, $"{least} or more of your {troops.Many} have fallen", 13, troops.Number, least, Any);

    public static Condition YourLeaderHasAtMost(int health) => new(2, $"your leader has {health} health or less", 3, 1, 0, health);

    public static Condition TheirLeaderHasAtMost(int health) => new(2, $"the enemy leader has {health} health or less", 2, 1, 0, health);

    /// <summary>Only for abilities that another unit triggers.</summary>
    public static Condition ItIs(Troops troops) => new(3, $"it is {troops.AnyOne}", troops.Number);

    public static Condition CardsPlayed(int least) =>
        Counted(1, least, "you have already played a card this turn", "you have already played {0} cards this turn");

    public static Condition BrokenThrough(int least) =>
        Counted(2, least, "one of your units has broken through this turn", "{0} or more of your units have broken through this turn");

    /// <summary>Counts both sides.</summary>
    public static Condition FallenThisTurn(int least) =>
        Counted(3, least, "a unit has fallen this turn", "{0} or more units have fallen this turn");

    public static Condition PointsLeft(int least) => Counted(4, least, "you have a point left", "you have {0} or more points left");

    public static Condition FormationsUsed(int least) =>
        Counted(5, least, "you have used a formation this turn", "you have used {0} or more formations this turn");

    public static Condition Bearing(Marks marks) => new(5, $"it has {marks.Words}", marks.Number);

    public static Condition OnYourBoard(CardDraft card) => new(6, $"{card.Name} stands with you", card.Id, Board, Yours);

    public static Condition InYourTrash(CardDraft card) => new(6, $"{card.Name} has fallen", card.Id, Trash, Yours);

    public static Condition OnTheirBoard(CardDraft card) => new(6, $"{card.Name} stands against you", card.Id, Board, Theirs);

    /// <summary>Any level of a treasure will do.</summary>
    public static Condition HoldingAny(CardDraft card) => new(7, $"{card.Name} is in your hand", card.Group, Hand, Yours);

    static Condition Counted(int counter, int least, string one, string more) =>
        new(4, least == 1 ? one : string.Format(more, least), counter, least, Any);
}
