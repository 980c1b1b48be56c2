namespace Morvesk;

/// <summary>Outcome of claiming rewards.</summary>
public sealed class received_items
{
    public int over_possess; // refused: the player has too many
    public int expire; // refused: the claim came too late
    public int error;
    public item[] items = [];
}

/// <summary>A quantity of one item.</summary>
public sealed class item
{
    public int item_id;
    public int item_type;
    public int item_num;
}
