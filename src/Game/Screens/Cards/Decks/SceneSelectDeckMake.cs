using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The deck box: all of the player's decks, to view, edit and add to.</summary>
public sealed class SceneSelectDeckMake : SceneBase
{
    readonly DeckPages pages;
    readonly PushButton newDeckButton;

    public SceneSelectDeckMake(Node node) : base(node)
    {
        var page = Page();
        newDeckButton = page.Bottom(92).GoldButton("Button_AddDeck", "New deck", "plus", AddDeck, width: 380);
        pages = new(page.RemainingSpace().Box(552, 808, "Decks").At(Anchor.Top), OpenEntry);
    }

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        PartsTitle?.SetTitle(GetHomeText("TITLE_SELECT_DECK"));
        PartsMenu?.SetButtonOn(PARTSMENUTYPE.CARD);

        var decks = RPCDeck.GetDecksParam();
        var last = DATA.pc?.last_deck_id ?? 0;
        newDeckButton.Node.Active = decks.Count < MaxDecks.Of(SD);
        await pages.Fill(decks, last, canAddDeck: newDeckButton.Node.Active);
        pages.ShowEntry(decks.FindIndex(deck => deck.GetDeckID() == RPCDeck.LastDeckId));
    }

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.GoHome(PARTSMENUTYPE.CARD);
        return Task.CompletedTask;
    }

    Task OpenEntry(DeckInformation tile)
    {
        if (tile.deckparam is { } deck)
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
