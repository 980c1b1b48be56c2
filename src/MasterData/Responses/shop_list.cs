namespace Morvesk;

/// <summary>A shop listing.</summary>
public sealed class shop_list
{
    public int shop_master_id;
    public int shop_type_id;
    public int shop_category_id;
}
