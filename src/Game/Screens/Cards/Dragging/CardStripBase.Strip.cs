namespace Morvesk;

// The strip itself. Gaps open for new cards, and close when cards leave.
partial class CardStripBase
{
    ScrollView strip = null!;

    /// <summary>Keeps the strip scrolled to its end while a gap opens or closes there.</summary>
    bool isPinnedToEnd;

    /// <summary>The tiles of the strip.</summary>
    protected List<CardInformation> deckinfo { get; } = [];

    protected Node parentdeck => strip.Content;

    /// <summary>Call it in the layout.</summary>
    protected void CreateStrip(Node parent)
    {
        strip = new(parent, isHorizontal: true);
        _ = new ScrollShadows(strip);
        _ = new Row(parentdeck) { Align = new(0, 0.5f) };
        _ = new FitContent(parentdeck) { Height = false };
        carried = new(new Node("Carried", Node).Fill());
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (isPinnedToEnd)
            strip.FractionFromLeft = 1;
    }

    protected virtual CardInformation CreateStripCard(CardParam card)
    {
        var tile = new CardInformation(parentdeck, CardWidth);
        tile.Node.Name = DECKCARD + card.ID;
        tile.Initialize(card.ID, my_card: true);
        tile.SetButtonEvent();
        return tile;
    }

    /// <summary>Shows one more copy, or inserts a new card. Completes when the card is there.</summary>
    /// <param name="distinctCards">Different cards in the strip.</param>
    protected async Task<CardInformation> AddToStrip(CardParam card, int index, int distinctCards)
    {
        var existing = deckinfo.Find(tile => tile.GetCardID() == card.ID);
        var scrollFraction = GetScrollFraction(index, distinctCards, isNew: existing is null);
        strip.FractionFromLeft = scrollFraction;
        if (existing is not null)
        {
            existing.SetCardParamNumber(card.number.Value);
            return existing;
        }
        var tile = CreateStripCard(card);
        deckinfo.Insert(index, tile);
        tile.Node.Index = index;
        tile.GetFadeGroup().Opacity = 0;
        isPinnedToEnd = scrollFraction >= 1;
        await tile.UpdateLayoutElement(1, DECK_SPACING);
        _ = tile.SetCardAsync();
        tile.SetCardParamNumber(card.number.Value);
        await NextFrame;
        isPinnedToEnd = false;
        return tile;
    }

    /// <summary>Shows one copy less, or removes the card with its last copy.</summary>
    protected async Task RemoveFromStrip(int cardid, CardParam? remaining)
    {
        if (deckinfo.Find(tile => tile.GetCardID() == cardid) is not { } tile)
            return;
        if (remaining is not null)
        {
            tile.SetCardParamNumber(remaining.number.Value);
            return;
        }
        deckinfo.Remove(tile);
        tile.GetFadeGroup().Opacity = 0;
        tile.ResetButtonEvent();
        isPinnedToEnd = strip.FractionFromLeft >= 1;
        await tile.UpdateLayoutElement(DECK_SPACING, 1);
        isPinnedToEnd = false;
        tile.Node.Destroy();
    }

    /// <summary>The scroll position at which a card is visible, from 0 to 1.</summary>
    static float GetScrollFraction(int index, int distinctCards, bool isNew)
    {
        const int visibleCards = 5;
        return index < visibleCards ? 0
            : index > distinctCards - 2 ? 1
            : (index - (isNew ? visibleCards - 2 : visibleCards - 1)) / (float)(distinctCards - visibleCards);
    }
}
