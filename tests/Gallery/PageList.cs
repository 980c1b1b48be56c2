namespace Morvesk.Gallery;

/// <summary>
/// The pages of the gallery, in the order of their names. A page is a static class such as <c>SliderPage</c> in Pages, whose
/// <c>Build(Node page)</c> shows a widget at work.
/// </summary>
public static class PageList
{
    const string Suffix = "Page";

    public static IReadOnlyDictionary<string, Action<Node>> All { get; } = new SortedDictionary<string, Action<Node>>((
        from type in typeof(PageList).Assembly.GetTypes()
        where type.Name.EndsWith(Suffix) && type.GetMethod("Build", [typeof(Node)]) is { IsStatic: true }
        select type).ToDictionary(type => type.Name[..^Suffix.Length], type => type.GetMethod("Build", [typeof(Node)])!.CreateDelegate<Action<Node>>()));
}
