namespace Morvesk.Platform;

/// <summary>Draws the caret and the selection of a text field, and scrolls to the caret when the text is longer than the field.</summary>
sealed class Caret : Visual
{
    const float Width = 3;
    const float SelectionOpacity = 0.3f;

    readonly TextField field;

    public Caret(TextField field) : base(field.ValueText.Node)
    {
        this.field = field;
        TakesInput = false;
    }

    protected internal override void Draw(DrawList list)
    {
        if (!field.HasFocus)
            return;
        var colour = field.ValueText.Tint;
        var (start, end) = (GetRect(field.Selection.Start), GetRect(field.Selection.End));
        if (start != end)
            list.AddQuad(null, start with { Width = end.Left - start.Left }, default, colour with { A = colour.A * SelectionOpacity });
        if (Stage.Clock.RealNow % 1 < 0.6)
            list.AddQuad(null, GetRect(field.CaretIndex), default, colour);
    }

    protected override void OnLateUpdate()
    {
        var view = Node.Rect;
        var (first, last, caret) = (GetRect(0), GetRect(field.Value.Value.Length), GetRect(field.CaretIndex));
        var x = Math.Clamp(Node.Position.X, Math.Min(0, view.Right - last.Right), Math.Max(0, view.Left - first.Left));
        Node.Position = new(Math.Max(view.Left - caret.Left, Math.Min(x, view.Right - caret.Right)), 0);
    }

    Rect GetRect(int index) => field.ValueText.GetCharacterRect(index) with { Width = Width };
}
