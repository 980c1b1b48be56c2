namespace Morvesk;

/// <summary>A window with what the player may wear beside his name.</summary>
public abstract class HonourChoice : ToggleScrollerBase
{
    protected HonourChoice(Node node, string title) : base(node)
    {
        var window = Window(title, 880);
        window.CloseButton();
        Inside = window.Inside;
        buttonaccept = Inside.Bottom(92).GoldButton("Button_Accept", "Wear it", "check", width: 400);
        buttonaccept.Interactable = false;
    }

    protected Node Inside { get; }

    protected sealed override PushButton buttonaccept { get; }

    /// <summary>Tells the server.</summary>
    protected abstract Task Wear(int id);

    public override async Task OnPointerClick(Node element)
    {
        await base.OnPointerClick(element);
        switch (element.Name)
        {
            case "Button_Close" or "Button_Back":
                SoundManager.PlaySE(SE.Cancel);
                SceneManager.RemoveScene(SceneID);
                break;
            case "Button_Accept" when GetParam(selectedindex.Value) is { } chosen:
                SoundManager.PlaySE(SE.Accept);
                FadeOut();
                try
                {
                    await Wear(chosen.ID);
                }
                catch (ReportedFailure)
                {
                    // The player knows, and wears what he wore before.
                }
                SceneManager.RemoveScene(SceneID);
                break;
        }
    }
}
