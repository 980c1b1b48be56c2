using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The player's cards, and what he can do with those that he has too often.</summary>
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
        // Whoever has leafed on to a card of another page sees only its merit arrive.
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
            else if (!isDestroyCards) // what all spares bring is told after the notice
                UpdateEP();
        });
    }

    /// <summary>Any tap ends the show of a sale. During the sale itself nothing else can be done.</summary>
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

    /// <summary>Only what no deck can use is spare.</summary>
    void UpdateDestroyButton() => destroyButton.Interactable = RPCCard.CheckTotalDestroyPoint();

    async Task OnDestroyCards()
    {
        isDestroyCards = true;
        try
        {
            // Whether an unanswered sale has happened only the next login tells.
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

    /// <summary>The player has seen enough: all stands as it will be.</summary>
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
