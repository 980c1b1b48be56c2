namespace Morvesk.Content.Data.Writing;

/// <summary>A pattern of units, and the effects of the formation once they stand in it.</summary>
/// <param name="number">From 1 to 999, and permanent.</param>
/// <param name="banners">The text on the members' war banners, one for each cell.</param>
/// <param name="cells">The members' cells, as seen from the caller; see <see cref="CellDiagram"/>.</param>
public sealed class FormationDraft(int number, string name, string chineseName, string banners, string[] cells, params Step[] steps)
{
    public int Number { get; } = number;
    public string Name { get; } = name;
    public string ChineseName { get; } = chineseName;
    public string[] Banners { get; } = banners.Split(' ');
    public (int X, int Y)[] Cells { get; } = CellDiagram.Parse(cells);
    public Step[] Steps { get; } = steps;
}
