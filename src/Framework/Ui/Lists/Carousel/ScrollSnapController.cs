namespace Morvesk;

/// <summary>
/// A carousel: pages that snap into the middle, turned by hand, by buttons and by themselves.
/// <c>scrollsnap = new(page.Top(320), pages => pages.PicturePage(560, 260)) { AUTO_DURATION = 5 };</c>
/// </summary>
public sealed class ScrollSnapController : GameComponent
{
    /// <summary>After a longer pause, as when the carousel was hidden, it waits anew before it turns.</summary>
    const double LongestPause = 1;

    readonly Func<Node, ScrollSnapItem> pagetemplate;
    readonly PageSnap scrollsnap;
    readonly Node side;
    readonly List<ScrollSnapItem> itemlist = [];
    Action<int>? selected;
    string checkscenename = SceneName.SceneHome;
    bool dragstart;
    double? nexttime;
    double currenttime;
    int lastindex;

    /// <param name="pagewidth">From page to page; as wide as the place when it is 0. Less lets the neighbours look in.</param>
    /// <param name="bar">For the arrows and dots. Without one they get a strip below the pages.</param>
    public ScrollSnapController(Node place, Func<Node, ScrollSnapItem> pagetemplate, float pagewidth = 0, Node? bar = null) : base(place)
    {
        this.pagetemplate = pagetemplate;
        bar ??= place.Bottom(76, gap: 0);
        scrollsnap = new(place.Rest()) { PageWidth = pagewidth };
        scrollsnap.TurnStarted += () => dragstart = true;
        scrollsnap.TurnEnded += () => dragstart = false;
        viewpage = bar.PageBar(scrollsnap, turn: Turn);
        side = new("PosR", scrollsnap.Node) { Anchor = Anchor.At(pagewidth > 0 ? 0.5f : 1.5f, 0.5f), Position = new(pagewidth, 0) };
    }

    /// <summary>Arrows and dots. It also says whether the pages go round.</summary>
    public ViewPage viewpage { get; }

    /// <summary>Seconds until the next page comes by itself; 0 for never. Outside the home screen it needs <see cref="SetSceneName"/>.</summary>
    public float AUTO_DURATION { get; init; }

    int maxpagenum => itemlist.Count;

    /// <summary>Who hears of every other page that is shown.</summary>
    public void SetListener(Action<int> callback) => selected = callback;

    /// <summary>Pages turn by themselves only while the screen on top has this in its id: <c>SetSceneName(SceneID)</c>.</summary>
    public void SetSceneName(string name) => checkscenename = name;

    /// <summary>Whether the pages are laid out again when the place gets another size.</summary>
    public void NeedUpdateEnabled(bool isEnabled) => scrollsnap.FollowsSize = isEnabled;

    /// <summary>Builds the pages and waits for their pictures.</summary>
    public async Task ScrollSnapInitialize(IReadOnlyList<ScrollSnapItemParam> items, int startpageindex = 0)
    {
        while (scrollsnap.Pages.Count > 0)
            scrollsnap.RemoveAt(scrollsnap.Pages.Count - 1).Destroy();
        itemlist.Clear();
        lastindex = scrollsnap.Current;
        itemlist.AddRange(items.Select(_ => pagetemplate(scrollsnap.Content)));
        foreach (var page in itemlist)
            scrollsnap.Add(page.Node);
        await All(itemlist.Zip(items, (page, param) => page.Initialize(param)));
        viewpage.Initialize(maxpagenum, 0);
        scrollsnap.Begin(startpageindex);
        lastindex = scrollsnap.Current;
    }

    public void NextPage() => Turn(1);

    public void PrevPage() => Turn(-1);

    public void SetPage(int index) => scrollsnap.GoTo(index);

    /// <summary>The picture on a page.</summary>
    public Sprite? GetSprite(int index) => itemlist.ElementAtOrDefault(index)?.image.Sprite;

    /// <summary>The present page stays for its full time from now on.</summary>
    public void ResetTimer()
    {
        dragstart = false;
        if (nexttime is not null)
            nexttime = Stage.Clock.Now + AUTO_DURATION;
    }

    protected override void OnLateUpdate()
    {
        if (maxpagenum == 0)
            return;
        var free = Free;
        foreach (var page in itemlist)
            page.UpdateSnap(scrollsnap.Node, side, free);
        if (scrollsnap.Current != lastindex && scrollsnap.ChangedFrame != Stage.Clock.Frame)
            TellPage();
        if (AUTO_DURATION > 0)
            AdvanceByItself();
    }

    /// <summary>The view, or what arrows beside the pages leave of it.</summary>
    Rect Free
    {
        get
        {
            var (view, prev, next) = (scrollsnap.Node.Bounds, viewpage.buttonprev?.Node.Bounds ?? default, viewpage.buttonnext?.Node.Bounds ?? default);
            var left = view.And(prev).IsEmpty ? view.Left : prev.Right;
            var right = view.And(next).IsEmpty ? view.Right : next.Left;
            return new(left, view.Bottom, right - left, view.Height);
        }
    }

    void TellPage()
    {
        lastindex = scrollsnap.Current;
        SoundManager.PlaySE(SE.TurnPage);
        selected?.Invoke(lastindex);
    }

    void AdvanceByItself()
    {
        var now = Stage.Clock.Now;
        var waits = dragstart || nexttime is null || now > currenttime + LongestPause;
        currenttime = now;
        if (!waits && now <= nexttime)
            return;
        nexttime = now + AUTO_DURATION;
        if (!waits && IsOnTop && !Stage.Window.IsMinimised)
            NextPage();
    }

    bool IsOnTop =>
        SceneManager.GetCurrentScene() is { SceneID: { Length: > 0 } id } && id.Contains(checkscenename) && !SceneManager.isLock();

    void Turn(int by)
    {
        var page = scrollsnap.Current + by;
        SetPage(viewpage.CheckLoop() && maxpagenum > 0 ? (page + maxpagenum) % maxpagenum : page);
    }
}
