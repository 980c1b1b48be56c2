namespace Morvesk;

/// <summary>Outcome of a purchase in the shop.</summary>
public sealed class buy_result
{
    public int shop_item_id;
    public int buy_possible; // not 0: can be bought
    public int buy_count;
    public pack_card_list[] card_list = []; // one per pack
}

/// <summary>The cards of one pack.</summary>
public sealed class pack_card_list
{
    public int[] card_ids = [];
}
