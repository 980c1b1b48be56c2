namespace Morvesk;

/// <summary>A way to pay for packs: the currency, the player's amount, and the price. The whole row is a button.</summary>
public sealed class PartsGachaSelectCost : GameComponent
{
    const float Width = 520, Height = 116;

    readonly PushButton button;
    readonly Image icon;
    readonly Image buttonIcon;
    readonly Text costText;
    readonly Text countText;
    readonly Text priceText;

    public PartsGachaSelectCost(Node parent, Func<Task> choose) : base(parent.Box(Width, Height, "Cost"))
    {
        button = new(Node.Box(Width, Height, "Button_Cost"), "button", ButtonStyle.Flat, "", "", 0, choose);
        button.Node.Tag = ITutorialManager.TUTORIAL_BUTTON;
        icon = button.Node.Picture(68, 68).At(Anchor.Left, 24, 4);
        costText = button.Node.Label("", 26).FitWidth(250).At(Anchor.Left, 108, 20);
        countText = button.Node.Label("", 20).FitWidth(250).At(Anchor.Left, 108, -14);
        priceText = button.Node.Label("", 34).FitWidth(100).At(Anchor.Right, -30, 4);
        buttonIcon = button.Node.Picture(40, 40).At(Anchor.Right, -134, 4);
    }

    public async Task InitializeIconAsync(int type, int id)
    {
        await Data.Item.SetCostIcon(type, id, icon);
        buttonIcon.Sprite = icon.Sprite;
    }

    /// <param name="index">The index among the pack's prices; the button is named after it.</param>
    public void SetCost(int index, int type, int id, int num)
    {
        var held = Stage.GetHeldCost(type, id);
        button.Node.Name = $"Button_Cost_{index}";
        Stage.SetCostText(type, costText);
        countText.Value = GetHomeText("MESSAGE_GACHA_SELECT_COST_4", ShopTextController.EpText(held));
        priceText.Value = ShopTextController.EpText(num);
        // Players who lack jade can tap too, and are offered some.
        button.Interactable = held >= num || type == ItemKind.Jade;
        foreach (var text in (Text[])[costText, countText, priceText])
            text.Tint = button.Interactable ? Colours.Ink : Colours.Disabled;
        icon.IsGrey = buttonIcon.IsGrey = !button.Interactable;
    }
}
