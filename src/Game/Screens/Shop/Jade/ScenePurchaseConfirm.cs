namespace Morvesk;

/// <summary>Shows how much of the player's jade was bought and how much was free.</summary>
public sealed class ScenePurchaseConfirm : SceneBase
{
    readonly Text totalText;
    readonly Text paidText;
    readonly Text freeText;

    public ScenePurchaseConfirm(Node node) : base(node)
    {
        var window = Window("Your jade", 378);
        window.CloseButton(Cancel);
        paidText = AddAmount("Bought with play money", 25);
        freeText = AddAmount("Given to you, spent first", 25);
        window.Content.Top(16, gap: 4).Picture("divider", 480, 16);
        totalText = AddAmount("In your purse", 30);

        Text AddAmount(string what, float size)
        {
            var line = window.Content.Top(56, gap: 4);
            line.Label(what, size).At(Anchor.Left, 16);
            return line.Label("", size + 4).At(Anchor.Right, -16);
        }
    }

    protected override async Task BeforeInitializeScreen()
    {
        try
        {
            await RPCs.GetPurchaseDetails();
            (Argument as ParamPurchaseConfirm)?.updateMoney();
            PartsProfile?.UpdateMoney();
        }
        catch (ReportedFailure failure) when (failure is not SceneTitleException)
        {
            // The player has seen the error, and gets the last known amounts.
        }
        TextUpdate();
    }

    void TextUpdate()
    {
        var held = DATA.details ?? new();
        totalText.Value = GetHomeText("PURCHASE_CONFIRM_VALUE_1", ShopTextController.MpText(held.hasCoins));
        paidText.Value = GetHomeText("PURCHASE_CONFIRM_VALUE_2", ShopTextController.MpText(held.hasPaidCoins));
        freeText.Value = GetHomeText("PURCHASE_CONFIRM_VALUE_3", ShopTextController.MpText(held.hasFreeCoins));
    }
}
