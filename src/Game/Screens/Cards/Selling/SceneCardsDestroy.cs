namespace Morvesk;

/// <summary>Asks before cards are sold, and shows their merit. Its argument is <see cref="CardsDestroyParams"/>.</summary>
public sealed class SceneCardsDestroy : SceneBase
{
    const float VerticalPadding = 400, RowHeight = 54;

    readonly Window window;
    readonly Text messageText;
    readonly Node rows;
    readonly MeritChange merit;
    readonly PushButton okButton;

    CardsDestroyParams? callback;

    public SceneCardsDestroy(Node node) : base(node)
    {
        window = Window("");
        window.CloseButton(Cancel);
        var footer = window.Content.Bottom(92).Row();
        footer.DarkButton("Button_Cancel", "Keep them", "", Cancel, width: 230);
        okButton = footer.RedButton("Button_Ok", "Sell", "ingot", Sell, width: 270);
        merit = new(window.Content.Bottom(60));
        messageText = window.Content.Top(40).Paragraph().Aligned(TextAlign.Center);
        rows = window.Content.RemainingSpace().Column(gap: 2).At(Anchor.Top);
    }

    protected override async Task BeforeInitializeScreen()
    {
        callback = Argument as CardsDestroyParams;
        var cards = callback?.cards;
        if (SceneManager.GetLastScene() == SceneName.SceneCardList)
        {
            await OpenTitleOnFailure(RPCCard.GetDestroyCardsPointAsync());
            cards = RPCCard.GetDestroyPoint();
        }
        okButton.Interactable = cards is { Length: > 0 };
        window.Title.Value = callback?.title ?? "";
        messageText.Value = callback?.message ?? "";

        cards ??= [];
        window.Height = VerticalPadding + (cards.Length + 1) * RowHeight;
        foreach (var entry in cards.Where(entry => Data.Card.GetRarityData(entry.rarity) is not null).OrderBy(entry => entry.rarity))
            new RarityPrice(rows).SetPrice(entry.rarity, entry.num, entry.sell);
        var total = cards.Sum(entry => entry.sell);
        new RarityPrice(rows).SetResult(total);
        var now = RPCPc.GetCurrentEP();
        merit.Show(now, Math.Min(MeritChange.MaxMerit, now + total));
    }

    void Sell()
    {
        SoundManager.PlaySE(SE.Accept);
        callback?.action?.Invoke(okButton.Node.Name);
        SceneManager.RemoveScene(SceneID);
    }
}
