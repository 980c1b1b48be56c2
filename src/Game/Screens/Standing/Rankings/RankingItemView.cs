namespace Morvesk;

/// <summary>The look of a row in a ranking. The first three places are gold, silver and bronze; the player's own row glows.</summary>
sealed class RankingItemView : GameComponent
{
    public const float Width = 608, Height = 98;

    static readonly string[] TopThreeFrames = ["row-gold", "row-silver", "row-bronze"];

    readonly Image frame;
    readonly Node ownRowGlow;
    readonly Text placeText;
    readonly Text nameText;
    readonly Text pointText;
    readonly Node player;
    readonly Image emblemImage;
    readonly Image rankImage;
    readonly Image titleImage;
    readonly CardInformation card;

    public RankingItemView(Node parent) : base(parent)
    {
        ownRowGlow = parent.Picture($"glow-frame@{Width + 20}x{Height + 20}", Width + 20, Height + 20).Node;
        _ = new DoScale(ownRowGlow) { sizeS = 1, sizeT = 1, canvasgroup = new(ownRowGlow), alphaS = 1, alphaT = 0.5f, looptime = 1, pingpong = true };
        frame = parent.Picture(Width, Height);
        // The text colour depends on the frame, which changes.
        _ = new Ground(parent, Ground.Kind.Parchment);
        placeText = parent.Label("", 36).FitWidth(70).At(-266, 2);
        nameText = parent.Label("", 27).AsPlainText().At(Anchor.Left, 168, 22);
        nameText.Node.Pivot = new(0, 0.5f);
        _ = nameText.FitWidth(240);
        pointText = parent.Label("", 26).Aligned(TextAlign.Right).FitWidth(96).At(Anchor.Right, -16, 2);

        player = parent.Inset(0, 0, 0, 0, "Player");
        emblemImage = player.Picture(84, 84).At(Anchor.Left, 74, 2);
        titleImage = player.Picture(254, 46).At(Anchor.Left, 162, -17);
        rankImage = player.Picture(80, 80).At(Anchor.Left, 418, 2);
        card = new CardInformation(parent, 62).At(Anchor.Left, 86, 2);
    }

    /// <summary>Completes when the pictures are loaded.</summary>
    public async Task Show(RankingDetail row)
    {
        var isself = row.uid.Length > 0 && row.uid == DATA.common?.uid;
        var isTopThree = row.number is >= 1 and <= 3;
        frame.Show("", isTopThree ? TopThreeFrames[row.number - 1] : isself ? "row-selected" : "row-dark");
        ownRowGlow.Active = isself;
        (placeText.Value, nameText.Value, pointText.Value) = ($"{row.number}", row.name, row.cardid == 0 ? BreakBeforeUnit(row.pointtext) : row.pointtext);
        var textColour = isTopThree || isself ? Colours.Ink : Colours.Bone;
        (nameText.Tint, pointText.Tint, placeText.Tint) = (textColour, textColour, isTopThree ? Colours.Bone : isself ? Colours.Vermilion : Colours.Heading);
        placeText.Outline = isTopThree ? new(Colours.Ink, 4) : null;

        var isCard = row.cardid != 0;
        (player.Active, card.Node.Active) = (!isCard, isCard);
        nameText.Node.Position = nameText.Node.Position with { Y = isCard ? 2 : 22 };
        if (isCard)
        {
            card.Initialize(row.cardid, my_card: false);
            await card.SetCardAsync();
        }
        else
            await All(emblemImage.SetEmblemAsync(row.emblemid), titleImage.SetTitleAsync(row.titleid), rankImage.SetRankIconAsync(row.rid));
    }

    /// <summary>The rank's icon leaves no space for the unit beside the number.</summary>
    static string BreakBeforeUnit(string points) => points.Split(' ', 2) is [var number, var unit] ? $"{number}\n<size=19>{unit}</size>" : points;
}
