namespace Morvesk.Content.Data.Writing;

// Effects on places, moves and fights. Forward is a negative row, as the unit sees it.
public static partial class Words
{
    /// <param name="rows">Counted away from the unit's own side.</param>
    /// <param name="collisionDamage">Damage to units that are pushed into something.</param>
    public static EffectGroup PushBack(int rows, int collisionDamage = 0) =>
        Make(42, $"Push back {{0}} by {Rows(rows)}{DescribeCollision(collisionDamage)}", EffectLook.Push, -rows, collisionDamage);

    public static EffectGroup Pull(int rows, int collisionDamage = 0) =>
        Make(42, $"Pull {{0}} {Rows(rows)} closer{DescribeCollision(collisionDamage)}", EffectLook.Push, rows, collisionDamage);

    /// <summary>An ordinary move that fights whoever stands in the way.</summary>
    public static EffectGroup Advance(int rows) => Make(51, $"Send {{0}} {Rows(rows)} forward, fighting any enemy in the way", EffectLook.Haste, -rows);

    public static EffectGroup Sidestep(int columns) =>
        Make(52, $"Send {{0}} {Math.Abs(columns)} {(Math.Abs(columns) == 1 ? "cell" : "cells")} to its {(columns < 0 ? "left" : "right")}, "
            + "fighting any enemy in the way", EffectLook.Haste, columns);

    public static EffectGroup SwapPlaces() => Make(38, "Change places with {0}", EffectLook.Haste);

    /// <summary>Needs two targets.</summary>
    public static EffectGroup TurnOnEachOther() => Make(43, "Make {0} fight each other", EffectLook.Duel);

    public static EffectGroup MakeFight(Troops yours, Troops theirs) =>
        Make(40, $"Make a random {yours.Singular} of yours attack a random enemy {theirs.Singular}, wherever they stand", EffectLook.Duel, yours.Number,
            theirs.Number);

    /// <summary>Against the strongest hero in the hand of the side whose turn it is not.</summary>
    public static EffectGroup Duel(int enemyLeaderDamage) => Contest("Duel the strongest hero in the opponent's hand", 1, enemyLeaderDamage);

    /// <summary>Against the worst talker in the hand of the side whose turn it is not.</summary>
    public static EffectGroup Debate(int enemyLeaderDamage) => Contest("Debate a unit in the opponent's hand", 2, enemyLeaderDamage);

    static EffectGroup Contest(string challenge, int rule, int enemyLeaderDamage) =>
        Make(4, $"{challenge}: attack, health and luck decide who falls. If it wins or meets nobody, deal {enemyLeaderDamage} damage to the enemy leader",
            EffectLook.Duel, rule, enemyLeaderDamage);

    public static EffectGroup Lay(Ground ground, int turns, int strength = 0) => Lay(3, ground, turns, strength);

    /// <summary>On cells that the player chooses. The computer can't use it.</summary>
    public static EffectGroup LayAnywhere(Ground ground, int turns, int strength = 0) => Lay(10, ground, turns, strength);

    static EffectGroup Lay(int kind, Ground ground, int turns, int strength) =>
        Make(kind, $"{string.Format(ground.LayingText, strength)} {{1}}{FormatDuration(turns)}",
            ground.Look, ground.Number, turns, strength, ground.Explanation.Number);

    static string DescribeCollision(int damage) => damage > 0 ? $"; whoever hits something takes {damage} damage" : "";

    static string Rows(int rows) => rows == 1 ? "1 row" : $"{rows} rows";
}
