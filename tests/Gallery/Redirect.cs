namespace Morvesk.Gallery;

/// <summary>Takes the place of a screen to which others lead back, and goes on to a page of the gallery.</summary>
sealed class Redirect(Node node, string page) : SceneBase(node)
{
    protected override Task InitializeScreenCoroutine()
    {
        SceneManager.SetScene(page);
        return Task.CompletedTask;
    }
}
