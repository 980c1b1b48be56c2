namespace Morvesk;

/// <summary>The cards of one rarity, with its icon above them.</summary>
sealed class ShopPackResult(Node line, ResultSheet sheet) : GameComponent(line.Column(ResultSheet.Gap))
{
    public async Task SetResult(int rarity_id, PackResult[] pack_result)
    {
        var heading = Node.Row(8);
        heading.Icon(RaritySigns.GetIconName(rarity_id), ResultSheet.HeadingHeight - 8);
        heading.Label(Data.Card.GetRarityData(rarity_id)?.name ?? "unkown", 25).Tint = RaritySigns.GetColour(rarity_id);

        var pictures = new List<Task<bool>>();
        foreach (var row in sheet.SplitIntoRows(pack_result))
        {
            var tiles = Node.Row(ResultSheet.Gap);
            foreach (var result in row)
            {
                var tile = new CardInformation(tiles.Box(sheet.TileWidth, sheet.TileHeight), sheet.TileWidth).At(Anchor.Top);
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
