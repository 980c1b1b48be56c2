namespace Morvesk;

/// <summary>Lies over everything below its drawing order. While it is up, the pointer hits nothing else there.</summary>
class Cover : Component
{
    const float TimeIn = 0.34f, TimeOut = 0.17f;

    readonly Group look;
    Tween? fade;

    public Cover(Node parent, string name, int order) : base(new Node(name, parent).Fill())
    {
        _ = new Canvas(Node) { Order = order };
        _ = new Zone(Node);
        look = new(Node);
        Node.Hide();
    }

    /// <summary>Whether the cover is up. It stays up until it has faded out.</summary>
    public bool IsUp
    {
        get => Node.Active;
        set => Node.Active = value;
    }

    /// <summary>Shows the cover at once.</summary>
    public void Raise(float opacity)
    {
        fade?.Kill();
        look.Opacity = opacity;
        IsUp = true;
    }

    public void FadeIn()
    {
        fade?.Kill();
        if (!IsUp)
            look.Opacity = 0;
        IsUp = true;
        fade = look.Fade(1, TimeIn, Ease.OutQuad);
    }

    public virtual void FadeOut() => Run(async () =>
    {
        fade?.Kill();
        fade = look.Fade(0, TimeOut, Ease.InQuad);
        if (await fade)
            IsUp = false;
    });
}
