namespace Morvesk.Gallery;

/// <summary>Stands in the place of a screen to which others lead back: the way goes on to a page of the gallery.</summary>
sealed class WayBack(Node node, string page) : SceneBase(node)
{
    protected override Task InitializeScreenCoroutine()
    {
        SceneManager.SetScene(page);
        return Task.CompletedTask;
    }
}
