namespace Morvesk;

/// <summary>Draw tickets held.</summary>
public sealed class gacha_ticket : IDataPool
{
    public int ticket_id;
    public int ticket_num;
}
