namespace Morvesk;

// Where a layout begins. What stands there comes in with the entry animation.
public abstract partial class SceneBase
{
    const float TitleBar = 80, MenuBar = 120, PageWidth = 600;

    /// <summary>The whole canvas.</summary>
    protected Node Layer(SceneTweenType entry = SceneTweenType.DEFAULT)
    {
        var layer = new Node("Layer", Node).Fill();
        _ = new Group(layer);
        tweentype = entry;
        tweentargets.Add(layer);
        return layer;
    }

    /// <summary>
    /// What a full screen has between the title bar and the menu, or down to the edge without a menu. It grows with high windows; in wide
    /// ones it stays together in the middle.
    /// </summary>
    protected Node Page(bool hasMenu = true)
    {
        var page = Layer().Inside(0, TitleBar + Kit.Gap, 0, (hasMenu ? MenuBar : 0) + Kit.Gap, "Page");
        page.Anchor = new(new(0.5f, 0), new(0.5f, 1));
        page.SizeDelta = page.SizeDelta with { X = PageWidth };
        return page;
    }

    /// <summary>A window over the other screens, which go dark. It has a way of its own to come in, and takes taps at once.</summary>
    protected Window Window(string title, float height = 700) => new(Layer(SceneTweenType.NONE), title, height);
}
