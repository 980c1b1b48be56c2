using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The player's cards, with the ways to sell spare ones.</summary>
public sealed partial class SceneCardList : CardListBase
{
    Routine? show;
    SoldCardEffect? saleEffect;
    bool isSelling;

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        PartsMenu?.SetButtonOn(PARTSMENUTYPE.CARD);
        PartsTitle?.SetTitle(GetHomeText("TITLE_CARDLIST"));
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneID);
        InitializeFilter(0);
        UpdateEP();
        await base.BeforeInitializeScreen();
        UpdateSellSparesButton();
        expiryWarning.Active = RPCPc.CheckEPLimit();
    }

    protected override List<CardParam> GetUnfilteredCards() => RPCCard.GetCardListAll();

    public override void UpdateScene()
    {
        UpdateSellSparesButton();
        SkipAnimation();
        var isSold = CheckDestoryCard();
        // If the detail has moved on to a card of another page, only the merit is animated.
        var soldTile = isSold ? GetCardInformation(currentdetailcardid) : null;
        ResetCurrentCardDetail();
        show = RunGuarded(async () =>
        {
            saleEffect = isSold ? new(effects) : null;
            if (soldTile is not null)
            {
                SoundManager.PlaySE(SE.SellCard);
                skipArea.Show();
                await saleEffect!.DissolveCard(soldTile);
                skipArea.Hide();
            }
            _ = RunGuarded(UpdateSceneAsync);
            if (soldTile is not null)
                await saleEffect!.FlyTo(meritCounter);
            if (isSold)
                await ShowMeritGain();
            else if (!isSelling) // the merit for all spares is updated after the notice
                UpdateEP();
        });
    }

    /// <summary>Any tap ends the animation of a sale. During the sale itself no taps are accepted.</summary>
    public override bool AcceptTap(Node element)
    {
        if (isSelling)
            return false;
        SkipAnimation();
        return !stopupdate || element.Name == "Button_Back";
    }

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.GoHome(PARTSMENUTYPE.CARD);
        return Task.CompletedTask;
    }

    public override Task OnPointerClick(Node element)
    {
        OpenDetailFromGrid(element);
        return Task.CompletedTask;
    }

    public override Task OnLongPress(Node element)
    {
        OpenDetailFromGrid(element);
        return Task.CompletedTask;
    }

    void OpenMeritScreen()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneMomo);
    }

    void OpenShop()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.GoHome(PARTSMENUTYPE.SHOP);
    }

    void OpenSellScreen()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.SetScene(SceneName.SceneCardsSelectDestroy);
    }

    void ConfirmSaleOfSpares()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneCardsDestroy, new CardsDestroyParams
        {
            sceneid = SceneID, title = GetHomeText("TITLE_DESTROY_CARDS"), message = GetHomeText("MESSAGE_DESTROY_CARDS"),
            action = _ => RunGuarded(OnDestroyCards),
        });
    }

    /// <summary>Only copies that no deck can use are spare.</summary>
    void UpdateSellSparesButton() => sellSparesButton.Interactable = RPCCard.CheckTotalDestroyPoint();

    async Task OnDestroyCards()
    {
        isSelling = true;
        try
        {
            // Only the next login shows whether an unanswered sale went through.
            await OpenTitleOnFailure(RPCCard.DestroyCardsAsync());
            await DialogManager.SetCommonAsync("DESTROY_CARDS_COMPLETE");
        }
        finally
        {
            isSelling = false;
        }
        SoundManager.PlaySE(SE.SellCard);
        UpdateSellSparesButton();
        saleEffect = new(effects);
        show = RunGuarded(ShowMeritGain);
    }

    async Task ShowMeritGain()
    {
        UpdateEP();
        await saleEffect!.Burst(meritCounter);
        saleEffect = null;
    }

    /// <summary>Skips the animation: everything jumps to its final state.</summary>
    void SkipAnimation()
    {
        if (show is { IsDone: false })
        {
            show.Stop();
            RunGuarded(UpdateSceneAsync);
            UpdateEP();
        }
        skipArea.Hide();
        saleEffect?.Node.Destroy();
        (show, saleEffect) = (null, null);
    }
}
