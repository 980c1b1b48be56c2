namespace Morvesk;

/// <summary>An opponent to practise against.</summary>
public sealed class practice_list : IDataPool
{
    public int general_card_id; // leader of the opponent
    public int enemy_deck_id; // EnemyDeck id
    public int open_num;
    public int new_flg; // not 0: NEW mark
}
