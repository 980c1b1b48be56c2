using static Morvesk.DeckInformation;

namespace Morvesk;

/// <summary>The player picks a deck, to go to battle with it or to copy it. It opens over the screen that asks.</summary>
public sealed partial class SceneDeckSelect : SceneBase
{
    /// <summary>What the deck is for: the screen's argument.</summary>
    public const int DECK_SELECT_COPY = 0, DECK_SELECT_STORY = 1, DECK_SELECT_FREE = 2, DECK_SELECT_PLAYER = 3, DECK_SELECT_RANK = 4,
        DECK_SELECT_ROOM = 5, DECK_SELECT_RETRY_FREE = 6;

    int purpose;

    protected override async Task BeforeInitializeScreen()
    {
        purpose = Argument as int? ?? DECK_SELECT_COPY;
        var isCopy = purpose == DECK_SELECT_COPY;
        titleText.Value = GetHomeText(isCopy ? "TITLE_SELECT_COPY" : "TITLE_SELECT_DECK");
        messageText.Value = isCopy ? GetHomeText("TITLE_SELECT_COPY_MESSAGE") : "";

        var last = purpose == DECK_SELECT_ROOM ? Stage.BattleSettings.deckplayer : DATA.pc?.last_deck_id ?? 0;
        if (purpose == DECK_SELECT_STORY)
            await FillForStory(Data.Story.leaderid, last);
        else
            await pages.Fill(RPCDeck.GetDecksParam(), last);
        pages.ShowEntry(isCopy ? 0 : FindInitialEntry(purpose is DECK_SELECT_ROOM or DECK_SELECT_STORY ? last : RPCDeck.LastDeckId));
    }

    protected override void InitializeScreen()
    {
        if (pages.Tiles.Any(tile => tile.CheckUseDeck()))
            return;
        DialogManager.SetCommon(purpose == DECK_SELECT_ROOM ? "DECK_NOTHING_FOR_ROOM" : "DECK_NOTHING", buttonR: () => SceneManager.SetScene(SceneName.SceneSelectDeckMake));
    }

    void Close()
    {
        SoundManager.PlaySE(SE.Cancel);
        if (purpose == DECK_SELECT_COPY)
            SceneManager.AddScene(SceneName.SceneMenuList, new SceneMenuList.MENULIST("TITLE_NEWDECK"));
        SceneManager.RemoveScene(SceneID);
    }

    /// <summary>A story is fought with its own leader, so that leader's decks come first, and finished ones before others.</summary>
    async Task FillForStory(int leader, int last)
    {
        DeckInformationParam[] decks = [.. RPCDeck.GetDecksParam().OrderBy(deck => (deck.deckparam.general_card_id != leader, !deck.IsComplete, deck.GetDeckID()))];
        // A deck of another leader is not offered, even if it was the last one.
        var candidates = decks.Where(deck => deck.deckparam.general_card_id == leader).Select(deck => deck.GetDeckID());
        await pages.Fill(decks, candidates.Contains(last) ? last : candidates.FirstOrDefault());
        foreach (var tile in pages.Tiles)
            tile.SetStoryDeck(leader);
    }

    /// <summary>The index of the deck that was used last, or else of the first playable one.</summary>
    int FindInitialEntry(int last)
    {
        var tiles = pages.Tiles.ToList();
        var at = tiles.FindIndex(tile => tile.CheckUseDeck() && tile.deckparam!.GetDeckID() == last);
        return at < 0 ? tiles.FindIndex(tile => tile.CheckUseDeck()) : at;
    }

    Task Choose(DeckInformation tile) => tile.CheckUseDeck() ? UseDeck(tile.deckparam!) : ShowProblem(tile);

    async Task UseDeck(DeckInformationParam deck)
    {
        SoundManager.PlaySE(SE.Tap);
        if (purpose == DECK_SELECT_COPY)
        {
            var question = DialogManager.GetDialogMessage("DECK_CHECK_COPY", Markup.Escape(deck.deckname.Value));
            if (await DialogManager.SetCommonAsync("DECK_CHECK_COPY", message: question) == DialogChoice.Right)
                SceneManager.SetScene(SceneName.SceneDeckChange, RPCDeck.GetCopyDeck(deck.GetDeckID()));
            return;
        }

        Stage.BattleSettings.deckplayer = RPCDeck.LastDeckId = deck.GetDeckID();
        switch (purpose)
        {
            case DECK_SELECT_STORY:
                Data.Story.OnSelectDeck?.Invoke();
                SceneManager.RemoveScene(SceneID);
                break;
            case DECK_SELECT_FREE:
                SceneManager.SetScene(SceneName.SceneSelectLeader, (int)SceneSelectLeader.SelectLeader.FREE_BATTLE);
                break;
            case DECK_SELECT_PLAYER or DECK_SELECT_RANK:
                SceneManager.AddScene(SceneName.SceneSelectBoardConfirm, SceneName.SceneMatching);
                break;
            case DECK_SELECT_RETRY_FREE:
                SceneManager.AddScene(SceneName.SceneSelectBoardConfirm);
                break;
            case DECK_SELECT_ROOM:
                SceneManager.RemoveScene(SceneID);
                break;
        }
    }

    async Task ShowProblem(DeckInformation tile)
    {
        var problem = tile.status switch
        {
            Status.NG_SUBLEADER => "NG_SELECT_DECK_NO_SENPOU",
            Status.OVER => "NG_SELECT_DECK_OVER",
            Status.UNDER => "NG_SELECT_DECK_UNDER",
            Status.NG_CLANS => "NG_SELECT_DECK_CLANS",
            _ => "",
        };
        if (problem.Length == 0 || purpose == DECK_SELECT_COPY)
            return;
        SoundManager.PlaySE(SE.Denied);
        if (purpose == DECK_SELECT_ROOM)
            await DialogManager.SetCommonAsync($"{problem}_FOR_ROOM");
        else if (await DialogManager.SetCommonAsync(problem) == DialogChoice.Right)
            SceneManager.SetScene(SceneName.SceneDeckChange, RPCDeck.GetChangeDeck(tile.deckparam!.GetDeckID()));
    }
}
