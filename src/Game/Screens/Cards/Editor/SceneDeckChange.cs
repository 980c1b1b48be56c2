using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>Builds a deck: cards are dragged from the collection below into the deck above.</summary>
public sealed partial class SceneDeckChange : CardStripBase
{
    public const string BUTTON_LEADER = "BUTTON_LEADER", BUTTON_SUBLEADER = "BUTTON_SUBLEADER";

    EditedDeck deck = null!;
    CardInformation? subLeaderInfo;
    CardInformation? selectedCard;
    bool respectsClanLimit = true;
    string otherClansHint = "";

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        PartsTitle?.SetTitle(GetHomeText("TITLE_DECK"));
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneID);
        if (Argument is not user_decks record)
        {
            SceneManager.SetScene(SceneName.SceneSelectDeckMake, new MENUPARAM(PARTSMENUTYPE.CARD));
            return;
        }
        deck = new(Stage, record);
        deck.IsChanged |= CommonParams.createauto;
        decklist = deck.DistinctCards;
        InitializeFilter(deck.Leader);
        filtersettings.SetDeckFilter();
        otherClansHint = GetHomeText("DECK_OTHER_CLANS", Data.Card.GetCardData(deck.Leader)?.name ?? "");

        var leader = CreateTile(leaderParent, deck.Leader, BUTTON_LEADER);
        UpdateSubLeader();
        foreach (var card in deck.DistinctCards)
            deckinfo.Add(CreateStripCard(card));
        UpdateCounts();
        await All<bool>([leader.SetCardAsync(), .. deckinfo.Take(6).Select(Task<bool> (tile) => tile.SetCardAsync())]);
        foreach (var tile in deckinfo.Skip(6))
            _ = tile.SetCardAsync();
        await deckBanner.Initialize(record);
        await base.BeforeInitializeScreen();
        CheckAlmightyDeck();
    }

    protected override List<CardParam> GetUnfilteredCards() => RPCCard.GetCardList();

    protected override async Task InitializeScreenCoroutine()
    {
        if (CommonParams.createauto)
        {
            CommonParams.createauto = false;
            await DialogManager.SetCommonAsync("DECK_COMPLETE_AUTO_CREATE");
        }
        await base.InitializeScreenCoroutine();
    }

    /// <summary>The last page explains why some cards are missing: they belong to other clans.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Its page was turned, and its tile will soon show another card.
        if (selectedCard is { Node.ActiveInTree: false })
            ResetSelected();
        guideText.Value = IsOnLastPage && !filtersettings.CheckAlmightyMode() ? otherClansHint : "Drag cards up into the deck · hold one to read it";
    }

    public override void UpdateScene()
    {
        subLeaderToggle.IsOn.Value = IsOnSubFilter();
        base.UpdateScene();
    }

    /// <summary>A tap outside closes the selected card's panel. The Back key does only that.</summary>
    public override bool AcceptTap(Node element)
    {
        if (!base.AcceptTap(element))
            return false;
        if (selectedCard is null || element.Get<CardInformation>() is not null || element.GetInParents<DeckCardStatus>() is not null)
            return true;
        ResetSelected();
        return element.Name != "Button_Back";
    }

    /// <summary>A tap on a card shows what it can do.</summary>
    public override Task OnPointerClick(Node element)
    {
        if (element.Get<CardInformation>() is { } tile)
        {
            SoundManager.PlaySE(SE.OpenMenu);
            Select(tile == selectedCard ? null : tile);
        }
        return Task.CompletedTask;
    }

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        return AskBeforeLeaving();
    }

    void OpenDeckCardList()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneDeckCardList, RPCDeck.CreateDeckCardList(deck.Leader, deck.SubLeader, deck.IDs));
    }

    void SwitchGraph()
    {
        SoundManager.PlaySE(SE.Tap);
        costGraph.UpdateToggle();
    }

    void ToggleSubLeaders()
    {
        SoundManager.PlaySE(SE.Choose);
        subLeaderToggle.IsOn.Value = !subLeaderToggle.IsOn.Value;
        SetSubLeaderMode(subLeaderToggle.IsOn.Value);
    }

    async Task ConfirmAutoDeck()
    {
        SoundManager.PlaySE(SE.Tap);
        if (await DialogManager.SetCommonAsync("DECK_AUTO_CREATE") == DialogChoice.Right)
            await OnAutoDeck();
    }

    /// <summary>Tiles in the collection show the number of copies left.</summary>
    protected override void UpdateCardNumber(CardParam cardparam, CardInformation cardinfomation) =>
        cardinfomation.SetNumber(cardparam.number.Value - deck.UseCount(cardparam.ID), cardparam.number.Value);

    CardInformation CreateTile(Node parent, int cardid, string name)
    {
        var tile = new CardInformation(parent, CardWidth);
        tile.Node.Name = name;
        tile.SetClan(GetClan());
        tile.Initialize(cardid, my_card: true);
        tile.HideNewMark();
        tile.SetButtonEvent();
        return tile;
    }

    void UpdateSubLeader()
    {
        subLeaderInfo?.Node.Destroy();
        subLeaderInfo = deck.SubLeader == 0 ? null : CreateTile(subLeaderParent, deck.SubLeader, BUTTON_SUBLEADER);
        _ = subLeaderInfo?.SetCardAsync();
    }

    protected override CardInformation CreateStripCard(CardParam card)
    {
        var tile = CreateTile(parentdeck, card.ID, DECKCARD + card.ID);
        tile.Node.Size = tile.Node.Size with { X = DECK_SPACING };
        tile.SetCardParamNumber(card.number.Value);
        tile.SetClanError(respectsClanLimit);
        return tile;
    }

    void UpdateCounts()
    {
        var count = deck.Count;
        deckCountText.Value = GetHomeText(count < PlayableDeck.Size ? "DECK_VIEW_NUM" : "DECK_VIEW_MAX", count, PlayableDeck.Size);
        deckCountText.Tint = count == PlayableDeck.Size ? SceneDeckDetail.FinishedColour : SceneDeckDetail.UnfinishedColour;
        costGraph.UpdateGraph(deck.IDs);
        empty.Active = count == 0;
    }

    /// <summary>Marks cards of other clans if the deck has too many of them.</summary>
    void CheckAlmightyDeck()
    {
        respectsClanLimit = filtersettings.CheckAlmighty(deck.DistinctCards);
        foreach (var tile in deckinfo)
            tile.SetClanError(respectsClanLimit);
    }

    void Select(CardInformation? tile)
    {
        ResetSelected();
        if (tile?.GetCardData() is not { } card)
            return;
        selectedCard = tile;
        selected.SetParent(tile.GetMainPanel());
        selected.Position = default;
        selected.Scale = new(tile.Node.Size.Y / (CardWidth * 4 / 3));
        selected.Show();
        if (tile.GetCardParam() is { isnew.Value: true } entry)
        {
            LocalStore.RemoveNew(NEWID.CARD, card.ID);
            LocalStore.SaveNewParams(NEWID.CARD);
            entry.isnew.Value = false;
        }
        selectedCardStatus.Show(card);
    }

    void CloseStatus()
    {
        SoundManager.PlaySE(SE.Cancel);
        ResetSelected();
    }

    void ResetSelected()
    {
        selected.SetParent(Node);
        selected.Hide();
        selectedCardStatus.Hide();
        selectedCard = null;
    }
}
