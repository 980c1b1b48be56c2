namespace Morvesk.Platform;

public static class StageSearch
{
    /// <summary>The first component of this type on the canvas, or null.</summary>
    public static T? First<T>(this Stage stage) where T : class => stage.Root.GetAll<T>().FirstOrDefault();

    public static IEnumerable<Node> Tagged(this Stage stage, string tag) => stage.Root.AndBelow().Where(node => node.Tag == tag);
}
