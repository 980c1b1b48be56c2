namespace Morvesk;

/// <summary>A window with a few buttons that open other screens. Its argument is a <see cref="MENULIST"/>.</summary>
public sealed partial class SceneMenuList : SceneBase
{
    /// <param name="title">Determines the buttons: "TITLE_VIEWTERMS", "TITLE_WEBPAGE" or "TITLE_NEWDECK".</param>
    public sealed record MENULIST(string title);

    const int CodeLength = 12;

    protected override Task BeforeInitializeScreen()
    {
        if (Argument is MENULIST list)
            Show(list);
        SoundManager.PlaySE(SE.OpenMenu);
        return Task.CompletedTask;
    }

    void ShowPage(string titleId, string url) => SceneManager.AddScene(SceneName.SceneWebView, new WEBVIEWPARAMS(GetHomeText(titleId), url));

    void ChooseLeader(SceneSelectLeader.SelectLeader purpose) => SceneManager.SetScene(SceneName.SceneSelectLeader, (int)purpose);

    void ChooseDeckToCopy()
    {
        SceneManager.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_COPY);
        SceneManager.RemoveScene(SceneID); // going back there opens this list again
    }

    void AskForCode(string code) => SceneManager.AddScene(SceneName.SceneInputText, new ParamInputText
    {
        title = GetHomeText("TITLE_INPUTCODE"),
        message1 = GetHomeText("MESSAGE_INPUTCODE"),
        defaulttext = code,
        limitnum = CodeLength,
        action = OnInputText,
    });

    void OnInputText(string code) => RunGuarded(async () =>
    {
        try
        {
            await RPCs.CreateDeckFromDeckCode(code);
        }
        catch (Failure failure) when (failure is not SceneTitleException)
        {
            // The player has seen the error, and may just have mistyped a letter.
            AskForCode(code);
            return;
        }
        if (RPCDeck.GetCreateDeck(deckid: 0, deckname: "", sleeveid: 0) is not { } deck)
            return;
        await DialogManager.SetCommonAsync(IsOwned(deck) ? "DECK_COMPLETE_DECKCODE" : "DECK_NEEDCARD_DECKCODE");
        SceneManager.SetScene(SceneName.SceneDeckChange, deck);
    });

    /// <summary>Whether the player owns all cards of a complete deck.</summary>
    bool IsOwned(user_decks deck) =>
        deck.deck_card_ids.CountBy(static id => id).Sum(card => Math.Min(card.Value, RPCCard.GetCardParam(card.Key)?.number.Value ?? 0)) == PlayableDeck.Size;
}
