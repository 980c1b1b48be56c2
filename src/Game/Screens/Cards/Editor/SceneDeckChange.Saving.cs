using static Morvesk.PartsMenu;

namespace Morvesk;

// Leaving the editor, with or without saving.
partial class SceneDeckChange
{
    /// <summary>The longest name that the server accepts.</summary>
    public const int MAX_DECK_NAME_LENGTH = 24;

    /// <summary>Only names that the player has typed may be used twice.</summary>
    bool usesDefaultName = true;

    async Task AskBeforeLeaving()
    {
        switch (deck.IsChanged ? await DialogManager.SetCommonAsync("DECK_CHANGED") : DialogChoice.Left)
        {
            case DialogChoice.Left:
                Leave();
                break;
            case DialogChoice.Right:
                await CheckSave();
                break;
        }
    }

    void Leave()
    {
        filtersettings.SetSubLeaderMode(false);
        SceneManager.SetScene(SceneName.SceneSelectDeckMake, new MENUPARAM(PARTSMENUTYPE.CARD));
    }

    /// <summary>Saves the deck, but asks first if it is unfinished.</summary>
    async Task CheckSave()
    {
        var (notice, message, number) = (deck.SubLeader, deck.Count) switch
        {
            (0, _) => ("DECK_NG_CARDNUM_UNDER", "DECK_NG_SUBLEADER", PlayableDeck.Size),
            (_, < PlayableDeck.Size) => ("DECK_NG_CARDNUM_UNDER", "DECK_NG_CARDNUM_UNDER", PlayableDeck.Size),
            (_, > PlayableDeck.Size) => ("DECK_NG_CARDNUM_OVER", "DECK_NG_CARDNUM_OVER", PlayableDeck.Size + 1),
            _ when !filtersettings.CheckAlmighty(deck.DistinctCards) => ("DECK_NG_CLANS", "DECK_NG_CLANS", 0),
            _ => ("", "", 0),
        };
        if (notice.Length > 0)
        {
            SoundManager.PlaySE(SE.OpenMenu);
            var text = DialogManager.GetDialogMessage(message, number);
            if (await DialogManager.SetCommonAsync(notice, message: text) != DialogChoice.Right)
                return;
        }
        if (deck.IsNew)
            AskForName(GetDeckName());
        else
            await Save();
    }

    void AskForName(string name)
    {
        usesDefaultName = true;
        SoundManager.PlaySE(SE.OpenMenu);
        SceneManager.AddScene(SceneName.SceneInputText, new ParamInputText
        {
            title = GetHomeText("TITLE_DECK_CHANGENAME"), message1 = GetHomeText("MESSAGE_DECK_CHANGENAME"),
            message2 = GetHomeText("MAX_DECK_CHANGENAME", MAX_DECK_NAME_LENGTH),
            limitnum = MAX_DECK_NAME_LENGTH, holdertext = name, useinputtext = () => usesDefaultName = false,
            action = text => RunGuarded(() =>
            {
                deck.Name = text;
                deckBanner.SetName(text);
                return Save();
            }),
        });
    }

    /// <summary>The name of the deck, with a number if another one has it already. Names that the player has typed don't count.</summary>
    string GetDeckName()
    {
        var usedNames = (DATA.user_decks ?? []).Where(other => !LocalStore.isNew(NEWID.DECK, other.deck_id)).Select(other => other.deck_name).ToHashSet();
        var name = deck.Name;
        for (var number = 2; usedNames.Contains(name); number++)
        {
            var end = $"（{number}）";
            name = deck.Name[..Math.Min(deck.Name.Length, MAX_DECK_NAME_LENGTH - end.Length)] + end;
        }
        return name;
    }

    /// <summary>If saving fails, the deck is still here and can be saved again.</summary>
    async Task Save()
    {
        CommonParams.setdeckname = !usesDefaultName;
        try
        {
            await RPCs.DeckUpdateAsync(deck.ToRecord());
        }
        catch (ReportedFailure failure) when (failure.Message == "DECK_NAME_ERROR")
        {
            AskForName(deck.Name);
            return;
        }
        finally
        {
            CommonParams.setdeckname = false;
        }
        RPCDeck.UpdateProperty();
        await DialogManager.SetCommonAsync("DECK_COMPLETE_CHANGE");
        Leave();
    }

    async Task OnAutoDeck()
    {
        await RPCs.CreateAutoDeck(deck.Leader);
        var record = deck.ToRecord();
        if (RPCDeck.GetCreateDeck(record.deck_id, record.deck_name, record.sleeve) is not { } created)
            return;
        CommonParams.createauto = true;
        SceneManager.SetScene(SceneName.SceneDeckChange, created);
    }
}
