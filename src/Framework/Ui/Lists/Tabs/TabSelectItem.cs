namespace Morvesk;

/// <summary>What a page does when its tab is selected.</summary>
public abstract class TabSelectItem(Node node) : GameComponent(node)
{
    /// <summary>The page's list.</summary>
    public abstract ScrollController scon { get; }

    /// <summary>Called when the tab is selected.</summary>
    public virtual void Init() { }

    /// <summary>Fills the list.</summary>
    public virtual Task ItemInit() => Task.CompletedTask;
}
