namespace Morvesk;

partial class CardInformation
{
    /// <summary>The width of a painted card. Its numbers are placed in these units, from the middle.</summary>
    const float PaintedWidth = 300;

    /// <summary>The widest tile that shows the small picture, with large plates and no name.</summary>
    internal const float MaxSmallWidth = 170;

    readonly Node mainPanel;
    readonly Group fadeGroup;
    readonly Image placeholder;
    readonly Image cardImage;
    readonly Text costText;
    readonly Text attackText;
    readonly Text healthText;
    readonly Text levelText;
    readonly Node level;
    readonly Node bookmark;
    readonly Node newIcon;
    readonly Node num;
    readonly Text countText;
    readonly Node message;
    readonly Text messageText;
    readonly Node army;
    readonly Text armyText;
    readonly Visual[] maskedParts;
    readonly string picture;
    readonly float bookmarkOffsetFraction;

    /// <param name="width">The height is 4/3 of it. The number of copies hangs below the lower edge.</param>
    public CardInformation(Node parent, float width = 138) : base(parent.Box(width, width * 4 / 3, "Card"))
    {
        var height = width * 4 / 3;
        var isSmall = width <= MaxSmallWidth;
        picture = isSmall ? "_small" : width < PaintedWidth ? "" : "_large";
        mainPanel = new Node("Panel", Node).Fill();
        fadeGroup = new(mainPanel);
        _ = new HitArea(mainPanel);
        placeholder = mainPanel.Picture("card-slot", width, height);
        cardImage = mainPanel.Picture(width, height);

        var unit = width / PaintedWidth;
        var (side, fontSize) = isSmall ? (50, 62) : (43, 45);
        costText = AddNumber(-150 + side, isSmall ? 142 : 149);
        attackText = AddNumber(-150 + side, isSmall ? -154 : -161);
        healthText = AddNumber(150 - (isSmall ? 50 : 43), isSmall ? -154 : -161);

        // Large cards show their name at the bottom.
        var seal = (isSmall ? 104 : 78) * unit;
        var sealImage = mainPanel.Picture("round-red@78x78", seal, seal).At(isSmall ? Anchor.BottomRight : Anchor.TopRight, 0, (isSmall ? 2 : -8) * unit);
        level = sealImage.Node;
        levelText = level.Label("", seal * 0.54f).At(0, 4 * unit);
        (levelText.Tint, levelText.Outline) = (Colours.Bone, null);

        army = mainPanel.Box(width * 0.5f, width * 0.17f, "Army").At(Anchor.Top, 0, -width * 0.06f);
        armyText = army.Panel("panel-lacquer", Ground.Kind.Lacquer).Label("", width * 0.12f).FitWidth(width * 0.44f).At(0, 1);
        message = mainPanel.Box(width * 0.94f, width * 0.24f, "Message").At(Anchor.Middle, 0, -width * 0.08f);
        messageText = message.Panel("panel-lacquer", Ground.Kind.Lacquer).Label("", width * 0.145f).FitWidth(width * 0.86f).At(0, 2);
        // On large cards the soldier type or the level is in the corner.
        bookmarkOffsetFraction = isSmall ? 0.02f : 0.24f;
        bookmark = mainPanel.Icon("bound", MathF.Round(width * 0.27f)).At(Anchor.TopRight, -width * 0.01f, -width * bookmarkOffsetFraction).Node;
        newIcon = mainPanel.Picture("badge-new", width * 0.48f, width * 0.27f).At(Anchor.TopRight, width * 0.06f, width * (isSmall ? 0.03f : -0.26f)).Node;
        num = mainPanel.Box(width, width * 0.2f, "Count");
        (num.Anchor, num.Pivot) = (Anchor.Bottom, new(0.5f, 1));
        countText = num.Label("", Math.Max(18, width * 0.165f));
        maskedParts = [cardImage, costText, attackText, healthText, sealImage, levelText];
        foreach (var mark in (Node[])[army, message, bookmark, newIcon, num, level])
            mark.Hide();

        // Places a number on the picture, relative to its middle.
        Text AddNumber(float x, float y)
        {
            var number = mainPanel.Label("", fontSize * unit).At(x * unit, y * unit);
            (number.Tint, number.Outline) = (Color.White, new(Colours.Ink, fontSize * unit * 0.11f));
            return number;
        }
    }
}
