namespace Morvesk;

/// <summary>A window with a few buttons that lead on. Its argument is a <see cref="MENULIST"/>.</summary>
public sealed partial class SceneMenuList : SceneBase
{
    /// <param name="title">Tells what it offers: "TITLE_VIEWTERMS", "TITLE_WEBPAGE" or "TITLE_NEWDECK".</param>
    public sealed record MENULIST(string title);

    const int CodeLength = 12;

    protected override Task BeforeInitializeScreen()
    {
        if (Argument is MENULIST list)
            Show(list);
        SoundManager.PlaySE(SE.OpenMenu);
        return Task.CompletedTask;
    }

    public override Task OnPointerClick(Node element)
    {
        if (element.Name is "Button_Back" or "Button_Close")
        {
            Cancel();
            return Task.CompletedTask;
        }

        SoundManager.PlaySE(SE.Tap);
        switch (element.Name)
        {
            case "Button_Website":
                Stage.Device.Open(DefineURL.WEBSITE_URL);
                break;
            case "Button_Portalsite":
                Stage.Device.Open(DefineURL.PORTALSITE_URL);
                break;
            case "Button_Term":
                ShowPage("TITLE_TERM", DefineURL.TERM_URL);
                break;
            case "Button_Policy":
                ShowPage("TITLE_POLICY", DefineURL.POLICY_URL);
                break;
            case "Button_License":
                ShowPage("TITLE_LICENSE", DefineURL.LICENSE_URL);
                break;
            case "Button_Newdeck_Create":
                SceneManager.SetScene(SceneName.SceneSelectLeader, (int)SceneSelectLeader.SelectLeader.NEW_DECK);
                break;
            case "Button_Newdeck_Auto":
                SceneManager.SetScene(SceneName.SceneSelectLeader, (int)SceneSelectLeader.SelectLeader.AUTO_DECK);
                break;
            case "Button_Newdeck_Copy":
                SceneManager.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_COPY);
                SceneManager.RemoveScene(SceneID); // closed there, the player finds this list again
                break;
            case "Button_Newdeck_InputCode":
                AskForCode("");
                break;
        }
        return Task.CompletedTask;
    }

    void ShowPage(string title, string url) => SceneManager.AddScene(SceneName.SceneWebView, new WEBVIEWPARAMS(Home(title), url));

    void AskForCode(string code) => SceneManager.AddScene(SceneName.SceneInputText, new ParamInputText
    {
        title = Home("TITLE_INPUTCODE"),
        message1 = Home("MESSAGE_INPUTCODE"),
        defaulttext = code,
        limitnum = CodeLength,
        action = OnInputText,
    });

    void OnInputText(string code) => Launch(async () =>
    {
        try
        {
            await RPCs.CreateDeckFromDeckCode(code);
        }
        catch (Failure failure) when (failure is not SceneTitleException)
        {
            // The player knows what is wrong and may have mistyped a letter.
            AskForCode(code);
            return;
        }
        if (RPCDeck.GetCreateDeck(deckid: 0, deckname: "", sleeveid: 0) is not { } deck)
            return;
        await DialogManager.SetCommonAsync(IsOwned(deck) ? "DECK_COMPLETE_DECKCODE" : "DECK_NEEDCARD_DECKCODE");
        SceneManager.SetScene(SceneName.SceneDeckChange, deck);
    });

    /// <summary>Whether the player has every card of a whole deck.</summary>
    bool IsOwned(user_decks deck) =>
        deck.deck_card_ids.CountBy(static id => id).Sum(card => Math.Min(card.Value, RPCCard.GetCardParam(card.Key)?.number.Value ?? 0)) == PlayableDeck.Size;
}
