using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>All cards of the game. Those that the player doesn't own are dark.</summary>
public sealed class SceneCardBook : CardListBase
{
    public SceneCardBook(Node node) : base(node, CardInfoType.BOOK)
    {
        var layer = Layer();
        var footer = layer.Bottom(116, gap: 0);
        layer.Top(80, gap: 0);
        CreateGrid(layer.RemainingSpace(), columns: 4, cardWidth: 148);
        FillFooter(footer);
    }

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        PartsMenu?.SetButtonOn(PARTSMENUTYPE.CARD);
        PartsTitle?.SetTitle(GetHomeText("TITLE_CARDBOOK"));
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneID);
        InitializeFilter(0);
        await base.BeforeInitializeScreen();
    }

    /// <summary>Adds the protection marks, so that the filter can use them.</summary>
    protected override List<CardParam> GetUnfilteredCards()
    {
        var owned = RPCCard.GetCardListAll().ToDictionary(card => card.ID);
        var cards = RPCCard.GetBookList();
        foreach (var card in cards)
            card.bookmark.Value = owned.GetValueOrDefault(card.ID)?.bookmark.Value ?? 0;
        return cards;
    }

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.GoHome(PARTSMENUTYPE.CARD);
        return Task.CompletedTask;
    }

    public override Task OnPointerClick(Node element)
    {
        OpenDetailFromGrid(element);
        return Task.CompletedTask;
    }

    public override Task OnLongPress(Node element)
    {
        OpenDetail(element);
        return Task.CompletedTask;
    }
}
