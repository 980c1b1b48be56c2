using R3;

namespace Morvesk;

/// <summary>One deck, and all that can be done with it.</summary>
public sealed partial class SceneDeckDetail : SceneBase
{
    /// <summary>Jade and vermilion as they can be read on lacquer.</summary>
    public static readonly Color Finished = Color.Hex(0x8FD9B6), Unfinished = Color.Hex(0xFF8F6B);

    DeckInformationParam deckinfo = null!;
    IDisposable? bindings;

    protected override async Task BeforeInitializeScreen()
    {
        deckinfo = Argument as DeckInformationParam ?? throw new Failure("SceneDeckDetail(Argument)");
        buttonoutputcode.Interactable = deckinfo.GetIDS().Count == PlayableDeck.Size;
        bindings = Disposable.Combine(
            deckinfo.deckname.Subscribe(name => textname.Value = name),
            deckinfo.sleeveid.Skip(1).Subscribe(id => Launch(() => ShowSleeve(id))));

        costgraph.Initialize();
        costgraph.UpdateGraph(deckinfo.GetIDS());
        WriteCount();
        var leader = Data.Card.GetCardData(deckinfo.deckparam.general_card_id);
        textleader.Value = leader?.name ?? "";
        textplay.Value = RPCCard.GetLeaderData(deckinfo.deckparam.general_card_id)?.description ?? "";
        await ShowSleeve(deckinfo.sleeveid.Value);
        if (leader is not null)
            await imageleader.Show(leader, right: true);
    }

    void Open(string screen, object argument)
    {
        SoundManager.PlaySE(SE.Accept);
        SceneManager.AddScene(screen, argument);
    }

    void Edit()
    {
        SoundManager.PlaySE(SE.Accept);
        SceneManager.SetScene(SceneName.SceneDeckChange, RPCDeck.GetChangeDeck(deckinfo.GetDeckID()));
    }

    void ChangeName()
    {
        SoundManager.PlaySE(SE.Accept);
        AskName(deckinfo.deckname.Value);
    }

    async Task Share()
    {
        SoundManager.PlaySE(SE.Accept);
        await RPCDeck.CreateDeckCodeAsync(deckinfo.GetDeckID());
        SceneManager.AddScene(SceneName.SceneOutputDeckCode);
    }

    async Task AskToDelete()
    {
        SoundManager.PlaySE(SE.Accept);
        if (await DialogManager.SetCommonAsync("DECK_CHECK_DELETE") == DialogChoice.Right)
            await Delete();
    }

    protected override void OnDestroy() => bindings?.Dispose();

    void WriteCount()
    {
        var count = deckinfo.GetIDS().Count;
        textnum.Value = Home("DECK_VIEW_NUM", count, PlayableDeck.Size);
        textnum.Tint = count == PlayableDeck.Size ? Finished : Unfinished;
    }

    async Task ShowSleeve(int sleeveid)
    {
        if (RPCDeck.GetSleeveData(sleeveid) is { } sleeve)
            await imagesleeve.Load(sleeve.AssetBundle(), sleeve.Asset());
    }

    void AskName(string name) => SceneManager.AddScene(SceneName.SceneInputText, new ParamInputText
    {
        title = Home("TITLE_DECK_CHANGENAME"), message1 = Home("MESSAGE_DECK_CHANGENAME"), message2 = Home("MAX_DECK_CHANGENAME", SceneDeckChange.MAX_DECK_NAME_LENGTH),
        limitnum = SceneDeckChange.MAX_DECK_NAME_LENGTH, holdertext = name, action = text => Launch(() => SaveDeckName(text)),
    });

    async Task SaveDeckName(string newname)
    {
        if (newname.Length == 0 || newname == deckinfo.deckname.Value)
            return;
        CommonParams.setdeckname = true;
        try
        {
            await RPCs.DeckNameUpdateAsync(deckinfo.GetDeckID(), newname);
            RPCDeck.UpdateProperty();
        }
        catch (ReportedFailure failure) when (failure.Message == "DECK_NAME_ERROR")
        {
            AskName(newname);
        }
        finally
        {
            CommonParams.setdeckname = false;
        }
    }

    async Task Delete()
    {
        await RPCs.DeckDeleteAsync(deckinfo.deckparam);
        canvasgroup.Opacity = 0;
        await DialogManager.SetCommonAsync("DECK_COMPLETE_DELETE");
        SceneManager.SetScene(SceneName.SceneSelectDeckMake);
    }
}
