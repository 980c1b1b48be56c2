using System.Numerics;

namespace Morvesk;

/// <summary>A sealed card. At a touch it lifts and turns over. A rare one trembles first, while light leaks out at its edges.</summary>
sealed class PackResultObject : GameComponent, ITouchEnterHandler
{
    const float cardOpenSize = 1.45f, FrontWidth = 316;

    // By rarity, from 1: the drawing order of overlapping packs.
    static readonly int[] rarityOrderInLayers = [0, 0, 10, 100];

    readonly float width;
    readonly HitArea hitArea;
    readonly Image light;
    readonly Node star;
    readonly Node cardBody;
    readonly Node face;
    readonly Node back;
    readonly Image sleeveImage;
    readonly CardInformation card;
    readonly Func<int> pullUpAction;
    readonly bool isAuto;

    /// <param name="width">The width of the open card.</param>
    /// <param name="pullUpAction">Counts one more lifted pack, and returns their number.</param>
    public PackResultObject(Node parent, int cardid, float width, Func<int> pullUpAction) : base(parent.Box(width, width * 4 / 3, $"Pack_{parent.Children.Count}"))
    {
        (this.width, this.pullUpAction) = (width, pullUpAction);
        isAuto = LocalStore.GetPackAutoPerform();
        rarity = Data.Card.GetCardData(cardid)?.rarity ?? 0;
        hitArea = new(Node);

        light = Node.Picture("fx-ember", width * 1.9f, width * 2.3f);
        light.Blend = Blend.Additive;
        light.Tint = RaritySigns.GetColour(rarity) with { A = 0 };
        star = Node.Box(width * 1.6f, width * 1.6f, "Star");
        if (rarity == RaritySigns.Epic)
            new Image(star) { TakesInput = false }.Show("", "pack-star");
        cardBody = new Node("Turning", Node) { Size = Node.Size };
        _ = new Group(cardBody) { CatchesPointer = false };
        face = new Node("Front", cardBody) { Size = Node.Size };
        card = new(face, width);
        card.Initialize(cardid, my_card: true);
        if (rarity >= RaritySigns.Rare)
            face.Icon(RaritySigns.GetIconName(rarity), MathF.Round(width * 0.3f)).At(Anchor.Top, 0, width * 0.13f);

        // Rotated by half a turn, so that it isn't mirrored when the card shows it.
        back = new Node("Back", cardBody) { Size = Node.Size, Rotation = new(0, 180, 0) };
        sleeveImage = back.Picture(width, width * 4 / 3);
        back.Picture("pack-band", width * 1.06f, width * 0.48f);
        if (isAuto)
            (isturnup, hitArea.Enabled, light.Tint) = (true, false, light.Tint with { A = GlowOpacity });
        else
            (cardBody.Rotation, Node.Scale, star.Scale) = (new(0, 180, 0), new(1 / cardOpenSize), default);
    }

    public int rarity { get; }

    public bool ispullup { get; private set; }

    public bool isturnup { get; private set; }

    /// <summary>Packs with a higher order are drawn on top.</summary>
    public int DrawOrder { get; private set; }

    /// <summary>Where the card moves for its close-up, or null.</summary>
    public Vector2? FrontPosition { get; set; }

    /// <summary>Raised when it is lifted, so that the others make room.</summary>
    public event Action<PackResultObject>? Lifted;

    public bool GetIsTurnUp() => isturnup;

    /// <summary>The opacity of the light that remains. Epic cards have a star instead.</summary>
    float GlowOpacity => rarity == RaritySigns.Rare ? 0.7f : 0;

    /// <summary>Completes when the pictures are loaded.</summary>
    public async Task Load(int sleeveid)
    {
        var sleeve = RPCDeck.GetSleeveData(sleeveid);
        var cardLoading = card.SetCardAsync();
        if (sleeve is not null)
            await sleeveImage.Load(sleeve.AssetBundle(), sleeve.Asset());
        await cardLoading;
    }

    /// <summary>Also if a finger slides over it.</summary>
    public void OnTouchEnter(Pointer pointer)
    {
        if (!isAuto)
            PullUp();
    }

    public void PullUp()
    {
        if (ispullup || isAuto)
            return;
        ispullup = true;
        DrawOrder = rarityOrderInLayers.ElementAtOrDefault(rarity - 1) + pullUpAction();
        Lifted?.Invoke(this);
        Run(Open);
    }

    async Task Open()
    {
        var isRare = rarity >= RaritySigns.Rare;
        SoundManager.PlaySE(SE.PackTorn);
        if (isRare)
        {
            _ = light.Fade(1, 0.4f, Ease.InQuad);
            _ = cardBody.Shake(width * 0.04f, 0.5f, rate: 24);
            await Node.ScaleTo(0.86f, 0.5f, Ease.OutSine);
        }
        else
            await Node.ScaleTo(0.8f, 0.2f, Ease.OutQuad);
        await CardTurn(isRare ? 0.6f : 0.25f);
    }

    async Task CardTurn(float seconds)
    {
        PackTurnUp.PlayEffect(Node, rarity, width, isInFront: FrontPosition is not null);
        SoundManager.PlaySE(rarity == RaritySigns.Epic ? SE.RarestCard : SE.PackCard);
        if (rarity == RaritySigns.Rare)
            SoundManager.PlaySE(SE.RareCard);
        if (rarity == RaritySigns.Epic)
            _ = star.Run(() => ShowStar(FrontPosition is null ? 1 : 1.25f));
        var closeUp = FrontPosition is { } front ? Run(() => ShowCloseUp(front, seconds)) : null;
        if (closeUp is null)
            _ = Node.ScaleTo(1, seconds, Ease.OutBack);
        await cardBody.Spin(new(0, 360, 0), seconds, Ease.OutQuad);
        cardBody.Rotation = default;
        _ = light.Fade(GlowOpacity, 0.4f);
        isturnup = true;
        if (closeUp is not null)
            await closeUp;
        // From now on a tap on the card reaches the screen, which continues.
        hitArea.Enabled = false;
    }

    /// <summary>Enlarges the card for a moment. Small cards also show their name then.</summary>
    async Task ShowCloseUp(Vector2 front, float seconds)
    {
        var startPosition = Node.Position;
        Node? name = null;
        if (width <= CardInformation.MaxSmallWidth)
        {
            name = face.Box(width * 0.52f, width * 0.16f, "Name").At(Anchor.Bottom, 0, width * 0.02f);
            name.Panel("card-name", Ground.Kind.Parchment).Label(card.GetCardData()?.name ?? "", width * 0.085f).FitWidth(width * 0.44f);
        }
        _ = Node.ScaleTo(FrontWidth / width, seconds, Ease.OutBack);
        await Node.Move(front, seconds, Ease.OutCubic);
        await Seconds(1);
        name?.Destroy();
        _ = Node.ScaleTo(1, 0.35f, Ease.InOutSine);
        await Node.Move(startPosition, 0.35f, Ease.InOutSine);
        FrontPosition = null;
    }

    /// <summary>Shows the red star behind an epic card. It stays, to mark the best cards.</summary>
    async Task ShowStar(float maxScale)
    {
        _ = star.Spin(new(0, 0, -45), 2);
        await star.ScaleTo(maxScale, 0.5f, Ease.OutBack);
        await Seconds(1);
        await star.ScaleTo(1, 0.4f, Ease.InOutSine);
    }

    protected override void OnLateUpdate()
    {
        back.Active = cardBody.Rotation.Y is > 90 and < 270;
        face.Active = !back.Active;
    }
}
