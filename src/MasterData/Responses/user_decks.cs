namespace Morvesk;

/// <summary>A deck of the player.</summary>
public sealed class user_decks : IDataPool
{
    public int deck_id;
    public string deck_name = "";
    public int general_card_id; // 0 = none
    public int[] deck_card_ids = [];
    public int[] adjutant_general_card_ids = []; // sub-leaders
    public int sleeve;
}
