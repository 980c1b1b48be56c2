namespace Morvesk;

/// <summary>Lies over everything below its drawing order. While it is up, the pointer hits nothing else there.</summary>
class Cover : Component
{
    const float FadeInTime = 0.34f, FadeOutTime = 0.17f;

    readonly Group group;
    Tween? fade;

    public Cover(Node parent, string name, int order) : base(new Node(name, parent).Fill())
    {
        _ = new Canvas(Node) { Order = order };
        _ = new HitArea(Node);
        group = new(Node);
        Node.Hide();
    }

    /// <summary>Whether the cover is up. It stays up until it has faded out.</summary>
    public bool IsBlocking
    {
        get => Node.Active;
        set => Node.Active = value;
    }

    /// <summary>Shows the cover at once.</summary>
    public void Show(float opacity)
    {
        fade?.Kill();
        group.Opacity = opacity;
        IsBlocking = true;
    }

    public void FadeIn()
    {
        fade?.Kill();
        if (!IsBlocking)
            group.Opacity = 0;
        IsBlocking = true;
        fade = group.Fade(1, FadeInTime, Ease.OutQuad);
    }

    public virtual void FadeOut() => Run(async () =>
    {
        fade?.Kill();
        fade = group.Fade(0, FadeOutTime, Ease.InQuad);
        if (await fade)
            IsBlocking = false;
    });
}
