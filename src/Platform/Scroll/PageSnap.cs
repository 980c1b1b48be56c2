namespace Morvesk.Platform;

/// <summary>
/// Pages side by side, of which one stands in the view. A swipe turns at most one page. Each page has a place by its number; the
/// caller may exchange what stands there. Switch it off while pages are rebuilt, and it leaves all positions alone.
/// </summary>
public sealed class PageSnap : Component
{
    /// <summary>How fast a page comes into its place, in steps of e a second.</summary>
    const float Speed = 12;

    /// <summary>Seconds between the pages that a turning wheel brings.</summary>
    const double WheelPace = 0.25;

    /// <summary>A swipe counts as if it went on for this many seconds.</summary>
    const float Foresight = 0.3f;

    readonly List<Node> pages = [];
    int current;
    float step;
    bool hasBegun;
    bool isTurning;
    bool wasDragged;
    double wheelTurned = double.NegativeInfinity;

    public PageSnap(Node node) : base(node)
    {
        Scroll = new(node, isHorizontal: true) { Pages = this, Enabled = false };
        Scroll.Content.Fill().Pivot = new(0.5f);
    }

    /// <summary>Takes the drags, also those that others hand on.</summary>
    public ScrollView Scroll { get; }

    /// <summary>Parent of the pages.</summary>
    public Node Content => Scroll.Content;

    public IReadOnlyList<Node> Pages => pages;

    /// <summary>The page in the view, or the one that is just coming. Setting it shows the page at once; there must be one.</summary>
    public int Current
    {
        get => current;
        set
        {
            if (!Has(value))
                return;
            Change(value);
            Settle();
        }
    }

    /// <summary>Number of the frame in which <see cref="Current"/> last changed.</summary>
    public long ChangedFrame { get; private set; }

    /// <summary>From page to page; as wide as the view when it is 0.</summary>
    public float PageWidth { get; set; }

    /// <summary>Whether the pages are laid out again when the view gets another size.</summary>
    public bool FollowsSize { get; set; } = true;

    public bool IsPointerDown => Stage.Pointer.Holds(Node);

    /// <summary>The player has begun to drag, or a page begins to glide in.</summary>
    public event Action? TurnStarted;

    /// <summary>A page has come to rest, be it another one or the same.</summary>
    public event Action? TurnEnded;

    internal (float Min, float Max) Range => (-Math.Max(0, pages.Count - 1) * step, 0);

    /// <summary>Before this call it does nothing.</summary>
    public void Begin(int startPage = 0)
    {
        hasBegun = Scroll.Enabled = true;
        LayOut();
        Current = startPage;
    }

    /// <summary>Puts a page behind the last one.</summary>
    public void Add(Node page)
    {
        if (page.Parent != Content)
            page.MoveTo(Content);
        page.Position = new(pages.Count * step, 0);
        page.Show();
        pages.Add(page);
    }

    /// <summary>Takes a page out and hides it. The caller may add it again.</summary>
    public Node RemoveAt(int index)
    {
        var page = pages[index];
        pages.RemoveAt(index);
        page.Hide();
        if (Current >= pages.Count)
            Change(Math.Max(0, pages.Count - 1));
        return page;
    }

    public void Next() => GoTo(Current + 1);

    public void Previous() => GoTo(Current - 1);

    /// <summary>Lets a page glide in. Nothing happens when there is none with this number.</summary>
    public void GoTo(int page)
    {
        if (!hasBegun || !Has(page) || page == Current)
            return;
        Change(page);
        StartTurn();
    }

    /// <summary>Ends a running glide: the current page stands in its place now.</summary>
    public void Settle()
    {
        Place(PlaceOf(Current));
        EndTurn();
    }

    /// <summary>Puts all pages side by side in their order, and the current one into the view.</summary>
    public void LayOut()
    {
        step = WantedStep;
        for (var i = 0; i < pages.Count; i++)
            pages[i].Position = pages[i].Position with { X = i * step };
        Settle();
    }

    internal void Step(float seconds)
    {
        if (!hasBegun)
            return;
        if (FollowsSize && WantedStep > 0 && step != WantedStep)
            FollowSize();
        if (Scroll.IsDragged)
        {
            wasDragged = true;
            StartTurn();
            return;
        }
        if (wasDragged)
            LetGo();
        Glide(seconds);
    }

    internal void Turn(float wheel)
    {
        // A wheel that goes on turning must not rush through all pages.
        if (Stage.Clock.Now - wheelTurned < WheelPace)
            return;
        wheelTurned = Stage.Clock.Now;
        GoTo(Current - Math.Sign(wheel));
    }

    float WantedStep => PageWidth > 0 ? PageWidth : Node.Size.X;

    bool Has(int page) => page >= 0 && page < pages.Count;

    float PlaceOf(int page) => -page * step;

    void Place(float x) => Content.Position = Content.Position with { X = x };

    void Change(int page)
    {
        if (current == page)
            return;
        current = page;
        ChangedFrame = Stage.Clock.Frame;
    }

    void LetGo()
    {
        wasDragged = false;
        if (pages.Count == 0)
            return;
        var ahead = Content.Position.X + Scroll.Velocity.X * Foresight;
        Scroll.Velocity = default;
        var nearest = (int)MathF.Round(-ahead / step);
        GoTo(Math.Clamp(nearest, Math.Max(0, Current - 1), Math.Min(pages.Count - 1, Current + 1)));
    }

    void Glide(float seconds)
    {
        var (x, goal) = (Content.Position.X, PlaceOf(Current));
        var next = goal + (x - goal) * MathF.Exp(-Speed * seconds);
        if (isTurning && Math.Abs(next - goal) > 0.5f)
            Place(next);
        else
            Settle();
    }

    /// <summary>Pages may have changed places, so each keeps the one it has.</summary>
    void FollowSize()
    {
        if (step == 0)
        {
            // It began before its layout had given it a size.
            LayOut();
            return;
        }
        foreach (var page in pages)
            page.Position = page.Position with { X = page.Position.X / step * WantedStep };
        step = WantedStep;
    }

    void StartTurn()
    {
        if (isTurning)
            return;
        isTurning = true;
        TurnStarted?.Invoke();
    }

    void EndTurn()
    {
        if (!isTurning)
            return;
        isTurning = false;
        TurnEnded?.Invoke();
    }
}
