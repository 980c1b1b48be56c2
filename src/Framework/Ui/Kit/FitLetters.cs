namespace Morvesk;

/// <summary>Makes the letters of a line smaller when it would be wider than its place, and narrower where they would become too small to read.</summary>
sealed class FitLetters : Component
{
    const float Smallest = 17;

    readonly Text text;
    readonly float largest;
    string fitted = "";

    public FitLetters(Text text, float width) : base(text.Node)
    {
        (this.text, largest) = (text, text.Size);
        Width = width;
    }

    public float Width
    {
        get;
        set
        {
            field = value;
            Fit();
        }
    }

    public void Fit()
    {
        fitted = text.Value;
        text.Size = largest;
        if (text.WantedWidth > Width)
            text.Size = Math.Max(Smallest, largest * Width / text.WantedWidth);
        text.Node.Scale = new(Math.Min(1, Width / Math.Max(1, text.WantedWidth)), 1, 1);
    }

    protected override void OnUpdate() => Follow();

    // Routines and lists may change the text later in the frame.
    protected override void OnLateUpdate() => Follow();

    void Follow()
    {
        if (fitted != text.Value)
            Fit();
    }
}
