using staticdata;

namespace Morvesk;

/// <summary>Tips to read during a download, in an endless round that can turn by itself.</summary>
public sealed class PageScroller : GameComponent
{
    const float Distance = 640;

    ScrollSnapPartsTips front;
    ScrollSnapPartsTips back;
    List<Tips> tipsList = [];
    int currentIndex;
    bool isLocked;
    double lastTime;
    Sequence? tweenSequence;

    public PageScroller(Node node) : base(node) => (front, back) = (new(node), new(node));

    /// <summary>Seconds until the next tip comes; 0 for never.</summary>
    public float autoupdatetime { get; init; }

    /// <summary>Seconds for turning a page.</summary>
    public float scrollspeed { get; init; } = 0.27f;

    /// <summary>Shows the first tip. Without any, the page stays empty.</summary>
    public async Task Initialize()
    {
        var tips = Data.Tips.GetDownloadTips();
        if (tips.Count == 0)
            return;
        await front.UpdateTips(tips[0]);
        front.canvasgroup.Opacity = 1;
        (tipsList, currentIndex, lastTime) = (tips, 0, Stage.Clock.Now);
    }

    /// <summary>Does nothing while a page is turning.</summary>
    public Routine NextPage() => Run(() => TurnPage(1));

    /// <inheritdoc cref="NextPage"/>
    public Routine PrevPage() => Run(() => TurnPage(-1));

    /// <summary>Stops everything, for a screen that closes.</summary>
    public void Release()
    {
        isLocked = true;
        tweenSequence?.Kill();
    }

    protected override void OnUpdate()
    {
        if (autoupdatetime == 0 || Stage.Clock.Now - lastTime <= autoupdatetime)
            return;
        lastTime = Stage.Clock.Now;
        NextPage();
    }

    async Task TurnPage(int step)
    {
        if (isLocked || tipsList.Count == 0)
            return;
        isLocked = true;
        currentIndex = (currentIndex + step + tipsList.Count) % tipsList.Count;
        back.SetPosition(step * Distance);
        await back.UpdateTips(tipsList[currentIndex]);

        tweenSequence = this.Sequence()
            .With(back.Node.MoveX(0, scrollspeed, Ease.InQuad))
            .With(front.Node.MoveX(-step * Distance, scrollspeed, Ease.InQuad))
            .With(back.canvasgroup.Fade(1, scrollspeed, Ease.InQuad))
            .With(front.canvasgroup.Fade(0, scrollspeed, Ease.InQuad));
        if (!await tweenSequence)
            return;
        (front, back) = (back, front);
        (isLocked, lastTime) = (false, Stage.Clock.Now);
    }
}
