namespace Morvesk.Platform;

/// <summary>
/// The target of a step: a text in quotes, or an element by its name. "Row#2" is the second one of that name, "Row#2/Button_Buy" the
/// button inside it. Spaces in a name are written "_".
/// </summary>
public readonly record struct TourTarget(string Word)
{
    public bool IsText => Word.StartsWith('"');

    public string Name => Word.Trim('"');

    /// <summary>All active elements that match, in drawing order.</summary>
    public IEnumerable<Node> On(Stage stage)
    {
        IEnumerable<Node> found = [stage.Root];
        foreach (var part in Name.Split('/'))
        {
            var (name, number) = part.Split('#') is [var before, var digits] && int.TryParse(digits, out var place) ? (before, place) : (part, 0);
            var inside = found.SelectMany(node => node.AndBelow().Skip(1)).Where(node => InTours(node.Name) == InTours(name) && node.ActiveInTree).Distinct();
            found = number > 0 ? inside.Skip(number - 1).Take(1) : inside;
        }
        return found;
    }

    public override string ToString() => Word;

    /// <summary>How a tour writes the name of an element.</summary>
    internal static string InTours(string name) => name.Replace(' ', '_');
}
