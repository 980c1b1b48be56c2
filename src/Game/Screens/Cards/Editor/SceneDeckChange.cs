using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>Builds a deck: cards are dragged from the collection below into the deck above.</summary>
public sealed partial class SceneDeckChange : CardStripBase
{
    public const string BUTTON_LEADER = "BUTTON_LEADER", BUTTON_SUBLEADER = "BUTTON_SUBLEADER";

    EditedDeck deck = null!;
    CardInformation? subleaderinfo;
    CardInformation? selectedcard;
    bool isWithinClans = true;

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        PartsTitle?.SetTitle(Home("TITLE_DECK"));
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneID);
        if (Argument is not user_decks record)
        {
            SceneManager.SetScene(SceneName.SceneSelectDeckMake, new MENUPARAM(PARTSMENUTYPE.CARD));
            return;
        }
        deck = new(Stage, record);
        deck.IsChanged |= CommonParams.createauto;
        decklist = deck.Cards;
        InitializeFilter(deck.Leader);

        var leader = MakeTile(parentleader, deck.Leader, BUTTON_LEADER);
        MakeSubLeader();
        foreach (var card in deck.Cards)
            deckinfo.Add(MakeStripCard(card));
        UpdateCounts();
        await All<bool>([leader.SetCardAsync(), .. deckinfo.Take(6).Select(Task<bool> (tile) => tile.SetCardAsync())]);
        foreach (var tile in deckinfo.Skip(6))
            _ = tile.SetCardAsync();
        await partsdeckbg.Initialize(record);
        await base.BeforeInitializeScreen();
        CheckAlmightyDeck();
    }

    protected override async Task InitializeScreenCoroutine()
    {
        if (CommonParams.createauto)
        {
            CommonParams.createauto = false;
            await DialogManager.SetCommonAsync("DECK_COMPLETE_AUTO_CREATE");
        }
        await base.InitializeScreenCoroutine();
    }

    public override void UpdateScene()
    {
        togglesubleader.IsOn.Value = IsOnSubFilter();
        base.UpdateScene();
    }

    public override async Task OnPointerClick(Node element)
    {
        if (Stage.Pointer.IsDragging || carried.IsCarried)
            return;
        if (element.Name == "Button_Back" && selectedcard is not null)
        {
            ResetSelected();
            return;
        }
        if (element.Get<CardInformation>() is { } tile)
        {
            SoundManager.PlaySE(SE.OpenMenu);
            Select(tile == selectedcard ? null : tile);
            return;
        }
        if (element.Name.StartsWith("Button_Ability_", StringComparison.Ordinal) || element.Name.StartsWith("Button_Formation_", StringComparison.Ordinal))
        {
            SoundManager.PlaySE(SE.Tap);
            SceneManager.AddScene(SceneName.SceneGameMenuSkill, cardstatus.Menu);
            return;
        }
        if (element.Name == "Button_CloseStatus")
            SoundManager.PlaySE(SE.Cancel);
        ResetSelected();
        switch (element.Name)
        {
            case "Button_Back":
                SoundManager.PlaySE(SE.Tap);
                await AskBack();
                break;
            case "Button_Detail":
                SoundManager.PlaySE(SE.Tap);
                SceneManager.AddScene(SceneName.SceneDeckCardList, RPCDeck.CreateDeckCardList(deck.Leader, deck.SubLeader, deck.IDs));
                break;
            case "Button_Graph":
                SoundManager.PlaySE(SE.Tap);
                costgraph.UpdateToggle();
                break;
            case "Button_SubLeader":
                SoundManager.PlaySE(SE.Choose);
                togglesubleader.IsOn.Value = !togglesubleader.IsOn.Value;
                SetSubLeaderMode(togglesubleader.IsOn.Value);
                break;
            case "Button_Save":
                await CheckSave();
                break;
            case "Button_Auto":
                SoundManager.PlaySE(SE.Tap);
                if (await DialogManager.SetCommonAsync("DECK_AUTO_CREATE") == DialogChoice.Right)
                    await OnAutoDeck();
                break;
            default:
                await base.OnPointerClick(element);
                break;
        }
    }

    /// <summary>Tiles of the collection show the copies that are left.</summary>
    protected override void UpdateCardNumber(CardParam cardparam, CardInformation cardinfomation) =>
        cardinfomation.SetNumber(cardparam.number.Value - deck.UseCount(cardparam.ID), cardparam.number.Value);

    CardInformation MakeTile(Node place, int cardid, string name)
    {
        var tile = new CardInformation(place, CardWidth);
        tile.Node.Name = name;
        tile.SetClan(GetClan());
        tile.Initialize(cardid, my_card: true);
        tile.HideNew();
        tile.SetButtonEvent();
        tile.SetClanError(isWithinClans);
        return tile;
    }

    void MakeSubLeader()
    {
        subleaderinfo?.Node.Destroy();
        subleaderinfo = deck.SubLeader == 0 ? null : MakeTile(parentsubleader, deck.SubLeader, BUTTON_SUBLEADER);
        _ = subleaderinfo?.SetCardAsync();
    }

    protected override CardInformation MakeStripCard(CardParam card)
    {
        var tile = MakeTile(parentdeck, card.ID, DECKCARD + card.ID);
        tile.Node.Size = tile.Node.Size with { X = DECK_SPACING };
        tile.SetCardParamNumber(card.number.Value);
        return tile;
    }

    /// <summary>The count, the graph, and who belongs to a clan that may not serve here.</summary>
    void UpdateCounts()
    {
        var count = deck.Count;
        textdecknum.Value = Home(count < PlayableDeck.Size ? "DECK_VIEW_NUM" : "DECK_VIEW_MAX", count, PlayableDeck.Size);
        textdecknum.Tint = count == PlayableDeck.Size ? SceneDeckDetail.Finished : SceneDeckDetail.Unfinished;
        costgraph.UpdateGraph(deck.IDs);
        empty.Active = count == 0;
    }

    void CheckAlmightyDeck()
    {
        isWithinClans = filtersettings.GetAlmighty(deck.Cards) >= deck.Cards
            .Where(card => card.carddata is { belonging: not 0 } data && !filtersettings.CheckArmy(data)).Sum(card => card.number.Value);
        foreach (var tile in deckinfo)
            tile.SetClanError(isWithinClans);
    }

    void Select(CardInformation? tile)
    {
        ResetSelected();
        if (tile?.GetCardData() is not { } card)
            return;
        selectedcard = tile;
        selected.MoveTo(tile.GetMainPanel());
        selected.Position = default;
        selected.Scale = new(tile.Node.Size.Y / (CardWidth * 4 / 3));
        selected.Show();
        if (tile.GetCardParam() is { isnew.Value: true } entry)
        {
            LocalStore.RemoveNew(NEWID.CARD, card.ID);
            LocalStore.SaveNewParams(NEWID.CARD);
            entry.isnew.Value = false;
        }
        cardstatus.Show(card);
    }

    void ResetSelected()
    {
        selected.MoveTo(Node);
        selected.Hide();
        cardstatus.Hide();
        selectedcard = null;
    }
}
