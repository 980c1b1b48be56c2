using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The deck box: all of the player's decks, to view, edit and add to.</summary>
public sealed class SceneSelectDeckMake : SceneBase
{
    readonly DeckPages pages;
    readonly PushButton newDeck;

    public SceneSelectDeckMake(Node node) : base(node)
    {
        var page = Page();
        newDeck = page.Bottom(92).GoldButton("Button_AddDeck", "New deck", "plus", AddDeck, width: 380);
        pages = new(page.Rest().Place(552, 808, "Decks").At(Anchor.Top), Choose);
    }

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        PartsTitle?.SetTitle(Home("TITLE_SELECT_DECK"));
        PartsMenu?.SetButtonOn(PARTSMENUTYPE.CARD);

        var decks = RPCDeck.GetDecksParam();
        var last = DATA.pc?.last_deck_id ?? 0;
        newDeck.Node.Active = decks.Count < DeckRoom.Of(SD);
        await pages.Fill(decks, last, hasRoom: newDeck.Node.Active);
        pages.Begin(decks.FindIndex(deck => deck.GetDeckID() == RPCDeck.LatestDeck));
    }

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.GoHome(PARTSMENUTYPE.CARD);
        return Task.CompletedTask;
    }

    Task Choose(DeckInformation place)
    {
        if (place.deckparam is { } deck)
        {
            SoundManager.PlaySE(SE.Accept);
            SceneManager.AddScene(SceneName.SceneDeckDetail, deck);
        }
        else
        {
            AddDeck();
        }
        return Task.CompletedTask;
    }

    void AddDeck()
    {
        SoundManager.PlaySE(SE.Accept);
        SceneManager.AddScene(SceneName.SceneMenuList, new SceneMenuList.MENULIST("TITLE_NEWDECK"));
    }
}
