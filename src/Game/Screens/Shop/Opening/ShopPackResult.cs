namespace Morvesk;

/// <summary>The cards of one rarity under its sign.</summary>
sealed class ShopPackResult(Node list, float tilewidth) : GameComponent(list.Column(8))
{
    const float Width = 568, Gap = 12;

    public async Task SetResult(int rarity_id, IReadOnlyList<PackResult> pack_result)
    {
        var heading = Node.Place(Width, 50, "Heading").Row(10);
        heading.Icon(RaritySigns.IconOf(rarity_id), 40);
        heading.Heading(Data.Card.GetRarityData(rarity_id)?.name ?? "unkown").Tint = RaritySigns.LightOf(rarity_id);

        var height = tilewidth * 4 / 3 + Math.Max(30, tilewidth * 0.2f);
        var pictures = new List<Task<bool>>();
        foreach (var row in pack_result.Chunk((int)((Width + Gap) / (tilewidth + Gap))))
        {
            var places = Node.Place(Width, height, "Row").Row(Gap);
            foreach (var result in row)
            {
                var tile = new CardInformation(places.Place(tilewidth, height), tilewidth).At(Anchor.Top);
                tile.Node.Name = $"{CardListBase.CARDLIST}{result.card_id}";
                tile.Initialize(result.card_id, my_card: true);
                tile.SetNumber(result.num, result.num);
                tile.SetButtonClickEvent();
                pictures.Add(tile.SetCardAsync());
            }
        }
        await All(pictures);
    }
}
