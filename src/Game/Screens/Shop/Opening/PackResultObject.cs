using System.Numerics;

namespace Morvesk;

/// <summary>A sealed card. At a touch it lifts and turns over. A rare one trembles first, while light leaks out at its edges.</summary>
sealed class PackResultObject : GameComponent, IEnter
{
    const float cardOpenSize = 1.45f, WidthInFront = 316;

    // By rarity, from 1: the drawing order of overlapping packs.
    static readonly int[] rarityOrderInLayers = [0, 0, 10, 100];

    readonly float width;
    readonly Zone touch;
    readonly Image light;
    readonly Node star;
    readonly Node turning;
    readonly Node face;
    readonly Node back;
    readonly Image sleeveImage;
    readonly CardInformation card;
    readonly Func<int> pullUpAction;
    readonly bool isAuto;

    /// <param name="width">The width of the open card.</param>
    /// <param name="pullUpAction">Counts one more lifted pack, and returns their number.</param>
    public PackResultObject(Node parent, int cardid, float width, Func<int> pullUpAction) : base(parent.Place(width, width * 4 / 3, $"Pack_{parent.Children.Count}"))
    {
        (this.width, this.pullUpAction) = (width, pullUpAction);
        isAuto = LocalStore.GetPackAutoPerform();
        rarity = Data.Card.GetCardData(cardid)?.rarity ?? 0;
        touch = new(Node);

        light = Node.Picture("fx-ember", width * 1.9f, width * 2.3f);
        light.Blend = Blend.Additive;
        light.Tint = RaritySigns.LightOf(rarity) with { A = 0 };
        star = Node.Place(width * 1.6f, width * 1.6f, "Star");
        if (rarity == RaritySigns.Epic)
            new Image(star) { TakesInput = false }.Show("", "pack-star");
        turning = new Node("Turning", Node) { Size = Node.Size };
        _ = new Group(turning) { BlocksInput = false };
        face = new Node("Front", turning) { Size = Node.Size };
        card = new(face, width);
        card.Initialize(cardid, my_card: true);
        if (rarity >= RaritySigns.Rare)
            face.Icon(RaritySigns.IconOf(rarity), MathF.Round(width * 0.3f)).At(Anchor.Top, 0, width * 0.13f);

        // Rotated by half a turn, so that it isn't mirrored when the card shows it.
        back = new Node("Back", turning) { Size = Node.Size, Rotation = new(0, 180, 0) };
        sleeveImage = back.Picture(width, width * 4 / 3);
        back.Picture("pack-band", width * 1.06f, width * 0.48f);
        if (isAuto)
            (isturnup, touch.Enabled, light.Tint) = (true, false, light.Tint with { A = Glow });
        else
            (turning.Rotation, Node.Scale, star.Scale) = (new(0, 180, 0), new(1 / cardOpenSize), default);
    }

    public int rarity { get; }

    public bool ispullup { get; private set; }

    public bool isturnup { get; private set; }

    /// <summary>Packs with a higher order are drawn on top.</summary>
    public int Order { get; private set; }

    /// <summary>Where the card moves to be admired, or null.</summary>
    public Vector2? Front { get; set; }

    /// <summary>Raised when it is lifted, so that the others make room.</summary>
    public event Action<PackResultObject>? Lifted;

    public bool GetIsTurnUp() => isturnup;

    /// <summary>The opacity of the light that remains. Epic cards have a star instead.</summary>
    float Glow => rarity == RaritySigns.Rare ? 0.7f : 0;

    /// <summary>Completes when the pictures are loaded.</summary>
    public async Task Load(int sleeveid)
    {
        var sleeve = RPCDeck.GetSleeveData(sleeveid);
        var painting = card.SetCardAsync();
        if (sleeve is not null)
            await sleeveImage.Load(sleeve.AssetBundle(), sleeve.Asset());
        await painting;
    }

    /// <summary>Also if a finger slides over it.</summary>
    public void OnEnter(Pointer pointer)
    {
        if (!isAuto)
            PullUp();
    }

    public void PullUp()
    {
        if (ispullup || isAuto)
            return;
        ispullup = true;
        Order = rarityOrderInLayers.ElementAtOrDefault(rarity - 1) + pullUpAction();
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
            _ = turning.Shake(width * 0.04f, 0.5f, rate: 24);
            await Node.Grow(0.86f, 0.5f, Ease.OutSine);
        }
        else
            await Node.Grow(0.8f, 0.2f, Ease.OutQuad);
        await CardTurn(isRare ? 0.6f : 0.25f);
    }

    async Task CardTurn(float seconds)
    {
        PackTurnUp.PlayEffect(Node, rarity, width, isInFront: Front is not null);
        SoundManager.PlaySE(rarity == RaritySigns.Epic ? SE.RarestCard : SE.PackCard);
        if (rarity == RaritySigns.Rare)
            SoundManager.PlaySE(SE.RareCard);
        if (rarity == RaritySigns.Epic)
            _ = star.Run(() => ShowStar(Front is null ? 1 : 1.25f));
        var admired = Front is { } front ? Run(() => StepForward(front, seconds)) : null;
        if (admired is null)
            _ = Node.Grow(1, seconds, Ease.OutBack);
        await turning.Spin(new(0, 360, 0), seconds, Ease.OutQuad);
        turning.Rotation = default;
        _ = light.Fade(Glow, 0.4f);
        isturnup = true;
        if (admired is not null)
            await admired;
        // From now on a tap on the card reaches the screen, which continues.
        touch.Enabled = false;
    }

    /// <summary>Enlarges the card for a moment. Small cards also show their name then.</summary>
    async Task StepForward(Vector2 front, float seconds)
    {
        var place = Node.Position;
        Node? name = null;
        if (width <= CardInformation.LargestSmall)
        {
            name = face.Place(width * 0.52f, width * 0.16f, "Name").At(Anchor.Bottom, 0, width * 0.02f);
            name.Covered("card-name", Ground.Kind.Parchment).Label(card.GetCardData()?.name ?? "", width * 0.085f).Within(width * 0.44f);
        }
        _ = Node.Grow(WidthInFront / width, seconds, Ease.OutBack);
        await Node.Move(front, seconds, Ease.OutCubic);
        await Seconds(1);
        name?.Destroy();
        _ = Node.Grow(1, 0.35f, Ease.InOutSine);
        await Node.Move(place, 0.35f, Ease.InOutSine);
        Front = null;
    }

    /// <summary>Shows the red star behind an epic card. It stays, to mark the best cards.</summary>
    async Task ShowStar(float largest)
    {
        _ = star.Spin(new(0, 0, -45), 2);
        await star.Grow(largest, 0.5f, Ease.OutBack);
        await Seconds(1);
        await star.Grow(1, 0.4f, Ease.InOutSine);
    }

    protected override void OnLateUpdate()
    {
        back.Active = turning.Rotation.Y is > 90 and < 270;
        face.Active = !back.Active;
    }
}
