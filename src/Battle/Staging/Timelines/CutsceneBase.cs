namespace Morvesk;

/// <summary>A cut-scene made of timelines. Callers address its parts by number; only the first timeline is played.</summary>
sealed class CutsceneBase(Node node) : Component(node)
{
    (Node Part, bool WasVisible)[] components = [];

    public Timeline[] cutscene { get; init; } = [];
    public BundleMoviePlayer[] custommovieplayer { get; init; } = [];

    /// <summary>The events that start its movies, which can be replaced.</summary>
    public StartMovieEvent[] changeMovie { get; init; } = [];

    public Text[] text { get; init; } = [];
    public Image[] image { get; init; } = [];
    public Node[] transforms { get; init; } = [];
    public Node[] turnObject { get; init; } = [];

    public Task InitializeAsync() => custommovieplayer.InitializeAllAsync();

    /// <summary>Shows all parts, and remembers which were hidden.</summary>
    public void Initialize()
    {
        components = [.. Node.GetAllInChildren<Component>().Select(static component => component.Node).Distinct().Select(static part => (part, part.Active))];
        foreach (var (part, _) in components)
            part.Show();
    }

    public void Reset()
    {
        foreach (var (part, wasVisible) in components)
            part.Active = wasVisible;
        components = [];
    }
}
