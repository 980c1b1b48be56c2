using staticdata;

namespace Morvesk;

// Leaders, and their opponents for practice.
public sealed partial class RPCCard
{
    const int FreeBattle = 1;

    /// <summary>The leaders that the player owns.</summary>
    public List<Leader> GetLeaderList() => [.. SD.sd_Leader.Where(leader => GetUserCard(leader.card_id) is not null)];

    /// <param name="leaderid">Id of the leader's card.</param>
    public Leader? GetLeaderData(int leaderid) => Array.Find(SD.sd_Leader, leader => leader.card_id == leaderid);

    public practice_list? GetPracticeList(int leaderid, int deckid) =>
        DATA.practice_list?.FirstOrDefault(entry => entry.general_card_id == leaderid && entry.enemy_deck_id == deckid);

    /// <summary>The opponents of free battles, as leaders with the ids of their decks.</summary>
    public List<Leader> GetFreeBattleEnemyList() =>
    [
        .. from deck in SD.sd_EnemyDeck
           where deck.type == FreeBattle && GetPracticeList(deck.general_card_id, deck.ID) is not null
           orderby deck.general_card_id
           let leader = GetLeaderData(deck.general_card_id)
           where leader is not null
           select new Leader
           {
               ID = deck.ID,
               card_id = deck.general_card_id,
               name = deck.name,
               leader_gra_id = leader.leader_gra_id,
               deck_gra_id = leader.deck_gra_id,
               description = leader.description,
           },
    ];

    public int GetFreeBattleDifficulty(int enemyid) => EnemyDeck(enemyid)?.difficulty ?? 1;

    public bool GetFreeBattleIsNew(int enemyid) =>
        EnemyDeck(enemyid) is { } deck && GetPracticeList(deck.general_card_id, deck.ID) is { new_flg: not 0 };

    EnemyDeck? EnemyDeck(int id) => Array.Find(SD.sd_EnemyDeck, deck => deck.ID == id);
}
