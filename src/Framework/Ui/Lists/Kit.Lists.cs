namespace Morvesk;

// Pages of carousels, and rows of lists.
public static partial class Kit
{
    /// <summary>The usual page of a carousel: a framed picture that can be tapped, with a name if there is one.</summary>
    /// <param name="onTap">Receives the number of the tapped page. Without an action, a tap brings the page into the middle.</param>
    public static ScrollSnapItem PicturePage(this Node pages, float width, float height, Func<int, Task>? onTap = null)
    {
        var page = pages.Box(width, height, "Page");
        var button = page.Box(width, height, "Button");
        var image = new Image(button) { Tint = Color.White };
        button.Picture($"frame-picture@{width:0}x{height:0}", width, height);
        _ = new Ground(button, Ground.Kind.Picture);
        var item = new ScrollSnapItem(page)
        {
            currentrecttransform = button,
            button = button,
            image = image,
            text = button.Label("", 28).FitWidth(width - 44).At(Anchor.BottomRight, -22, 18),
            newicon = button.Picture("badge-new", 70, 40).At(Anchor.TopRight, 4, 4).Node,
            compicon = button.Picture("seal-done", 80, 88).At(Anchor.TopLeft, 12, -12).Node,
        };
        button.OnTap(() => onTap is null ? item.StartMovingToMiddle() : onTap(item.itemparam.index));
        return item;
    }

    /// <summary>Arrows at the ends of a strip, and between them dots or the number of the page.</summary>
    /// <param name="turnBy">What the arrows do, if more than turning the page: it gets 1 for the next one and -1 for the one before.</param>
    public static ViewPage PageBar(this Node strip, PageSnap pages, bool hasNumber = false, Action<int>? turnBy = null)
    {
        turnBy ??= step => pages.GoTo(pages.Current + step);
        return new(strip, pages)
        {
            buttonprev = strip.RoundButton("Button_Prev", "back", () => turnBy(-1), size: 72).At(Anchor.Left),
            buttonnext = strip.RoundButton("Button_Next", "next", () => turnBy(1), size: 72).At(Anchor.Right),
            dotparent = hasNumber ? null : strip.Row(6),
            textpage = hasNumber ? strip.Label() : null,
        };
    }

    public static Toggle PageDot(this Node row)
    {
        var dot = row.Picture("page-dot", 22, 22).Node;
        return new(dot) { TogglesOnClick = false, Mark = dot.Picture("page-dot-current", 22, 22).Node };
    }

    /// <summary>Places a row this far below the beginning of its list. Its width and horizontal place stay as they are.</summary>
    internal static void SetTopOffset(this Node row, float distance)
    {
        (row.Anchor, row.Pivot) = (new(row.Anchor.Min with { Y = 1 }, row.Anchor.Max with { Y = 1 }), row.Pivot with { Y = 1 });
        row.Position = row.Position with { Y = -distance };
    }
}
