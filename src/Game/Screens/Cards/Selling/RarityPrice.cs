namespace Morvesk;

/// <summary>A line of a bill: the cards of one rarity with their merit, the copies of a treasure to mix, or the total.</summary>
public sealed class RarityPrice : GameComponent
{
    const float Width = 500, Height = 52;

    readonly Text nameText;
    readonly Text countText;
    readonly Text priceText;

    public RarityPrice(Node parent) : base(parent.Place(Width, Height, "Price"))
    {
        nameText = Node.Label().Within(350).At(Anchor.Left, 6);
        countText = Node.Label().Within(120).At(Anchor.Right, -150);
        priceText = Node.Label("", 27).Within(130).At(Anchor.Right, -6);
        Node.Picture("divider", Width, 12).At(Anchor.Bottom, 0, -6);
    }

    public void SetPrice(int rarity, int num, int price) =>
        Write(Data.Card.GetRarityData(rarity)?.name ?? "", Home("CARD_NUM", num), ShopTextController.EpText(price));

    public void SetResult(int price) => Write("", Home("TOTAL_DESTROY_CARDS"), ShopTextController.EpText(price));

    public void SetMix(int cardid, int num) => Write(Data.Card.GetCardData(cardid)?.name ?? "", "", Home("CARD_NUM", num));

    public void SetMixResult(int total) => Write("", Home("TOTAL_DESTROY_CARDS"), Home("CARD_NUM", total));

    void Write(string name, string num, string price) => (nameText.Value, countText.Value, priceText.Value) = (name, num, price);
}
