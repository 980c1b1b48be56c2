using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The player drags cards into a list and sells them all at once.</summary>
public sealed partial class SceneCardsSelectDestroy : CardStripBase
{
    SellList sale = null!;

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        PartsTitle?.SetTitle(GetHomeText("TITLE_CARDLIST"));
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneID);
        sale = new(Stage);
        decklist = sale.DistinctCards;
        InitializeFilter(0);
        filtersettings.SetSelectDestroyFilter();
        UpdateView();
        await base.BeforeInitializeScreen();
        expiryWarning.Active = RPCPc.CheckEPLimit();
    }

    protected override List<CardParam> GetUnfilteredCards() => RPCCard.GetCardListDestroy();

    /// <summary>Removes cards that were protected meanwhile.</summary>
    public override void UpdateScene()
    {
        foreach (var card in sale.DistinctCards.Where(card => RPCCard.GetCardParam(card.ID) is { bookmark.Value: not 0 }).ToArray())
        {
            sale.DistinctCards.Remove(card);
            var tile = deckinfo.Find(tile => tile.GetCardID() == card.ID)!;
            deckinfo.Remove(tile);
            tile.Node.Destroy();
        }
        UpdateView();
        ShowCounts();
        base.UpdateScene();
    }

    public override async Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        if (await ConfirmLeave())
            SceneManager.SetScene(SceneName.SceneCardList);
    }

    async Task OpenShop()
    {
        SoundManager.PlaySE(SE.Tap);
        if (await ConfirmLeave())
            SceneManager.GoHome(PARTSMENUTYPE.SHOP);
    }

    void OpenMeritScreen()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneMomo);
    }

    void ConfirmSale()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneCardsDestroy, new CardsDestroyParams
        {
            sceneid = SceneID, title = GetHomeText("TITLE_SELECT_CARDS_DESTROY_CONFIRM"),
            message = GetHomeText("MESSAGE_SELECT_CARDS_DESTROY_CONFIRM", Stage.RPCDeck.CountDecksThatNeed(sale.CardCounts)),
            cards = sale.TotalsByRarity, action = _ => RunGuarded(OnDestroyCards),
        });
    }

    /// <summary>Tiles in the collection show the number of copies left.</summary>
    protected override void UpdateCardNumber(CardParam cardparam, CardInformation cardinfomation) =>
        cardinfomation.SetNumber(cardparam.number.Value - sale.UseCount(cardparam.ID), cardparam.number.Value);

    async Task<bool> ConfirmLeave() =>
        sale.DistinctCards.Count == 0 || await DialogManager.SetCommonAsync("SELECT_DESTROY_CARDS_WARNING") == DialogChoice.Right;

    async Task OnDestroyCards()
    {
        try
        {
            await RPCCard.DestroyCardsAsync(sale.CardCounts);
        }
        catch (ReportedFailure failure) when (!failure.IsRefusal)
        {
            // A retry could sell the same cards twice. The next login shows what happened.
            SceneManager.SetScene(SceneName.SceneTitle);
            return;
        }
        await DialogManager.SetCommonAsync("SELECT_DESTROY_CARDS_COMPLETE");
        sale.DistinctCards.Clear();
        deckinfo.ForEach(tile => tile.Node.Destroy());
        deckinfo.Clear();
        UpdateView();
        ShowCounts();
        await UpdateSceneAsync();
    }

    void UpdateView()
    {
        sellButton.Interactable = sale.DistinctCards.Count > 0;
        guideText.Active = sale.DistinctCards.Count == 0;
        var now = RPCPc.GetCurrentEP();
        merit.Show(now, Math.Min(MeritChange.MaxMerit, now + sale.TotalsByRarity.Sum(entry => entry.sell)));
    }

    void ShowCounts()
    {
        foreach (var tile in GetCacheList().Where(tile => tile.GetCardID() != 0))
            UpdateCardNumber(RPCCard.GetCardParam(tile.GetCardID())!, tile);
    }
}
