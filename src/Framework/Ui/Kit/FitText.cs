namespace Morvesk;

/// <summary>Makes the letters of a line smaller when it would be wider than its place, and narrower where they would become too small to read.</summary>
sealed class FitText : Component
{
    const float MinSize = 17;

    readonly Text text;
    readonly float maxSize;
    string fittedText = "";

    public FitText(Text text, float width) : base(text.Node)
    {
        (this.text, maxSize) = (text, text.Size);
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
        fittedText = text.Value;
        text.Size = maxSize;
        if (text.PreferredWidth > Width)
            text.Size = Math.Max(MinSize, maxSize * Width / text.PreferredWidth);
        text.Node.Scale = new(Math.Min(1, Width / Math.Max(1, text.PreferredWidth)), 1, 1);
    }

    protected override void OnUpdate() => FitIfChanged();

    // Routines and lists may change the text later in the frame.
    protected override void OnLateUpdate() => FitIfChanged();

    void FitIfChanged()
    {
        if (fittedText != text.Value)
            Fit();
    }
}
