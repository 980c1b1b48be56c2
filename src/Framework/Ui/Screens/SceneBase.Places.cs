namespace Morvesk;

// The places where layouts begin. Everything on them takes part in the entry animation.
public abstract partial class SceneBase
{
    const float TitleBarHeight = 80, MenuBarHeight = 120, PageWidth = 600;

    /// <summary>A place that fills the whole canvas.</summary>
    protected Node Layer(SceneTweenType entry = SceneTweenType.DEFAULT)
    {
        var layer = new Node("Layer", Node).Fill();
        _ = new Group(layer);
        tweentype = entry;
        tweentargets.Add(layer);
        return layer;
    }

    /// <summary>
    /// The space between the title bar and the menu, or down to the edge without a menu. It grows with tall windows; in wide
    /// ones it stays together in the middle.
    /// </summary>
    protected Node Page(bool hasMenu = true)
    {
        var page = Layer().Inset(0, TitleBarHeight + Kit.Gap, 0, (hasMenu ? MenuBarHeight : 0) + Kit.Gap, "Page");
        page.Anchor = new(new(0.5f, 0), new(0.5f, 1));
        page.SizeDelta = page.SizeDelta with { X = PageWidth };
        return page;
    }

    /// <summary>A window over the other screens, which go dark. It has an entry of its own, and takes taps at once.</summary>
    protected Window Window(string title, float height = 700) => new(Layer(SceneTweenType.NONE), title, height);
}
