namespace Morvesk.Gallery;

/// <summary>Tiles of cards in all their states and sizes, the cost graph and the reach of soldiers. A tap shows a card as large as the screen allows.</summary>
static class CardsPage
{
    static readonly CardInfoType[] Kinds = [CardInfoType.NONE, CardInfoType.DECK, CardInfoType.SELECT_DESTROY, CardInfoType.BOOK];

    public static void Build(Node page)
    {
        var cards = page.Stage.SD.sd_Card.Where(card => card.attribute != 1 && card.illust_id != 0).ToArray();
        var small = page.Top(240).Row(12);
        foreach (var (i, kind) in Kinds.Index())
        {
            var tile = CreateTile(small, cards[i * 31], 138);
            tile.SetCardInfoType(kind);
            tile.SetNumber(number: 3 - i, maxnumber: 3);
        }
        var middle = page.Top(410).Row(16);
        CreateTile(middle, cards[^1], 280);
        var column = middle.Column(20);
        var graph = new CostGraph(column, 280, 120);
        graph.Initialize();
        graph.UpdateGraph([.. cards.Take(30).Select(card => card.ID)]);
        new CardMovePosition(column).SetPosition(401);
    }

    static CardInformation CreateTile(Node parent, Card card, float width)
    {
        var tile = new CardInformation(parent, width);
        tile.Initialize(card.ID, my_card: true);
        _ = tile.SetCardAsync();
        new Button(tile.Node).Clicked += () => parent.Stage.Instance<SceneManager>().AddScene(SceneName.SceneCardImage, card);
        return tile;
    }
}
