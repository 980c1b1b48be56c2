namespace Morvesk;

/// <summary>A skill or formation in the panel of a unit: its name, description and icon.</summary>
sealed class UISkill : Component
{
    const float Width = 262, Sign = 30;

    readonly Text nameText, messageText;
    readonly Image formationImage;

    public UISkill(Node parent) : base(new("UnitParam", parent))
    {
        _ = new Column(Node) { Align = new(0, 1) };
        _ = new FitContent(Node);
        var line = Node.Row(6);
        formationImage = line.Picture(Sign, Sign);
        nameText = line.Label("", 20).Within(Width);
        nameText.Node.Pivot = new(0, 0.5f);
        messageText = Node.Sentence("", Width, 18).Aligned(TextAlign.Left);
        messageText.LineSpacing = 1.25f;
    }

    /// <param name="text">Empty if there is only room for the name.</param>
    /// <param name="picture">The icon's bundle and name; none without an icon.</param>
    /// <param name="isFaint">Whether it has no effect now.</param>
    public void SetText(string name, string text, (string Bundle, string Name)? picture, bool isFaint)
    {
        (nameText.Value, messageText.Value) = (name, text);
        nameText.SetAlpha(isFaint ? 0.5f : 1);
        messageText.SetAlpha(isFaint ? 0.5f : 1);
        messageText.Node.Active = text.Length > 0;
        formationImage.Node.Active = picture is not null;
        nameText.Node.Get<FitLetters>()!.Width = picture is null ? Width : Width - Sign - 6;
        if (picture is var (bundle, asset))
            formationImage.Show(bundle, asset);
        Node.Active = true;
    }
}
