namespace Morvesk;

/// <summary>The cards of a deck. A tap on one opens its detail.</summary>
public sealed class SceneDeckCardList : SceneBase
{
    const string CARDLIST = CardListBase.CARDLIST;
    const int Columns = 4;
    const float TileWidth = 118;

    readonly Text deckCountText;
    readonly CostGraph costGraph;
    readonly Node parent;
    readonly Group scrollView;
    readonly List<CardInformation> tiles = [];

    /// <summary>The cards of such decks are all shown, whether the player owns them or not.</summary>
    bool isPresetDeck, isShopDeck;

    public SceneDeckCardList(Node node) : base(node)
    {
        var window = Window("Cards in the deck", 1010);
        window.CloseButton(Close);
        var header = window.Content.Top(140).Board();
        deckCountText = header.Label("", 30).At(Anchor.Left, 8);
        costGraph = new(header, 340, 96);
        costGraph.At(Anchor.Right, 0);
        var list = window.Content.RemainingSpace();
        scrollView = new(list) { Opacity = 0 };
        parent = list.Inset(-14, 0, -14, 0).ScrollList(0);
        parent.Box(1, 12, "Air");
    }

    protected override Task BeforeInitializeScreen()
    {
        var deck = Argument as user_decks ?? throw new Failure("SceneDeckCardList(Argument)");
        SceneManager.SceneSetActive(false, SceneID);
        isPresetDeck = deck.deck_id is not 0 and < RPCDeck.FirstUserDeckId;
        isShopDeck = deck.general_card_id == 0;
        var ids = GetDeckIDS(deck);
        costGraph.Initialize();
        costGraph.UpdateGraph(ids);
        deckCountText.Value = GetHomeText(ids.Count < PlayableDeck.Size ? "DECK_VIEW_NUM" : "DECK_VIEW_MAX", ids.Count, PlayableDeck.Size);

        var sub = deck.adjutant_general_card_ids.FirstOrDefault();
        var rows = new Rows(parent);
        if (!isShopDeck)
            CreateCard(rows, deck.general_card_id, "Leader");
        if (sub != 0)
            CreateCard(rows, sub, "Sub-leader");
        foreach (var id in ids)
            CreateCard(rows, id);
        return Task.CompletedTask;
    }

    protected override async Task InitializeScreenCoroutine()
    {
        await All(tiles.Select(Task<bool> (tile) => tile.SetCardAsync()));
        await scrollView.Fade(1, 0.17f);
    }

    /// <summary>A tap on a card shows it, like a long press.</summary>
    public override Task OnPointerClick(Node element) => OnLongPress(element);

    public override Task OnLongPress(Node element)
    {
        OpenDetail(element);
        return Task.CompletedTask;
    }

    void Close()
    {
        SoundManager.PlaySE(SE.Cancel);
        SceneManager.SceneSetActive(true, SceneID);
        SceneManager.RemoveScene(SceneID);
    }

    void OpenDetail(Node element)
    {
        if (!element.Name.StartsWith(CARDLIST, StringComparison.Ordinal))
            return;
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneCardDetail, element.Get<CardInformation>());
    }

    void CreateCard(Rows rows, int cardid, string role = "")
    {
        var cell = rows.AddCell();
        var owned = !isPresetDeck && !isShopDeck;
        var tile = new CardInformation(cell, TileWidth);
        tile.Node.Name = CARDLIST + cardid;
        tile.At(Anchor.Top);
        tile.Initialize(cardid, owned);
        tile.HideNewMark();
        tile.SetButtonClickEvent();
        if (owned)
        {
            tile.SetBookmark();
            tile.SetDetailViewNumber(false);
        }
        if (role.Length > 0)
            cell.Label(role, 19).At(Anchor.Bottom, 0, 2);
        tiles.Add(tile);
    }

    /// <summary>One entry for each copy that the player can really use.</summary>
    List<int> GetDeckIDS(user_decks deck)
    {
        if (isPresetDeck || isShopDeck)
            return [.. deck.deck_card_ids.TakeWhile(id => id != 0)];
        return
        [
            .. deck.deck_card_ids.Where(id => id != 0).GroupBy(id => id)
                .SelectMany(copies => copies.Take(RPCCard.GetUserCard(copies.Key)?.card_num ?? 0)),
        ];
    }

    /// <summary>Fills rows with tiles, one row below another.</summary>
    sealed class Rows(Node parent)
    {
        Node? row;
        int tilesInRow;

        public Node AddCell()
        {
            if (row is null || tilesInRow == Columns)
            {
                (row, tilesInRow) = (parent.Box(Columns * (TileWidth + 12), TileWidth * 4 / 3 + 30, "Row").Row(12), 0);
            }
            tilesInRow++;
            return row.Box(TileWidth, TileWidth * 4 / 3 + 26);
        }
    }
}
