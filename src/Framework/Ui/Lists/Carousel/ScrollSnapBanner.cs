namespace Morvesk;

/// <summary>Three fixed banners in an endless round, which can turn by itself. The home screen has others, which come from the data.</summary>
public sealed class ScrollSnapBanner : GameComponent
{
    static readonly string[] Pictures = ["banner_100000", "banner_100001", "banner_100002"];

    readonly PageSnap scrollSnap;
    readonly ViewPage viewPage;
    readonly Func<Node, (Banner Page, Image Picture)> bannerTemplate;
    readonly Node side;
    double lastTime;
    int lastPage;

    /// <param name="bannerTemplate">Builds a page and the picture on it.</param>
    public ScrollSnapBanner(Node parent, Func<Node, (Banner Page, Image Picture)> bannerTemplate) : base(parent)
    {
        this.bannerTemplate = bannerTemplate;
        var bar = parent.Bottom(76, gap: 0);
        scrollSnap = new(parent.RemainingSpace());
        viewPage = bar.PageBar(scrollSnap, turnBy: step => SetIndex(scrollSnap.Current + step));
        viewPage.isloop = true;
        side = new("PosR", scrollSnap.Node) { Anchor = Anchor.At(1.5f, 0.5f) };
    }

    /// <summary>Seconds until the next banner comes; 0 for never.</summary>
    public float autoupdatetime { get; init; }

    public async Task Initialize()
    {
        viewPage.Initialize(Pictures.Length, 0);
        var loads = new List<Task<bool>>();
        for (var i = 0; i < Pictures.Length; i++)
        {
            var (page, picture) = bannerTemplate(scrollSnap.Content);
            picture.Node.Name = $"Banner_{i}";
            page.SetCenterPosition(scrollSnap.Node, side);
            scrollSnap.Add(page.Node);
            loads.Add(picture.Load("banner-home@v1", Pictures[i]));
        }
        await All(loads);
        scrollSnap.Begin();
        lastPage = scrollSnap.Current;
        ResetTimer();
    }

    public void NextPage() => SetIndex(scrollSnap.Current + 1);

    public void PrevPage() => SetIndex(scrollSnap.Current - 1);

    public void SetIndex(int index)
    {
        ResetTimer();
        scrollSnap.GoTo((index + Pictures.Length) % Pictures.Length);
    }

    public void ResetTimer() => lastTime = Stage.Clock.Now;

    /// <summary>Lays the pages over each other in their order.</summary>
    public void ResetBanner()
    {
        foreach (var page in scrollSnap.Pages)
            page.MoveToFront();
        ResetTimer();
    }

    protected override void OnUpdate()
    {
        if (autoupdatetime == 0)
            return;
        if (scrollSnap.Current != lastPage)
        {
            SoundManager.PlaySE(SE.Tap);
            lastPage = scrollSnap.Current;
        }
        if (scrollSnap.IsPointerDown || Stage.Window.IsMinimised)
            ResetTimer();
        else if (Stage.Clock.Now - lastTime > autoupdatetime)
            NextPage();
    }
}
