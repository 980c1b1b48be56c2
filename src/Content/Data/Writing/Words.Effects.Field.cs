namespace Morvesk.Content.Data.Writing;

// Effects on places, moves and fights. Forward is a negative row, as the unit sees it.
public static partial class Words
{
    /// <param name="rows">Counted away from the unit's own side.</param>
    /// <param name="hurting">Damage to units that are pushed into something.</param>
    public static Deed PushBack(int rows, int hurting = 0) =>
        Make(42, $"Push back {{0}} by {Rows(rows)}{Crash(hurting)}", Look.Push, -rows, hurting);

    public static Deed Pull(int rows, int hurting = 0) => Make(42, $"Pull {{0}} {Rows(rows)} closer{Crash(hurting)}", Look.Push, rows, hurting);

    /// <summary>An ordinary move that fights whoever stands in the way.</summary>
    public static Deed Advance(int rows) => Make(51, $"Send {{0}} {Rows(rows)} forward, fighting any enemy in the way", Look.Haste, -rows);

    public static Deed Sidestep(int columns) =>
        Make(52, $"Send {{0}} {Math.Abs(columns)} {(Math.Abs(columns) == 1 ? "cell" : "cells")} to its {(columns < 0 ? "left" : "right")}, "
            + "fighting any enemy in the way", Look.Haste, columns);

    public static Deed SwapPlaces() => Make(38, "Change places with {0}", Look.Haste);

    /// <summary>Needs two targets.</summary>
    public static Deed TurnOnEachOther() => Make(43, "Make {0} fight each other", Look.Duel);

    public static Deed MakeFight(Troops yours, Troops theirs) =>
        Make(40, $"Make a random {yours.One} of yours attack a random enemy {theirs.One}, wherever they stand", Look.Duel, yours.Number,
            theirs.Number);

    /// <summary>Against the strongest hero in the hand of the side whose turn it is not.</summary>
    public static Deed Duel(int damage) => Contest("Duel the strongest hero in the opponent's hand", 1, damage);

    /// <summary>Against the worst talker in the hand of the side whose turn it is not.</summary>
    public static Deed Debate(int damage) => Contest("Debate a unit in the opponent's hand", 2, damage);

    static Deed Contest(string call, int rule, int damage) =>
        Make(4, $"{call}: attack, health and luck decide who falls. If it wins or meets nobody, deal {damage} damage to the enemy leader", Look.Duel,
            rule, damage);

    public static Deed Lay(Ground ground, int turns, int strength = 0) => Lay(3, ground, turns, strength);

    /// <summary>On cells that the player chooses. The computer can't use it.</summary>
    public static Deed LayThere(Ground ground, int turns, int strength = 0) => Lay(10, ground, turns, strength);

    static Deed Lay(int kind, Ground ground, int turns, int strength) =>
        Make(kind, $"{string.Format(ground.Order, strength)} {{1}}{During(turns)}", ground.Look, ground.Number, turns, strength, ground.Explanation.Number);

    static string Crash(int damage) => damage > 0 ? $"; whoever hits something takes {damage} damage" : "";

    static string Rows(int rows) => rows == 1 ? "1 row" : $"{rows} rows";
}
