using System.Globalization;

namespace Morvesk;

/// <summary>Shows which of several pages is open: arrows, a number such as 2/5, or dots if there are several. A screen can leave out any of these.</summary>
public sealed class ViewPage(Node node, PageSnap scrollsnap) : Component(node)
{
    readonly List<Toggle> dots = [];
    (int Page, int Count)? shown;

    /// <summary>{0} is the page, counted from 1, and {1} the number of pages.</summary>
    public string PAGE_FORMAT { get; init; } = "<size=30>{0}</size><size=26>/{1}</size>";

    /// <summary>Whether the first page follows the last one.</summary>
    public bool isloop { get; set; }

    public PushButton? buttonnext { get; init; }
    public PushButton? buttonprev { get; init; }
    public Text? textpage { get; init; }
    public Node? dotparent { get; init; }

    /// <summary>Builds a dot.</summary>
    public Func<Node, Toggle> dottemplate { get; init; } = Kit.PageDot;

    public bool CheckLoop() => isloop;

    public void Initialize(int maxpage, int initpage)
    {
        if (dotparent is not null)
        {
            dots.ForEach(dot => dot.Node.Destroy());
            dots.Clear();
            var group = new ToggleGroup();
            // Whether the row itself is visible is up to the screen.
            for (var i = 0; maxpage > 1 && i < maxpage; i++)
                dots.Add(dottemplate(dotparent));
            dots.ForEach(dot => dot.Group = group);
            SelectDot(0);
        }
        UpdateArrow(initpage, maxpage);
    }

    /// <summary>Switches off the arrows that lead nowhere.</summary>
    public void UpdateArrow(int currentpage, int maxpage)
    {
        var canTurn = maxpage > 1;
        if (buttonprev is not null)
            buttonprev.Interactable = canTurn && (isloop || currentpage > 0);
        if (buttonnext is not null)
            buttonnext.Interactable = canTurn && (isloop || currentpage + 1 < maxpage);
    }

    protected override void OnLateUpdate()
    {
        var (page, count) = (scrollsnap.Current, scrollsnap.Pages.Count);
        if (count == 0)
            return;
        UpdateArrow(page, count);
        SelectDot(page);
        if (textpage is null || shown == (page, count))
            return;
        shown = (page, count);
        textpage.Value = string.Format(CultureInfo.InvariantCulture, PAGE_FORMAT, page + 1, count);
    }

    void SelectDot(int page)
    {
        if (page < dots.Count)
            dots[page].IsOn.Value = true;
    }
}
