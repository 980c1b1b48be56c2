namespace Morvesk;

/// <summary>Copies of one card that the player owns.</summary>
public sealed class user_cards : IDataPool
{
    public int card_id;
    public int card_num;
    public int protection; // 1 = cannot be sold
}
