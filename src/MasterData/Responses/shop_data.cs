namespace Morvesk;

/// <summary>One product's state for a player.</summary>
public sealed class shop_data
{
    public int shop_item_id;
    public int buy_possible; // not 0: can be bought
    public int buy_count;
    public int ticket_num;
    public long time_over; // end of the offer, epoch seconds
    public int shop_master_id;
    public int shop_type_id;
    public int shop_category_id;
    public int shop_title_id;
    public int g_step; // step of a step-up offer
    public int g_substep;
}
