using static Morvesk.ItemKind;

namespace Morvesk;

/// <summary>Buys an item in one of the ways to pay for it. Its price stands above the button.</summary>
public sealed class PartsButtonBuyItem : GameComponent
{
    readonly PartsCost price;
    readonly PushButton button;
    ItemDetail ware = new();
    int type;

    /// <param name="buy">Gets the item and the kind of what is paid.</param>
    public PartsButtonBuyItem(Node parent, Func<ItemDetail, int, Task> buy, float width = 150) : base(parent.Place(width, 122, "Buy"))
    {
        price = new(Node, width);
        price.At(Anchor.Top);
        button = Node.FlatButton("Button_Buy", "-", "", () => buy(ware, type), width).At(Anchor.Bottom);
        Node.Hide();
    }

    /// <summary>Shows it for one way to pay.</summary>
    /// <param name="cidx">Which of the item's prices.</param>
    /// <param name="idx">The item's place in its list, by which the button is named.</param>
    public void UpdateButton(int cidx, ItemDetail data, int idx)
    {
        var cost = data.cost[cidx];
        (ware, type) = (data, cost.item_type);
        var (name, text) = cost.item_type switch
        {
            Merit => ("Button_Material_", "BUTTON_SHOP_HOUMOTSU_LIST"),
            Jade => ("Button_Mp_", "BUTTON_SHOP_BUY_ITEM"),
            Copper => ("Button_Cp_", "BUTTON_SHOP_BUY_ITEM"),
            _ => ("", ""),
        };
        if (name.Length > 0)
            (button.Node.Name, button.Label) = (name + idx, Home(text));
        Run(() => price.InitializeAsync(cost.item_type, 0, cost.cost_num));
        // Who lacks jade is led to where there is some, and merit is asked for later.
        var isAffordable = cost.item_type != Copper || Stage.GetHeldCost(Copper, Copper) >= cost.cost_num;
        button.Interactable = isAffordable && data.buy_possible != 0;
        Node.Show();
    }
}
