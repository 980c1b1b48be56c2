namespace Morvesk;

/// <summary>The look of a row in a ranking. The first three places are gold, silver and bronze; the player's own row glows.</summary>
sealed class RankingItemView : GameComponent
{
    public const float Width = 608, Height = 98;

    static readonly string[] Metals = ["row-gold", "row-silver", "row-bronze"];

    readonly Image frame;
    readonly Node selfGlow;
    readonly Text placeText;
    readonly Text nameText;
    readonly Text pointText;
    readonly Node player;
    readonly Image emblemImage;
    readonly Image rankImage;
    readonly Image titleImage;
    readonly CardInformation card;

    public RankingItemView(Node place) : base(place)
    {
        selfGlow = place.Picture($"glow-frame@{Width + 20}x{Height + 20}", Width + 20, Height + 20).Node;
        _ = new DoScale(selfGlow) { sizeS = 1, sizeT = 1, canvasgroup = new(selfGlow), alphaS = 1, alphaT = 0.5f, looptime = 1, pingpong = true };
        frame = place.Picture(Width, Height);
        // The text colour depends on the frame, which changes.
        _ = new Ground(place, Ground.Kind.Parchment);
        placeText = place.Label("", 36).Within(70).At(-266, 2);
        nameText = place.Label("", 27).Typed().At(Anchor.Left, 168, 22);
        nameText.Node.Pivot = new(0, 0.5f);
        _ = nameText.Within(240);
        pointText = place.Label("", 26).Aligned(TextAlign.Right).Within(96).At(Anchor.Right, -16, 2);

        player = place.Inside(0, 0, 0, 0, "Player");
        emblemImage = player.Picture(84, 84).At(Anchor.Left, 74, 2);
        titleImage = player.Picture(254, 46).At(Anchor.Left, 162, -17);
        rankImage = player.Picture(80, 80).At(Anchor.Left, 418, 2);
        card = new CardInformation(place, 62).At(Anchor.Left, 86, 2);
    }

    /// <summary>Completes when the pictures are loaded.</summary>
    public async Task Show(RankingDetail row)
    {
        var isself = row.uid.Length > 0 && row.uid == DATA.common?.uid;
        var isFirst = row.number is >= 1 and <= 3;
        frame.Show("", isFirst ? Metals[row.number - 1] : isself ? "row-selected" : "row-dark");
        selfGlow.Active = isself;
        (placeText.Value, nameText.Value, pointText.Value) = ($"{row.number}", row.name, row.cardid == 0 ? InTwoLines(row.pointtext) : row.pointtext);
        var ink = isFirst || isself ? Colours.Ink : Colours.Bone;
        (nameText.Tint, pointText.Tint, placeText.Tint) = (ink, ink, isFirst ? Colours.Bone : isself ? Colours.Vermilion : Colours.Heading);
        placeText.Outline = isFirst ? new(Colours.Ink, 4) : null;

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
    static string InTwoLines(string points) => points.Split(' ', 2) is [var number, var unit] ? $"{number}\n<size=19>{unit}</size>" : points;
}
