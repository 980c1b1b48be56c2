namespace Morvesk;

/// <summary>The three banners of the home screen, which go round by themselves.</summary>
public sealed class ScrollSnapBanner : GameComponent
{
    static readonly string[] Pictures = ["banner_100000", "banner_100001", "banner_100002"];

    readonly PageSnap scrollsnap;
    readonly ViewPage viewpage;
    readonly Func<Node, (Banner Page, Image Picture)> bannertemplate;
    readonly Node postargetR;
    double lasttime;
    int lastpage;

    /// <param name="bannertemplate">Builds a page and the picture on it.</param>
    public ScrollSnapBanner(Node place, Func<Node, (Banner Page, Image Picture)> bannertemplate) : base(place)
    {
        this.bannertemplate = bannertemplate;
        var bar = place.Bottom(76, gap: 0);
        scrollsnap = new(place.Rest());
        viewpage = bar.PageBar(scrollsnap, turn: by => SetIndex(scrollsnap.Current + by));
        viewpage.isloop = true;
        postargetR = new("PosR", scrollsnap.Node) { Anchor = Anchor.At(1.5f, 0.5f) };
    }

    /// <summary>Seconds until the next banner comes; 0 for never.</summary>
    public float autoupdatetime { get; init; }

    public async Task Initialize()
    {
        viewpage.Initialize(Pictures.Length, 0);
        var loads = new List<Task<bool>>();
        for (var i = 0; i < Pictures.Length; i++)
        {
            var (page, picture) = bannertemplate(scrollsnap.Content);
            picture.Node.Name = $"Banner_{i}";
            page.SetCenterPosition(scrollsnap.Node, postargetR);
            scrollsnap.Add(page.Node);
            loads.Add(picture.Load("banner-home@v1", Pictures[i]));
        }
        await All(loads);
        scrollsnap.Begin();
        lastpage = scrollsnap.Current;
        ResetTimer();
    }

    public void NextPage() => SetIndex(scrollsnap.Current + 1);

    public void PrevPage() => SetIndex(scrollsnap.Current - 1);

    public void SetIndex(int index)
    {
        ResetTimer();
        scrollsnap.GoTo((index + Pictures.Length) % Pictures.Length);
    }

    public void ResetTimer() => lasttime = Stage.Clock.Now;

    /// <summary>Lays the pages over each other in their order.</summary>
    public void ResetBanner()
    {
        foreach (var page in scrollsnap.Pages)
            page.MoveToFront();
        ResetTimer();
    }

    protected override void OnUpdate()
    {
        if (autoupdatetime == 0)
            return;
        if (scrollsnap.Current != lastpage)
        {
            SoundManager.PlaySE(SE.Tap);
            lastpage = scrollsnap.Current;
        }
        if (scrollsnap.IsPointerDown || Stage.Window.IsMinimised)
            ResetTimer();
        else if (Stage.Clock.Now - lasttime > autoupdatetime)
            NextPage();
    }
}
