using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The deck box: all decks of the player, to look at, to change, and to add to.</summary>
public sealed class SceneSelectDeckMake : SceneBase
{
    /// <summary>More can only be bought.</summary>
    const int MAX_ITEM_NUM = 16;

    readonly DeckPages pages;
    readonly PushButton newdeck;

    public SceneSelectDeckMake(Node node) : base(node)
    {
        var page = Page();
        newdeck = page.Bottom(92).GoldButton("Button_NewDeck", "New deck", "plus", width: 380);
        pages = new(page.Rest().Place(552, 808, "Decks").At(Anchor.Top));
    }

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        PartsTitle?.SetTitle(Home("TITLE_SELECT_DECK"));
        PartsMenu?.SetButtonOn(PARTSMENUTYPE.CARD);

        var decks = RPCDeck.GetDecksParam();
        var last = DATA.pc?.last_deck_id ?? 0;
        newdeck.Node.Active = decks.Count < MAX_ITEM_NUM;
        await pages.Fill(decks, last, hasRoom: newdeck.Node.Active);
        pages.Begin(decks.FindIndex(deck => deck.GetDeckID() == RPCDeck.LatestDeck));
    }

    public override Task OnPointerClick(Node element)
    {
        switch (element.Name)
        {
            case "Button_Back":
                SoundManager.PlaySE(SE.Tap);
                SceneManager.GoHome(PARTSMENUTYPE.CARD);
                break;
            case "Button_NewDeck":
                SoundManager.PlaySE(SE.Accept);
                SceneManager.AddScene(SceneName.SceneMenuList, new SceneMenuList.MENULIST("TITLE_NEWDECK"));
                break;
            default:
                pages.OnPointerClick(element.Name);
                if (pages.Find(element.Name) is not { } chosen)
                    break;
                SoundManager.PlaySE(SE.Accept);
                SceneManager.AddScene(SceneName.SceneDeckDetail, chosen.deckparam);
                break;
        }
        return Task.CompletedTask;
    }
}
