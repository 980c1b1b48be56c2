namespace Morvesk;

/// <summary>Asks before one copy of a card is sold. Its argument is a <see cref="CardConfirm"/>.</summary>
public sealed class SceneCardConfirm : SceneBase
{
    readonly Window window;
    readonly Text confirmText;
    readonly MeritChange merit;

    CardConfirm? cardConfirm;

    public SceneCardConfirm(Node node) : base(node)
    {
        window = Window("", 440);
        window.CloseButton(Cancel);
        var footer = window.Content.Bottom(92).Row();
        footer.DarkButton("Button_Cancel", "Keep it", "", Cancel, width: 230);
        footer.RedButton("Button_Ok", "Sell", "ingot", Sell, width: 270);
        merit = new(window.Content.Bottom(64));
        confirmText = window.Content.RemainingSpace().Paragraph().Aligned(TextAlign.Center);
    }

    protected override Task BeforeInitializeScreen()
    {
        cardConfirm = Argument as CardConfirm ?? new();
        window.Title.Value = GetHomeText("TITLE_CARD_CONFIRM_DESTROY");
        confirmText.Value = GetHomeText("MESSAGE_CARD_CONFIRM_DESTROY", cardConfirm.name, cardConfirm.decks);
        merit.Show(cardConfirm.nowvalue, cardConfirm.newvalue);
        return Task.CompletedTask;
    }

    void Sell()
    {
        cardConfirm!.listener?.Invoke();
        SceneManager.RemoveScene(SceneID);
    }
}
