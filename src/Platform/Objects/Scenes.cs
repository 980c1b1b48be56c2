namespace Morvesk.Platform;

/// <summary>
/// Builds scenes by name. A scene is a node on the canvas whose builder returns its controller. Nodes on the canvas that belong
/// to no scene survive every change of scene.
/// </summary>
public sealed class Scenes(Stage stage)
{
    readonly Dictionary<string, Func<Node, Component>> builders = [];
    readonly List<Node> loaded = [];

    /// <summary>The scenes on the stage, oldest first.</summary>
    public IEnumerable<Node> Loaded => loaded.Where(scene => !scene.IsGone);

    public void Define(string name, Func<Node, Component> build) => builders[name] = build;

    /// <summary>Whether there is a scene of this name.</summary>
    public bool Has(string name) => builders.ContainsKey(name);

    /// <summary>
    /// Builds a scene in a later frame and returns its controller before any of its start hooks runs. Call it straight from
    /// the routine that takes the scene over: if that routine ends while it waits, nothing is built.
    /// </summary>
    /// <param name="removeOthers">Whether all other scenes are removed first.</param>
    public async Task<Component> Load(string name, bool removeOthers = false)
    {
        if (!builders.TryGetValue(name, out var build))
            throw new Failure($"There is no scene named {name}.");

        await Wait.NextFrame;
        if (removeOthers)
            foreach (var scene in Loaded.ToArray())
                scene.Destroy();
        return Build(name, build);
    }

    internal void Forget(Node scene) => loaded.Remove(scene);

    Component Build(string name, Func<Node, Component> build)
    {
        var scene = new Node(name, stage.Root).Fill();
        try
        {
            var controller = build(scene);
            loaded.RemoveAll(static other => other.IsGone);
            loaded.Add(scene);
            stage.Log.Write("scene", name);
            return controller;
        }
        catch
        {
            scene.Destroy();
            throw;
        }
    }
}
