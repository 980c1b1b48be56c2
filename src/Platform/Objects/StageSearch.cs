namespace Morvesk.Platform;

public static class StageSearch
{
    /// <summary>The first component of this type on the canvas, or null.</summary>
    public static T? FindFirst<T>(this Stage stage) where T : class => stage.Root.GetAllInChildren<T>().FirstOrDefault();

    public static IEnumerable<Node> FindByTag(this Stage stage, string tag) => stage.Root.DescendantsAndSelf().Where(node => node.Tag == tag);
}
