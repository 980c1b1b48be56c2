namespace Morvesk;

// The strip itself. Gaps open for new cards, and close when cards leave.
partial class CardStripBase
{
    ScrollView strip = null!;

    /// <summary>Keeps the strip scrolled to its end while a gap opens or closes there.</summary>
    bool staysAtEnd;

    /// <summary>The tiles of the strip.</summary>
    protected List<CardInformation> deckinfo { get; } = [];

    protected Node parentdeck => strip.Content;

    /// <summary>Call it in the layout.</summary>
    protected void MakeStrip(Node place)
    {
        strip = new(place, isHorizontal: true);
        _ = new ScrollShades(strip);
        _ = new Row(parentdeck) { Align = new(0, 0.5f) };
        _ = new FitContent(parentdeck) { Height = false };
        carried = new(new Node("Carried", Node).Fill());
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (staysAtEnd)
            strip.HorizontalShare = 1;
    }

    protected virtual CardInformation MakeStripCard(CardParam card)
    {
        var tile = new CardInformation(parentdeck, CardWidth);
        tile.Node.Name = DECKCARD + card.ID;
        tile.Initialize(card.ID, my_card: true);
        tile.SetButtonEvent();
        return tile;
    }

    /// <summary>Shows one more copy, or inserts a new card. Completes when the card is there.</summary>
    /// <param name="kinds">Different cards in the strip.</param>
    protected async Task<CardInformation> PutIntoStrip(CardParam card, int index, int kinds)
    {
        var known = deckinfo.Find(tile => tile.GetCardID() == card.ID);
        var share = ShareOf(index, kinds, isNew: known is null);
        strip.HorizontalShare = share;
        if (known is not null)
        {
            known.SetCardParamNumber(card.number.Value);
            return known;
        }
        var tile = MakeStripCard(card);
        deckinfo.Insert(index, tile);
        tile.Node.Index = index;
        tile.GetFadeGroup().Opacity = 0;
        staysAtEnd = share >= 1;
        await tile.UpdateLayoutElement(1, DECK_SPACING);
        _ = tile.SetCardAsync();
        tile.SetCardParamNumber(card.number.Value);
        await NextFrame;
        staysAtEnd = false;
        return tile;
    }

    /// <summary>Shows one copy less, or removes the card with its last copy.</summary>
    protected async Task TakeFromStrip(int cardid, CardParam? rest)
    {
        if (deckinfo.Find(tile => tile.GetCardID() == cardid) is not { } tile)
            return;
        if (rest is not null)
        {
            tile.SetCardParamNumber(rest.number.Value);
            return;
        }
        deckinfo.Remove(tile);
        tile.GetFadeGroup().Opacity = 0;
        tile.ResetButtonEvent();
        staysAtEnd = strip.HorizontalShare >= 1;
        await tile.UpdateLayoutElement(DECK_SPACING, 1);
        staysAtEnd = false;
        tile.Node.Destroy();
    }

    /// <summary>The scroll position at which a card is visible, from 0 to 1.</summary>
    static float ShareOf(int index, int kinds, bool isNew)
    {
        const int seen = 5;
        return index < seen ? 0 : index > kinds - 2 ? 1 : (index - (isNew ? seen - 2 : seen - 1)) / (float)(kinds - seen);
    }
}
