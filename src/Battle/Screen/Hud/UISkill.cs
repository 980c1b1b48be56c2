namespace Morvesk;

/// <summary>A skill or formation in the panel of a unit: its name, description and icon.</summary>
sealed class UISkill : Component
{
    const float Width = 262, IconSize = 30;

    readonly Text nameText, messageText;
    readonly Image formationImage;

    public UISkill(Node parent) : base(new("UnitParam", parent))
    {
        _ = new Column(Node) { Align = new(0, 1) };
        _ = new FitContent(Node);
        var line = Node.Row(6);
        formationImage = line.Picture(IconSize, IconSize);
        nameText = line.Label("", 20).FitWidth(Width);
        nameText.Node.Pivot = new(0, 0.5f);
        messageText = Node.Paragraph("", Width, 18).Aligned(TextAlign.Left);
        messageText.LineHeight = 1.25f;
    }

    /// <param name="text">Empty if there is only room for the name.</param>
    /// <param name="picture">The icon's bundle and name; none without an icon.</param>
    /// <param name="isInactive">Whether it has no effect now.</param>
    public void SetText(string name, string text, (string Bundle, string Name)? picture, bool isInactive)
    {
        (nameText.Value, messageText.Value) = (name, text);
        nameText.SetAlpha(isInactive ? 0.5f : 1);
        messageText.SetAlpha(isInactive ? 0.5f : 1);
        messageText.Node.Active = text.Length > 0;
        formationImage.Node.Active = picture is not null;
        nameText.Node.Get<FitText>()!.Width = picture is null ? Width : Width - IconSize - 6;
        if (picture is var (bundle, asset))
            formationImage.Show(bundle, asset);
        Node.Active = true;
    }
}
