namespace Morvesk.Content.Data.Writing;

// "Units" are all but the leaders; "enemies" and "allies" are units and leaders.
// These are properties, since fields of a class in several files are initialised in no particular order.
public static partial class Words
{
    public static Target This => new(1, "this unit");
    public static Target TheirLeader => new(2, "the enemy leader");
    public static Target YourLeader => new(3, "your leader");

    public static Target EnemyUnits => new(4, "all enemy {1}") { IsPlural = true };
    public static Target YourUnits => new(5, "all your {1}") { IsPlural = true };
    public static Target YourOtherUnits => new(5, "all your other {1}") { IsPlural = true, AllowedTroops = Units, ExcludesSelf = true };
    public static Target AllEnemies => new(6, "all enemies") { IsPlural = true };
    public static Target AllAllies => new(7, "all allies") { IsPlural = true };
    public static Target Everyone => new(50, "everyone on the board") { IsPlural = true };

    /// <summary>The player chooses the target when playing the card.</summary>
    public static Target AnEnemy => new(8, "an enemy") { Count = 1 };
    public static Target AnEnemyUnit => new(8, "an enemy {0}") { Count = 1, AllowedTroops = Units };
    public static Target AnAlly => new(9, "an ally") { Count = 1 };
    public static Target OneOfYours => new(9, "one of your {1}") { Count = 1, AllowedTroops = Units };
    public static Target AnotherOfYours => new(9, "another of your {1}") { Count = 1, AllowedTroops = Units, ExcludesSelf = true };
    public static Target AnyUnit => new(52, "any {0}") { Count = 1, AllowedTroops = Units };

    public static Target RandomEnemyUnit => new(14, "a random enemy {0}") { Count = 1 };
    public static Target RandomUnitOfYours => new(15, "a random {0} of yours") { Count = 1 };

    /// <summary>The unit it fought last; during a fight, its opponent.</summary>
    public static Target ItsOpponent => new(22, "whoever it fights");
    public static Target ItsOpponentUnit => new(22, "the unit it fights") { AllowedTroops = Units };

    public static Target YourDeck => new(11, "the {1} in your deck") { IsPlural = true };
    public static Target YourTrash => new(13, "your fallen {1}") { IsPlural = true, AllowedTroops = Units };
    public static Target YourHand => new(19, "all {1} in your hand") { IsPlural = true };
    public static Target TheirHand => new(18, "all {1} in the opponent's hand") { IsPlural = true };

    /// <summary>Units and leaders of one formation.</summary>
    public static Target Members => new(1000, "everyone in it") { IsPlural = true };
    public static Target MemberUnits => new(1001, "everyone in it but the leader") { IsPlural = true };

    /// <summary>Whoever stands on the first of the formation's cells.</summary>
    public static Target FirstMember => new(1002, "the unit at its head");

    public static Target UpTo(int count, Target chosen) =>
        chosen with { Count = count, IsPlural = true, Text = $"up to {count} {(chosen.Rule == 8 ? "enemy" : "of your")} {{1}}" };

    public static Target RandomEnemyUnits(int count) =>
        RandomEnemyUnit with { Count = count, IsPlural = true, Text = $"{count} random enemy {{1}}" };

    public static Target RandomFromYourDeck(int count) => new(17, $"{DescribeRandom(count)} from your deck") { Count = count, IsPlural = count > 1 };

    public static Target RandomFromTheirDeck(int count) => new(16, $"{DescribeRandom(count)} from the opponent's deck") { Count = count, IsPlural = count > 1 };

    public static Target RandomFromTheirHand(int count) => new(20, $"{DescribeRandom(count)} from the opponent's hand") { Count = count, IsPlural = count > 1 };

    public static Target EnemiesIn(Shape shape) => CreateAreaTarget(103, shape, "the enemy", "all enemies");

    public static Target EnemyUnitsIn(Shape shape) => CreateAreaTarget(103, shape, "the enemy {0}", "all enemy {1}") with { AllowedTroops = Units };

    public static Target YourUnitsIn(Shape shape) => CreateAreaTarget(101, shape, "your {0}", "all your {1}") with { AllowedTroops = Units };

    public static Target EveryoneIn(Shape shape) => new(99, $"everyone on {shape.Text}") { IsPlural = true, Shape = shape };

    /// <summary>The player chooses a cell anywhere on the board. The computer can't use it.</summary>
    public static Target EveryoneOnChosen(Shape shape) => new(212, $"everyone on {shape.Text}") { Count = 1, IsPlural = true, Shape = shape };

    static Target CreateAreaTarget(int rule, Shape shape, string one, string all)
    {
        var isPlural = shape.Cells.Length > 1;
        return new(rule, $"{(isPlural ? all : one)} on {shape.Text}") { IsPlural = isPlural, Shape = shape };
    }

    static string DescribeRandom(int count) => count == 1 ? "a random {0}" : $"{count} random {{1}}";
}
