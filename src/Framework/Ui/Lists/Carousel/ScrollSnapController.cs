namespace Morvesk;

/// <summary>
/// A carousel: pages that snap into the middle, turned by hand, by buttons and by themselves.
/// <c>scrollsnap = new(page.Top(320), pages => pages.PicturePage(560, 260)) { AUTO_DURATION = 5 };</c>
/// </summary>
public sealed class ScrollSnapController : GameComponent
{
    /// <summary>Seconds without an update, as when the carousel was hidden, after which the wait for the next page starts anew.</summary>
    const double MaxPause = 1;

    readonly Func<Node, ScrollSnapItem> pageTemplate;
    readonly PageSnap scrollSnap;
    readonly Node side;
    readonly List<ScrollSnapItem> itemList = [];
    Action<int>? selected;
    string screenName = SceneName.SceneHome;
    bool isTurning;
    double? nextTime;
    double lastUpdateTime;
    int lastIndex;

    /// <param name="pagewidth">Distance from page to page; 0 for the width of the parent. If it is smaller, the neighbours peek in.</param>
    /// <param name="bar">Place for the arrows and dots. Without one they get a strip below the pages.</param>
    public ScrollSnapController(Node parent, Func<Node, ScrollSnapItem> pageTemplate, float pagewidth = 0, Node? bar = null) : base(parent)
    {
        this.pageTemplate = pageTemplate;
        bar ??= parent.Bottom(76, gap: 0);
        scrollSnap = new(parent.RemainingSpace()) { PageStep = pagewidth };
        scrollSnap.TurnStarted += () => isTurning = true;
        scrollSnap.TurnEnded += () => isTurning = false;
        viewpage = bar.PageBar(scrollSnap, turnBy: TurnPage);
        side = new("PosR", scrollSnap.Node) { Anchor = Anchor.At(pagewidth > 0 ? 0.5f : 1.5f, 0.5f), Position = new(pagewidth, 0) };
    }

    /// <summary>The arrows and dots. Also decides whether the first page follows the last one.</summary>
    public ViewPage viewpage { get; }

    /// <summary>Seconds until the next page comes by itself; 0 for never. Outside the home screen it needs <see cref="SetSceneName"/>.</summary>
    public float AUTO_DURATION { get; init; }

    int maxPageNumber => itemList.Count;

    /// <summary>The callback gets the number of each new page.</summary>
    public void SetListener(Action<int> callback) => selected = callback;

    /// <summary>Pages turn by themselves only while the screen on top has this in its id: <c>SetSceneName(SceneID)</c>.</summary>
    public void SetSceneName(string name) => screenName = name;

    /// <summary>Whether the pages are laid out again when the parent changes size.</summary>
    public void NeedUpdateEnabled(bool isEnabled) => scrollSnap.RepositionsOnResize = isEnabled;

    /// <summary>Builds the pages and waits for their pictures.</summary>
    public async Task ScrollSnapInitialize(IReadOnlyList<ScrollSnapItemParam> items, int startpageindex = 0)
    {
        while (scrollSnap.Pages.Count > 0)
            scrollSnap.RemoveAt(scrollSnap.Pages.Count - 1).Destroy();
        itemList.Clear();
        lastIndex = scrollSnap.Current;
        itemList.AddRange(items.Select(_ => pageTemplate(scrollSnap.Content)));
        foreach (var page in itemList)
            scrollSnap.Add(page.Node);
        await All(itemList.Zip(items, (page, param) => page.Initialize(param)));
        viewpage.Initialize(maxPageNumber, 0);
        scrollSnap.Begin(startpageindex);
        lastIndex = scrollSnap.Current;
    }

    public void NextPage() => TurnPage(1);

    public void PrevPage() => TurnPage(-1);

    public void SetPage(int index) => scrollSnap.GoTo(index);

    /// <summary>The picture on a page.</summary>
    public Sprite? GetSprite(int index) => itemList.ElementAtOrDefault(index)?.image.Sprite;

    /// <summary>Restarts the time until the next page.</summary>
    public void ResetTimer()
    {
        isTurning = false;
        if (nextTime is not null)
            nextTime = Stage.Clock.Now + AUTO_DURATION;
    }

    protected override void OnLateUpdate()
    {
        if (maxPageNumber == 0)
            return;
        var freeArea = FreeArea;
        foreach (var page in itemList)
            page.UpdateSnap(scrollSnap.Node, side, freeArea);
        if (scrollSnap.Current != lastIndex && scrollSnap.LastChangedFrame != Stage.Clock.Frame)
            NotifyPageChanged();
        if (AUTO_DURATION > 0)
            AutoAdvance();
    }

    /// <summary>The part of the view that no arrow covers.</summary>
    Rect FreeArea
    {
        get
        {
            var (view, prev, next) = (scrollSnap.Node.Bounds, viewpage.buttonprev?.Node.Bounds ?? default, viewpage.buttonnext?.Node.Bounds ?? default);
            var left = view.Intersect(prev).IsEmpty ? view.Left : prev.Right;
            var right = view.Intersect(next).IsEmpty ? view.Right : next.Left;
            return new(left, view.Bottom, right - left, view.Height);
        }
    }

    void NotifyPageChanged()
    {
        lastIndex = scrollSnap.Current;
        SoundManager.PlaySE(SE.TurnPage);
        selected?.Invoke(lastIndex);
    }

    void AutoAdvance()
    {
        var now = Stage.Clock.Now;
        var mustRestart = isTurning || nextTime is null || now > lastUpdateTime + MaxPause;
        lastUpdateTime = now;
        if (!mustRestart && now <= nextTime)
            return;
        nextTime = now + AUTO_DURATION;
        if (!mustRestart && IsOnTop && !Stage.Window.IsMinimised)
            NextPage();
    }

    bool IsOnTop =>
        SceneManager.GetCurrentScene() is { SceneID: { Length: > 0 } id } && id.Contains(screenName) && !SceneManager.isLock();

    void TurnPage(int step)
    {
        var page = scrollSnap.Current + step;
        SetPage(viewpage.CheckLoop() && maxPageNumber > 0 ? (page + maxPageNumber) % maxPageNumber : page);
    }
}
