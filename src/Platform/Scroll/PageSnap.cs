namespace Morvesk.Platform;

/// <summary>
/// Pages side by side, one of them in view. A swipe turns at most one page. The number of a page decides its place; the caller may
/// swap the pages. Switch this off while pages are rebuilt, and it leaves all positions alone.
/// </summary>
public sealed class PageSnap : Component
{
    /// <summary>How quickly a page glides into place, as an exponential rate per second.</summary>
    const float Speed = 12;

    /// <summary>Minimum time in seconds between two pages turned by the wheel.</summary>
    const double MinWheelInterval = 0.25;

    /// <summary>A swipe counts as if it had gone on for this many more seconds.</summary>
    const float Lookahead = 0.3f;

    readonly List<Node> pages = [];
    int current;
    float step;
    bool hasBegun;
    bool isTurning;
    bool wasDragged;
    double lastWheelTurn = double.NegativeInfinity;

    public PageSnap(Node node) : base(node)
    {
        Scroll = new(node, isHorizontal: true) { PageSnap = this, Enabled = false };
        Scroll.Content.Fill().Pivot = new(0.5f);
    }

    /// <summary>Handles the drags, including those passed on by other elements.</summary>
    public ScrollView Scroll { get; }

    /// <summary>Parent of the pages.</summary>
    public Node Content => Scroll.Content;

    public IReadOnlyList<Node> Pages => pages;

    /// <summary>The page in view, or the one gliding in. Setting it shows the page at once; the page must exist.</summary>
    public int Current
    {
        get => current;
        set
        {
            if (!Has(value))
                return;
            SetCurrent(value);
            JumpToCurrent();
        }
    }

    /// <summary>Number of the frame in which <see cref="Current"/> last changed.</summary>
    public long LastChangedFrame { get; private set; }

    /// <summary>Distance between pages; 0 means the width of the view.</summary>
    public float PageStep { get; set; }

    /// <summary>Whether the pages are laid out again when the size of the view changes.</summary>
    public bool RepositionsOnResize { get; set; } = true;

    public bool IsPointerDown => Stage.Pointer.Holds(Node);

    /// <summary>The player has begun to drag, or a page begins to glide in.</summary>
    public event Action? TurnStarted;

    /// <summary>A page has come to rest, whether a new one or the same.</summary>
    public event Action? TurnEnded;

    internal (float Min, float Max) Range => (-Math.Max(0, pages.Count - 1) * step, 0);

    /// <summary>Nothing works until this has been called.</summary>
    public void Begin(int startPage = 0)
    {
        hasBegun = Scroll.Enabled = true;
        LayOut();
        Current = startPage;
    }

    /// <summary>Adds a page after the last one.</summary>
    public void Add(Node page)
    {
        if (page.Parent != Content)
            page.SetParent(Content);
        page.Position = new(pages.Count * step, 0);
        page.Show();
        pages.Add(page);
    }

    /// <summary>Removes a page and hides it; the caller may add it again. The others stay where they are until <see cref="LayOut"/> is called.</summary>
    public Node RemoveAt(int index)
    {
        var page = pages[index];
        pages.RemoveAt(index);
        page.Hide();
        if (Current >= pages.Count)
            SetCurrent(Math.Max(0, pages.Count - 1));
        return page;
    }

    public void Next() => GoTo(Current + 1);

    public void Previous() => GoTo(Current - 1);

    /// <summary>Glides to a page. Does nothing if there is no page with this number.</summary>
    public void GoTo(int page)
    {
        if (!hasBegun || !Has(page) || page == Current)
            return;
        SetCurrent(page);
        StartTurn();
    }

    /// <summary>Finishes a running glide at once, with the current page in its place.</summary>
    public void JumpToCurrent()
    {
        SetOffset(GetOffset(Current));
        EndTurn();
    }

    /// <summary>Puts all pages side by side in their order, and the current one into the view.</summary>
    public void LayOut()
    {
        step = TargetStep;
        for (var i = 0; i < pages.Count; i++)
            pages[i].Position = pages[i].Position with { X = i * step };
        JumpToCurrent();
    }

    internal void Step(float seconds)
    {
        if (!hasBegun)
            return;
        if (RepositionsOnResize && TargetStep > 0 && step != TargetStep)
            UpdateSize();
        if (Scroll.IsDragged)
        {
            wasDragged = true;
            StartTurn();
            return;
        }
        if (wasDragged)
            SnapToNearest();
        Glide(seconds);
    }

    /// <param name="wheel">Positive goes back a page.</param>
    internal void TurnByWheel(float wheel)
    {
        // A wheel that keeps turning must not rush through all pages.
        if (Stage.Clock.Now - lastWheelTurn < MinWheelInterval)
            return;
        lastWheelTurn = Stage.Clock.Now;
        GoTo(Current - Math.Sign(wheel));
    }

    float TargetStep => PageStep > 0 ? PageStep : Node.Size.X;

    bool Has(int page) => page >= 0 && page < pages.Count;

    float GetOffset(int page) => -page * step;

    void SetOffset(float x) => Content.Position = Content.Position with { X = x };

    void SetCurrent(int page)
    {
        if (current == page)
            return;
        current = page;
        LastChangedFrame = Stage.Clock.Frame;
    }

    void SnapToNearest()
    {
        wasDragged = false;
        if (pages.Count == 0)
            return;
        var ahead = Content.Position.X + Scroll.Velocity.X * Lookahead;
        Scroll.Velocity = default;
        var nearest = (int)MathF.Round(-ahead / step);
        GoTo(Math.Clamp(nearest, Math.Max(0, Current - 1), Math.Min(pages.Count - 1, Current + 1)));
    }

    void Glide(float seconds)
    {
        var (x, goal) = (Content.Position.X, GetOffset(Current));
        var next = goal + (x - goal) * MathF.Exp(-Speed * seconds);
        if (isTurning && Math.Abs(next - goal) > 0.5f)
            SetOffset(next);
        else
            JumpToCurrent();
    }

    /// <summary>Pages may have been swapped, so each keeps its current place.</summary>
    void UpdateSize()
    {
        if (step == 0)
        {
            // Begin was called before the layout had set a size.
            LayOut();
            return;
        }
        foreach (var page in pages)
            page.Position = page.Position with { X = page.Position.X / step * TargetStep };
        step = TargetStep;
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
