using R3;

namespace Morvesk;

/// <summary>One deck, and all that can be done with it.</summary>
public sealed partial class SceneDeckDetail : SceneBase
{
    /// <summary>Shades of jade and vermilion that are readable on lacquer.</summary>
    public static readonly Color FinishedColour = Color.Hex(0x8FD9B6), UnfinishedColour = Color.Hex(0xFF8F6B);

    DeckInformationParam deckInfo = null!;
    IDisposable? bindings;

    protected override async Task BeforeInitializeScreen()
    {
        deckInfo = Argument as DeckInformationParam ?? throw new Failure("SceneDeckDetail(Argument)");
        codeButton.Interactable = deckInfo.GetIDS().Count == PlayableDeck.Size;
        bindings = Disposable.Combine(
            deckInfo.deckname.Subscribe(name => nameText.Value = name),
            deckInfo.sleeveid.Skip(1).Subscribe(id => RunGuarded(() => ShowSleeve(id))));

        costGraph.Initialize();
        costGraph.UpdateGraph(deckInfo.GetIDS());
        UpdateCount();
        var leader = Data.Card.GetCardData(deckInfo.deckparam.general_card_id);
        leaderText.Value = leader?.name ?? "";
        playStyleText.Value = RPCCard.GetLeaderData(deckInfo.deckparam.general_card_id)?.description ?? "";
        await ShowSleeve(deckInfo.sleeveid.Value);
        if (leader is not null)
            await leaderImage.Show(leader, facesRight: true);
    }

    void Open(string screen, object argument)
    {
        SoundManager.PlaySE(SE.Accept);
        SceneManager.AddScene(screen, argument);
    }

    void Edit()
    {
        SoundManager.PlaySE(SE.Accept);
        SceneManager.SetScene(SceneName.SceneDeckChange, RPCDeck.GetChangeDeck(deckInfo.GetDeckID()));
    }

    void ChangeName()
    {
        SoundManager.PlaySE(SE.Accept);
        AskForName(deckInfo.deckname.Value);
    }

    async Task Share()
    {
        SoundManager.PlaySE(SE.Accept);
        await RPCDeck.CreateDeckCodeAsync(deckInfo.GetDeckID());
        SceneManager.AddScene(SceneName.SceneOutputDeckCode);
    }

    async Task ConfirmDelete()
    {
        SoundManager.PlaySE(SE.Accept);
        if (await DialogManager.SetCommonAsync("DECK_CHECK_DELETE") == DialogChoice.Right)
            await Delete();
    }

    protected override void OnDestroy() => bindings?.Dispose();

    void UpdateCount()
    {
        var count = deckInfo.GetIDS().Count;
        countText.Value = GetHomeText("DECK_VIEW_NUM", count, PlayableDeck.Size);
        countText.Tint = count == PlayableDeck.Size ? FinishedColour : UnfinishedColour;
    }

    async Task ShowSleeve(int sleeveid)
    {
        if (RPCDeck.GetSleeveData(sleeveid) is { } sleeve)
            await sleeveImage.Load(sleeve.AssetBundle(), sleeve.Asset());
    }

    void AskForName(string name) => SceneManager.AddScene(SceneName.SceneInputText, new ParamInputText
    {
        title = GetHomeText("TITLE_DECK_CHANGENAME"), message1 = GetHomeText("MESSAGE_DECK_CHANGENAME"), message2 = GetHomeText("MAX_DECK_CHANGENAME", SceneDeckChange.MAX_DECK_NAME_LENGTH),
        limitnum = SceneDeckChange.MAX_DECK_NAME_LENGTH, holdertext = name, action = text => RunGuarded(() => SaveDeckName(text)),
    });

    async Task SaveDeckName(string newname)
    {
        if (newname.Length == 0 || newname == deckInfo.deckname.Value)
            return;
        CommonParams.setdeckname = true;
        try
        {
            await RPCs.DeckNameUpdateAsync(deckInfo.GetDeckID(), newname);
            RPCDeck.UpdateProperty();
        }
        catch (ReportedFailure failure) when (failure.Message == "DECK_NAME_ERROR")
        {
            AskForName(newname);
        }
        finally
        {
            CommonParams.setdeckname = false;
        }
    }

    async Task Delete()
    {
        await RPCs.DeckDeleteAsync(deckInfo.deckparam);
        canvasGroup.Opacity = 0;
        await DialogManager.SetCommonAsync("DECK_COMPLETE_DELETE");
        SceneManager.SetScene(SceneName.SceneSelectDeckMake);
    }
}
