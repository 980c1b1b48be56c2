namespace Morvesk.Content.Data.Writing;

/// <summary>Cells around a unit or a chosen cell.</summary>
/// <param name="number">From 1 to 99, permanent: target rules contain it.</param>
/// <param name="text">Such as "the 3 cells ahead".</param>
/// <param name="rows">See <see cref="CellDiagram"/>.</param>
public sealed class Shape(int number, string text, params string[] rows)
{
    public int Number { get; } = number;

    public string Text { get; } = text;

    public (int X, int Y)[] Cells { get; } = CellDiagram.Parse(rows);
}
