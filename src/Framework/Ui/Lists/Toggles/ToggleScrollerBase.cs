using R3;

namespace Morvesk;

/// <summary>A screen on which the player chooses one of many pictures. Its layout makes the grid with <see cref="ToggleGrid"/>.</summary>
public abstract class ToggleScrollerBase(Node node) : SceneBase(node)
{
    const float FadeTime = 0.17f;

    IReadOnlyList<ToggleScrollerItemParam> itemParams = [];
    int startLine;

    /// <summary>The chosen entry. Subscribers get the current one at once.</summary>
    public ReactiveProperty<int> selectedindex { get; } = new();

    /// <summary>How many entries fit side by side.</summary>
    protected internal virtual int LINE_NUM => 3;

    protected abstract ScrollController scrollcontroller { get; }

    /// <summary>Enabled as soon as the player has chosen.</summary>
    protected abstract PushButton buttonaccept { get; }

    /// <summary>Null past the last entry.</summary>
    public ToggleScrollerItemParam? GetParam(int index) => itemParams.ElementAtOrDefault(index);

    /// <summary>Played when the player accepts.</summary>
    protected virtual int acceptsound => SE.Accept;

    /// <summary>Called when the player accepts the chosen entry. The screen closes when this ends, and stays open when it fails.</summary>
    protected virtual Task OnAccept(ToggleScrollerItemParam chosen) => Task.CompletedTask;

    /// <summary>The action of the accept button.</summary>
    protected async Task Accept()
    {
        if (GetParam(selectedindex.Value) is not { } chosen)
            return;
        SoundManager.PlaySE(acceptsound);
        FadeOut();
        try
        {
            await OnAccept(chosen);
        }
        catch (ReportedFailure)
        {
            FadeIn();
            return;
        }
        SceneManager.RemoveScene(SceneID);
    }

    /// <summary>A grid that fills its parent, hidden until <see cref="UpdateScrollPosition()"/>.</summary>
    /// <param name="toggle">Builds a toggle as a child of the given node: <c>line => new(line, 170, 170)</c>.</param>
    protected static ScrollController ToggleGrid(Node parent, Func<Node, ToggleScrollerItem> toggle)
    {
        _ = new Group(parent) { Opacity = 0 };
        return new(parent, list => new ToggleScrollerItems(list, toggle));
    }

    protected async Task ToggleScrollerInitialize(IReadOnlyList<ToggleScrollerItemParam> items, int selected)
    {
        itemParams = items;
        selectedindex.Value = selected;
        startLine = selected / LINE_NUM;
        scrollcontroller.limitItem = scrollcontroller.totalItem = (items.Count + LINE_NUM - 1) / LINE_NUM;
        await scrollcontroller.Init();
        // A few entries need no tall window.
        if (scrollcontroller.Node.GetInParents<Window>() is { } window)
            window.Height -= Math.Max(0, scrollcontroller.FreeHeight);
    }

    /// <summary>Brings the chosen entry to the top and shows the grid.</summary>
    protected Task UpdateScrollPosition() => UpdateScrollPosition(scrollcontroller.GetScrollPosition(startLine));

    /// <inheritdoc cref="UpdateScrollPosition()"/>
    /// <param name="pos">From 1 at the top to 0 at the bottom.</param>
    protected async Task UpdateScrollPosition(float pos)
    {
        scrollcontroller.ScrollVerticalPositionUpdate(pos);
        await FixedSteps(3);
        _ = scrollcontroller.Node.Get<Group>()!.Fade(1, FadeTime);
    }

    internal void Select(int index)
    {
        var hasChanged = index != selectedindex.Value;
        var selectable = GetParam(index) is { selectable: true };
        if (hasChanged)
            SoundManager.PlaySE(selectable ? SE.Choose : SE.Denied);
        if (!selectable)
            return;
        buttonaccept.Interactable = true;
        selectedindex.Value = index;
    }
}
