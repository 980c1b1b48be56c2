namespace Morvesk;

/// <summary>A cut-scene made of timelines. Callers reach its parts by number; the first timeline is the one that plays.</summary>
sealed class CutsceneBase(Node node) : Component(node)
{
    (Node Part, bool IsShown)[] components = [];

    public Timeline[] cutscene { get; init; } = [];
    public BundleMoviePlayer[] custommovieplayer { get; init; } = [];

    /// <summary>What starts its movies, so that others can be put there.</summary>
    public StartMovieEvent[] changeMovie { get; init; } = [];

    public Text[] text { get; init; } = [];
    public Image[] image { get; init; } = [];
    public Node[] transforms { get; init; } = [];
    public Node[] turnObject { get; init; } = [];

    public Task InitializeAsync() => custommovieplayer.InitializeAllAsync();

    /// <summary>Shows all parts and remembers how they were.</summary>
    public void Initialize()
    {
        components = [.. Node.GetAll<Component>().Select(static component => component.Node).Distinct().Select(static part => (part, part.Active))];
        foreach (var (part, _) in components)
            part.Show();
    }

    public void Reset()
    {
        foreach (var (part, isShown) in components)
            part.Active = isShown;
        components = [];
    }
}
