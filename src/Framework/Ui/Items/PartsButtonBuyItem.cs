using static Morvesk.ItemKind;

namespace Morvesk;

/// <summary>A button that buys an item at one of its prices, which is shown above it.</summary>
public sealed class PartsButtonBuyItem : GameComponent
{
    readonly PartsCost price;
    readonly PushButton button;
    ItemDetail item = new();
    int type;

    /// <param name="buy">Receives the item and the type of payment.</param>
    public PartsButtonBuyItem(Node parent, Func<ItemDetail, int, Task> buy, float width = 150) : base(parent.Box(width, 122, "Buy"))
    {
        price = new(Node, width);
        price.At(Anchor.Top);
        button = Node.FlatButton("Button_Buy", "-", "", () => buy(item, type), width).At(Anchor.Bottom);
        Node.Hide();
    }

    /// <summary>Shows the button for one of the item's prices.</summary>
    /// <param name="cidx">Index of the price.</param>
    /// <param name="idx">The item's place in its list, by which the button is named.</param>
    public void UpdateButton(int cidx, ItemDetail data, int idx)
    {
        var cost = data.cost[cidx];
        (item, type) = (data, cost.item_type);
        var (name, text) = cost.item_type switch
        {
            Merit => ("Button_Material_", "BUTTON_SHOP_HOUMOTSU_LIST"),
            Jade => ("Button_Mp_", "BUTTON_SHOP_BUY_ITEM"),
            Copper => ("Button_Cp_", "BUTTON_SHOP_BUY_ITEM"),
            _ => ("", ""),
        };
        if (name.Length > 0)
            (button.Node.Name, button.Label) = (name + idx, GetHomeText(text));
        Run(() => price.InitializeAsync(cost.item_type, 0, cost.cost_num));
        // Players who lack jade are led to where there is some, and merit is checked later.
        var isAffordable = cost.item_type != Copper || Stage.GetHeldCost(Copper, Copper) >= cost.cost_num;
        button.Interactable = isAffordable && data.buy_possible != 0;
        Node.Show();
    }
}
