namespace Morvesk;

/// <summary>The title of a screen, and the way back.</summary>
public sealed partial class PartsTitle : SlidingBar
{
    public void SetTitle(string text)
    {
        titleText.Value = text;
        SetButtonInteractable(true);
    }

    public void SetButtonInteractable(bool flag) => backButton.Interactable = flag;

    public override void In()
    {
        base.In();
        SetButtonInteractable(true);
    }

    public override void SetIn()
    {
        base.SetIn();
        SetButtonInteractable(true);
    }

    /// <summary>The screen treats it like the Back key, and may refuse it for the same reasons.</summary>
    void GoBack()
    {
        if (SceneManager.GetCurrentScene() is { } current)
            ButtonManager.OnPointerClick(backButton.Node, current, current.OnBack);
    }
}
