namespace Morvesk.Content.Data.Writing;

public static partial class Words
{
    public static readonly Shape Ahead = new(1, "the cell ahead",
        "x",
        "o");

    public static readonly Shape AheadWide = new(2, "the row of 3 cells ahead",
        "xxx",
        ".o.");

    public static readonly Shape AheadFar = new(3, "the 3 cells straight ahead",
        "x",
        "x",
        "x",
        "o");

    public static readonly Shape Beside = new(4, "its left and right",
        "xox");

    public static readonly Shape Adjacent = new(5, "the 4 cells next to it",
        ".x.",
        "xox",
        ".x.");

    public static readonly Shape Around = new(6, "the 8 cells around it",
        "xxx",
        "xox",
        "xxx");

    public static readonly Shape ChosenAndAdjacent = new(8, "a cell you choose and the 4 next to it",
        ".x.",
        "x@x",
        ".x.");

    public static readonly Shape ChosenAndBeside = new(11, "a cell you choose and those on its left and right",
        "x@x");

    public static readonly IReadOnlyList<Shape> AllShapes =
        [Ahead, AheadWide, AheadFar, Beside, Adjacent, Around, ChosenAndAdjacent, ChosenAndBeside];
}
