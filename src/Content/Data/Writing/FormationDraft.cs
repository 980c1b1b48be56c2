namespace Morvesk.Content.Data.Writing;

/// <summary>A placement of units that can be called once it stands, and what it then does.</summary>
/// <param name="number">From 1 to 999, and for good.</param>
/// <param name="banners">What stands on the members' war banners, one for each cell.</param>
/// <param name="cells">Where its members stand, seen from the caller; see <see cref="Drawing"/>.</param>
public sealed class FormationDraft(int number, string name, string chinese, string banners, string[] cells, params Step[] steps)
{
    public int Number { get; } = number;
    public string Name { get; } = name;
    public string Chinese { get; } = chinese;
    public string[] Banners { get; } = banners.Split(' ');
    public (int X, int Y)[] Cells { get; } = Drawing.Cells(cells);
    public Step[] Steps { get; } = steps;
}
