using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The player's cards, with the ways to sell spare ones.</summary>
public sealed partial class SceneCardList : CardListBase
{
    Routine? show;
    SoldLight? light;
    bool isDestroyCards;

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        PartsMenu?.SetButtonOn(PARTSMENUTYPE.CARD);
        PartsTitle?.SetTitle(Home("TITLE_CARDLIST"));
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneID);
        InitializeFilter(0);
        UpdateEP();
        await base.BeforeInitializeScreen();
        UpdateDestroyButton();
        limitSign.Active = RPCPc.CheckEPLimit();
    }

    public override void UpdateScene()
    {
        UpdateDestroyButton();
        EndShow();
        var isSold = CheckDestoryCard();
        // If the detail has moved on to a card of another page, only the merit is animated.
        var sold = isSold ? GetCardInformation(currentdetailcardid) : null;
        ResetCurrentCardDetail();
        show = Launch(async () =>
        {
            light = isSold ? new(effects) : null;
            if (sold is not null)
            {
                SoundManager.PlaySE(SE.GiveUpCard);
                maskAnimation.Show();
                await light!.Rise(sold);
                maskAnimation.Hide();
            }
            _ = Launch(UpdateSceneAsync);
            if (sold is not null)
                await light!.FlyTo(sellTarget);
            if (isSold)
                await Arrive();
            else if (!isDestroyCards) // the merit for all spares is updated after the notice
                UpdateEP();
        });
    }

    /// <summary>Any tap ends the animation of a sale. During the sale itself no taps are accepted.</summary>
    public override bool BeforeTap(Node element)
    {
        if (isDestroyCards)
            return false;
        EndShow();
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
        ChooseCard(element);
        return Task.CompletedTask;
    }

    public override Task OnLongPress(Node element)
    {
        ChooseCard(element);
        return Task.CompletedTask;
    }

    void ShowMerit()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneMomo);
    }

    void GoShopping()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.GoHome(PARTSMENUTYPE.SHOP);
    }

    void SellSome()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.SetScene(SceneName.SceneCardsSelectDestroy);
    }

    void SellSpares()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneCardsDestroy, new CardsDestroyParams
        {
            sceneid = SceneID, title = Home("TITLE_DESTROY_CARDS"), message = Home("MESSAGE_DESTROY_CARDS"), action = _ => Launch(OnDestroyCards),
        });
    }

    /// <summary>Only copies that no deck can use are spare.</summary>
    void UpdateDestroyButton() => destroyButton.Interactable = RPCCard.CheckTotalDestroyPoint();

    async Task OnDestroyCards()
    {
        isDestroyCards = true;
        try
        {
            // Only the next login shows whether an unanswered sale went through.
            await OrTitle(RPCCard.DestroyCardsAsync());
            await DialogManager.SetCommonAsync("DESTROY_CARDS_COMPLETE");
        }
        finally
        {
            isDestroyCards = false;
        }
        SoundManager.PlaySE(SE.GiveUpCard);
        UpdateDestroyButton();
        light = new(effects);
        show = Launch(Arrive);
    }

    async Task Arrive()
    {
        UpdateEP();
        await light!.Burst(sellTarget);
        light = null;
    }

    /// <summary>Skips the animation: everything jumps to its final state.</summary>
    void EndShow()
    {
        if (show is { IsDone: false })
        {
            show.Stop();
            Launch(UpdateSceneAsync);
            UpdateEP();
        }
        maskAnimation.Hide();
        light?.Node.Destroy();
        (show, light) = (null, null);
    }
}
