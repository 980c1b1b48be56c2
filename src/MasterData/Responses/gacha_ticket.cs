namespace Morvesk;

/// <summary>The player's draw tickets.</summary>
public sealed class gacha_ticket : IDataPool
{
    public int ticket_id;
    public int ticket_num;
}
