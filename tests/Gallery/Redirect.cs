namespace Morvesk.Gallery;

/// <summary>Takes the place of a screen to which others lead back, and goes on to the gallery or one of its pages.</summary>
sealed class Redirect(Node node, string page) : SceneBase(node)
{
    protected override Task InitializeScreenCoroutine()
    {
        SceneManager.SetScene(page);
        return Task.CompletedTask;
    }
}
