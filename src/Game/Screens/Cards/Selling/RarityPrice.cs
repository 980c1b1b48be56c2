namespace Morvesk;

/// <summary>A line of a bill: the cards of one rarity with their merit, the copies of a treasure to mix, or the total.</summary>
public sealed class RarityPrice : GameComponent
{
    const float Width = 500, Height = 52;

    readonly Text nameText;
    readonly Text countText;
    readonly Text priceText;

    public RarityPrice(Node parent) : base(parent.Box(Width, Height, "Price"))
    {
        nameText = Node.Label().FitWidth(350).At(Anchor.Left, 6);
        countText = Node.Label().FitWidth(120).At(Anchor.Right, -150);
        priceText = Node.Label("", 27).FitWidth(130).At(Anchor.Right, -6);
        Node.Picture("divider", Width, 12).At(Anchor.Bottom, 0, -6);
    }

    public void SetPrice(int rarity, int num, int price) =>
        SetTexts(Data.Card.GetRarityData(rarity)?.name ?? "", GetHomeText("CARD_NUM", num), ShopTextController.EpText(price));

    public void SetResult(int price) => SetTexts("", GetHomeText("TOTAL_DESTROY_CARDS"), ShopTextController.EpText(price));

    public void SetMix(int cardid, int num) => SetTexts(Data.Card.GetCardData(cardid)?.name ?? "", "", GetHomeText("CARD_NUM", num));

    public void SetMixResult(int total) => SetTexts("", GetHomeText("TOTAL_DESTROY_CARDS"), GetHomeText("CARD_NUM", total));

    void SetTexts(string name, string num, string price) => (nameText.Value, countText.Value, priceText.Value) = (name, num, price);
}
