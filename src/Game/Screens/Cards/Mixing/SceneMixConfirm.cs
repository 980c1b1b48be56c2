namespace Morvesk;

/// <summary>Asks before treasures are spent, and shows the chance. Its argument is <see cref="MixConfirmParams"/>.</summary>
public sealed class SceneMixConfirm : SceneBase
{
    readonly Node rows;
    readonly Text rateText;
    readonly Text warning;
    readonly RankGauge gauge;

    MixConfirmParams? callback;

    public SceneMixConfirm(Node node) : base(node)
    {
        var window = Window("Mix these?", 640);
        window.CloseButton(Cancel);
        var footer = window.Content.Bottom(92).Row();
        footer.DarkButton("Button_Cancel", "Wait", "", Cancel, width: 200);
        footer.GoldButton("Button_Ok", "Mix", "burning", Mix, width: 300);
        gauge = new(window.Content.Bottom(34).Gauge("gold", 440));
        rateText = window.Content.Bottom(44, gap: 0).Label("", 30);
        warning = window.Content.Bottom(62).Note("").Aligned(TextAlign.Center);
        rows = window.Content.RemainingSpace().Column(gap: 2).At(Anchor.Top);
    }

    protected override Task BeforeInitializeScreen()
    {
        callback = Argument as MixConfirmParams;
        if (callback is not { cards.Length: > 0 })
            throw new Failure("cards none");
        foreach (var card in callback.cards.OrderByDescending(card => card.card_id))
            new RarityPrice(rows).SetMix(card.card_id, card.card_num);
        new RarityPrice(rows).SetMixResult(callback.cards.Sum(card => card.card_num));
        warning.Value = "The copies are spent, even if it fails.\n" + Stage.RPCDeck.CountDecksThatNeed([.. callback.cards, new() { card_id = callback.baseId, card_num = 1 }]) switch
        {
            0 => "No deck needs them.",
            1 => "One deck may lack cards then.",
            var decks => $"{decks} decks may lack cards then.",
        };
        rateText.Value = $"{GetHomeText("MIX_SUCCESS_RATE")} {callback.rate / 100}%";
        gauge.SetValue(callback.rate / 10000f);
        return Task.CompletedTask;
    }

    void Mix()
    {
        SoundManager.PlaySE(SE.Accept);
        callback!.action?.Invoke("Button_Ok");
        SceneManager.RemoveScene(SceneID);
    }
}
