namespace Morvesk;

/// <summary>A treasure after a mix: its card, and below it the description of its effect or the cells around the unit that it affects.</summary>
public sealed class PartsMixCard : GameComponent
{
    const float Width = MixingShow.CardWidth, PaintedWidth = 300, Unit = Width / PaintedWidth;

    readonly Image cardImage;
    readonly Text costText;
    readonly Text levelText;
    readonly Node newPanel;
    readonly Node panel;
    readonly Node textPanel;
    readonly Node iconPanel;
    readonly Text text;
    readonly CardMovePosition reach;
    readonly Node changeButton;
    bool showsText = true;

    /// <param name="descriptionParent">Where the effect is described.</param>
    public PartsMixCard(Node parent, Node descriptionParent) : base(parent.Box(Width, Width * 4 / 3, "MixCard"))
    {
        Group = new(Node) { Opacity = 0, CatchesPointer = false };
        cardImage = Node.Picture(Width, Width * 4 / 3);
        costText = Node.Label("", 45 * Unit).At(-107 * Unit, 149 * Unit);
        (costText.Tint, costText.Outline) = (Color.White, new(Colours.Ink, 5 * Unit));
        Seal = Node.Picture("round-red@110x110", 110 * Unit, 110 * Unit).At(128 * Unit, 176 * Unit).Node;
        levelText = Seal.Label("", 60 * Unit).At(0, 4 * Unit);
        (levelText.Tint, levelText.Outline) = (Colours.Bone, null);
        newPanel = Node.Picture("badge-new", 100 * Unit, 56 * Unit).At(Anchor.TopRight, 34 * Unit, -92 * Unit).Node;

        panel = descriptionParent.Panel("panel-parchment", Ground.Kind.Parchment);
        textPanel = panel.Inset(36, 20, 36, 30);
        text = textPanel.Paragraph("", 470, 23).Aligned(TextAlign.Center);
        iconPanel = panel.Inset(36, 10, 36, 20);
        reach = new(iconPanel) { iconW = 20, iconH = 20 };
        changeButton = panel.RoundButton("Button_Change", "retry", Change, size: 60).At(Anchor.TopRight, -6, 10).Node;
        iconPanel.Hide();
        panel.Hide();
    }

    /// <summary>Invisible until the caller fades it in.</summary>
    public Group Group { get; }

    /// <summary>The seal with the level.</summary>
    public Node Seal { get; }

    /// <param name="sprite">The large picture of the card.</param>
    public void SetCard(int cardid, Sprite? sprite)
    {
        cardImage.Sprite = sprite;
        if (RPCCard.GetCardParam(cardid) is not { carddata: { } card } entry)
            return;
        costText.Value = $"{card.cost}";
        HoumotsuLevelViewer.SetLevelText(levelText, card.houmotsu_lv);
        newPanel.Active = LocalStore.isNew(NEWID.CARD, cardid) && entry.number.Value == 1;

        var ability = Data.Ability.GetAbility(card.ability.FirstOrDefault());
        var target = Array.Find(SD.sd_AbilityTarget, row => row.ID == ability?.target_id);
        text.Value = ability?.text ?? "";
        changeButton.Active = target is { target: 99 or 101 or 103 };
        if (changeButton.Active)
            reach.SetSkillReach(Array.Find(SD.sd_AbilityPos, row => row.ID == target!.posID)?.pos ?? []);
        panel.Show();
    }

    /// <summary>Switches between text and cells.</summary>
    public void Change()
    {
        if (!changeButton.Active)
            return;
        showsText = !showsText;
        (textPanel.Active, iconPanel.Active) = (showsText, !showsText);
    }
}
