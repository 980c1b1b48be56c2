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
    public IEnumerable<Node> FindIn(Stage stage)
    {
        IEnumerable<Node> found = [stage.Root];
        foreach (var part in Name.Split('/'))
        {
            var (name, number) = part.Split('#') is [var before, var digits] && int.TryParse(digits, out var ordinal) ? (before, ordinal) : (part, 0);
            var inside = found.SelectMany(node => node.DescendantsAndSelf().Skip(1))
                .Where(node => ToTourName(node.Name) == ToTourName(name) && node.ActiveInTree).Distinct();
            found = number > 0 ? inside.Skip(number - 1).Take(1) : inside;
        }
        return found;
    }

    public override string ToString() => Word;

    /// <summary>How a tour writes the name of an element.</summary>
    internal static string ToTourName(string name) => name.Replace(' ', '_');
}
