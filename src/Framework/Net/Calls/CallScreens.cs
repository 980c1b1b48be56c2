namespace Morvesk;

/// <summary>The screens and dialogs of the game, as calls to the game server use them.</summary>
sealed class CallScreens(Stage stage) : ICallScreens
{
    SceneManager SceneManager => stage.Instance<SceneManager>();

    DialogManager DialogManager => stage.Instance<DialogManager>();

    public void SetLocked(bool isLocked)
    {
        // A call that ends because the game closes finds no screens any more.
        var scenes = stage.FindInstance<SceneManager>();
        if (isLocked)
            scenes?.NetworkMaskOn();
        else
            scenes?.NetworkMaskOff();
    }

    public Task ShowNotice(string noticeid, string title = "", string message = "") => DialogManager.SetCommonAsync(noticeid, title, message);

    public async Task<bool> Confirm(string noticeid)
    {
        try
        {
            return await DialogManager.SetCommonAsync(noticeid) == DialogChoice.Right;
        }
        catch (SceneTitleException)
        {
            // If the server is silent, another one may have taken its place by now. The title screen will look for it.
            stage.DefineURL.RefetchAtTitle();
            throw;
        }
    }

    public void SetScene(string sceneid, object? argument = null) => SceneManager.SetScene(sceneid, argument);

    public void AddScene(string sceneid, object? argument = null) => SceneManager.AddScene(sceneid, argument);

    public void RemoveOthers(string sceneid) => SceneManager.RemoveOthers(sceneid);
}
