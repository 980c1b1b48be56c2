using staticdata;

namespace Morvesk;

/// <summary>A row in a list of explanations: an icon, a name and a description. A card also shows its numbers.</summary>
sealed class UIDetail : Component
{
    const float IconSize = 64, Gap = 14;

    readonly Image stateIcon;
    readonly Text nameText, effectText;
    readonly Node numbers;
    readonly StatPlate cost, atk, hp;

    public UIDetail(Node parent, float width = 500) : base(new("Detail", parent))
    {
        _ = new Row(Node) { Spacing = Gap, Align = new(0, 1) };
        _ = new FitContent(Node);
        stateIcon = Node.Picture(IconSize, IconSize);
        var lines = Node.Column(gap: 4);
        lines.Get<Column>()!.Align = new(0, 1);
        nameText = lines.Label("", 25);
        numbers = lines.Box(126, 40);
        (cost, atk, hp) = (CreatePlate("stat-cost", -42), CreatePlate("stat-attack", 0), CreatePlate("stat-health", 42));
        effectText = lines.Paragraph("", width - IconSize - Gap, 22).Aligned(TextAlign.Left);

        StatPlate CreatePlate(string picture, float x) => new(numbers, picture) { Position = new(x, 0), Node = { Scale = new(1.2f) } };
    }

    /// <param name="icon">The icon's bundle and name.</param>
    public void SetData(string name, string effect, (string Bundle, string Name)? icon)
    {
        (nameText.Value, effectText.Value) = (name, effect);
        numbers.Active = false;
        stateIcon.Node.Active = icon is not null;
        if (icon is var (bundle, asset))
            stateIcon.Show(bundle, asset);
    }

    /// <summary>A card that a skill or formation brings into play.</summary>
    public void SetData(Card card, string effect)
    {
        SetData(card.name, effect, ("", $"icon-{card.GetSoldierTypeIconName()}-dark@{IconSize:0}"));
        numbers.Active = true;
        cost.Show(card.cost, card.cost);
        atk.Show(card.atk, card.atk);
        hp.Show(card.hp, card.hp);
    }
}
