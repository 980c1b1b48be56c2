namespace Morvesk;

/// <summary>A window to choose the emblem or title shown with the player's name.</summary>
public abstract class HonourChoice : ToggleScrollerBase
{
    protected HonourChoice(Node node, string title) : base(node)
    {
        var window = Window(title, 880);
        window.CloseButton(Cancel);
        Content = window.Content;
        buttonaccept = Content.Bottom(92).GoldButton("Button_Accept", "Wear it", "check", Accept, width: 400);
        buttonaccept.Interactable = false;
    }

    protected Node Content { get; }

    protected sealed override PushButton buttonaccept { get; }

    /// <summary>Tells the server the choice.</summary>
    protected abstract Task SaveChoice(int id);

    protected sealed override async Task OnAccept(ToggleScrollerItemParam chosen)
    {
        try
        {
            await SaveChoice(chosen.ID);
        }
        catch (ReportedFailure)
        {
            // The player has seen the error, and keeps the previous choice.
        }
    }
}
