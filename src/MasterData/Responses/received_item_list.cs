namespace Morvesk;

/// <summary>An entry in the history of received items.</summary>
public sealed class received_item_list : IDataPool
{
    public int item_type;
    public int item_id;
    public int item_num;
    public int received_type; // HistoryMessage id
    public int create_time; // epoch seconds
}
