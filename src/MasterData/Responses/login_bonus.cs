namespace Morvesk;

/// <summary>Today's login bonus.</summary>
public sealed class login_bonus : IDataPool
{
    public int id; // LoginBonus id
    public int item_id;
    public int item_type;
    public int item_num;
    public int count; // day of the campaign
    public next_login_bonus? next;
}

/// <summary>Tomorrow's login bonus.</summary>
public sealed class next_login_bonus : IDataPool
{
    public int id; // LoginBonus id
    public int item_id;
    public int item_type;
    public int item_num;
    public int count; // day of the campaign
}
