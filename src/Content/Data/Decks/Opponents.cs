using Morvesk.Content.Data.Computer;
using staticdata;

namespace Morvesk.Content.Data.Decks;

/// <summary>The computer's decks: for each leader an easy, an ordinary and a hard one.</summary>
static class Opponents
{
    const int FreeBattle = 1;

    static readonly Opponent[] All =
    [
        new("Xiang Yu", PlayStyle.Bold,
            new("First Riders", "Ji Bu",
                "3 Wu River Boatmen, 3 Chu Spearmen, 3 Chu Lancers, 2 Heralds of Victory, 3 Black Steed Riders, 3 Sword Dancers, "
                + "3 Cauldron Breakers, 3 Yunmeng Hunters, 2 Horse Traders, 3 Caravan Guard, 2 Tower Ship"),
            new("Sunk Boats", "Fan Zeng",
                "3 Cauldron Breakers, 3 Wu River Boatmen, 3 Sons of the River, 2 Xiang Zhuang, 2 Cauldron of Rice, 2 Fire Boat, 2 Sun Jian, "
                + "2 Zhongli Mo, Qu Yuan, Raiders of Pengcheng, Songs of Chu, 2 Chu Spearmen, 3 Drummers, 3 Hired Spears"),
            new("The Hegemon", "Sun Shangxiang",
                "2 Ying Bu, 2 Long Ju, Sun Ce, Lu Bu, 3 Raiders of Pengcheng, 3 Storm Vanguard, 3 Chu Spearmen, 2 Horse Traders, "
                + "Cauldron of Rice, 2 Zhongli Mo, 3 Heralds of Victory, 2 Fan Zeng, 2 Horse Tamers, 3 Xiang Zhuang")),

        new("Yu Ji", PlayStyle.Steady,
            new("Camp Songs", "Ximen Bao",
                "3 Chu Spearmen, 3 Hired Spears, 3 Sword Dancers, 3 Chu Lancers, 3 Yunmeng Hunters, 3 Cauldron Breakers, 3 Caravan Guard, "
                + "3 Ji Bu, 2 Tower Ship, 2 Drummers, 2 Hundred Thousand Arrows"),
            new("Fire on the Water", "Sun Shangxiang",
                "3 Fire Archers, 3 Fire Boat, 2 Hundred Thousand Arrows, Zhou Yu, 2 Gan Ning, Huan Chu, Tower Ship, 3 Yunmeng Hunters, "
                + "2 Heralds of Victory, Fan Zeng, Hired Spears, 2 Burning Oxen, 2 Militia, 3 Wu River Boatmen, 3 Chu Spearmen"),
            new("The Last Dance", "Fan Zeng",
                "3 Sword Dancers, 2 Xiang Zhuang, 2 Songs of Chu, 2 Yunmeng Hunters, Ying Bu, Ji Bu, Sun Ce, 2 Taishi Ci, 3 Chu Lancers, 2 Xi Shi, "
                + "3 Hired Spears, 3 Chu Spearmen, 2 Sun Jian, 3 Long Ju")),

        new("Liu Bang", PlayStyle.Steady,
            new("Village Feast", "Ji Xin",
                "3 Village Volunteers, 3 Han Spearmen, 3 Shield Brothers, 3 Han Swordsmen, 3 Grain Porters, Field Physicians, 3 Han Archers, "
                + "3 Han Scouts, 2 Border Riders, 3 Caravan Guard, 3 Guan Ping"),
            new("Sworn Brothers", "Xiao He",
                "Liu Bei, Guan Yu, Zhang Fei, Sworn Band, Militia, 2 War Drum, 2 Border Riders, 2 Hired Spears, 2 Han Archers, "
                + "White Feather Guard, 2 Han Swordsmen, 3 Village Volunteers, 3 Jiang Wei, 3 Yellow Turbans, 2 Red Hare, 3 Guan Ping"),
            new("Great Wind", "Xiao He",
                "Han Xin, Zhao Yun, Fan Kuai, Huo Qubing, Wei Yan, 3 Han Scouts, 2 Shield Brothers, 2 Guan Ying, 3 Han Spearmen, 2 Han Swordsmen, "
                + "2 Xiongnu Outriders, 3 Border Riders, 2 Red Hare, 2 Jiang Wei, Chen Ping, 3 Village Volunteers")),

        new("Zhuge Liang", PlayStyle.Careful,
            new("The Straw Hut", "Ximen Bao",
                "3 Village Volunteers, 3 Han Spearmen, 3 Han Swordsmen, 3 Han Archers, 3 Repeating Crossbows, 3 Grain Porters, 2 Ox Caravan, "
                + "3 Shield Brothers, 2 Field Physicians, 3 Border Riders, 2 Hundred Thousand Arrows"),
            new("Wooden Oxen", "Lu Jia",
                "3 Ox Caravan, 3 Repeating Crossbows, 2 Jiang Wei, Wei Yan, 2 Huang Zhong, 2 Mohist Engineers, 2 Plank Road Builders, "
                + "2 Burning Oxen, 3 Han Scouts, 2 Militia, 3 Village Volunteers, 2 Empty Fort, 2 Zhang Fei, Han Archers"),
            new("East Wind", "Lu Jia",
                "2 Fan of the East Wind, 2 Pang Tong, Zhao Yun, 2 Zhang Fei, 3 Plank Road Builders, 2 Huang Zhong, 2 White Feather Guard, "
                + "Wei Yan, 2 Shield Brothers, 3 Jiang Wei, 3 Han Scouts, 2 Border Riders, Li Guang, Han Archers, 3 Han Spearmen")),

        new("Ying Zheng", PlayStyle.Steady,
            new("Border Garrison", "Ximen Bao",
                "3 Qin Conscripts, 3 Qin Halberdiers, 3 Wall Builders, 3 Qin Crossbows, 3 Siege Bow, 3 Court Inspectors, 2 Gate Chariots, "
                + "2 Stone Thrower, 3 Caravan Guard, 3 Hired Spears, 2 Battering Ram"),
            new("Terracotta", "Shang Yang",
                "3 Terracotta Wardens, 2 Zhang Han, Black Armour Guard, 2 Stone Thrower, Siege Tower, Bai Qi, 2 Qin Halberdiers, 3 Militia, "
                + "3 Drill Masters, 3 Qin Conscripts, 3 Qin Crossbows, 3 Spiked Shields, 3 Tax Collectors"),
            new("Ten Thousand Ages", "Shang Yang",
                "Bai Qi, 2 Qin Crossbows, 2 Li Si, 2 Overseers, 3 Siege Tower, 2 Wang Ben, 2 Watchtower Guard, Zhang Yi, "
                + "2 Qin Conscripts, 2 Zhang Han, 3 Wall Builders, 2 Stone Thrower, 3 Qin Halberdiers, 3 Spiked Shields")),

        new("Wang Jian", PlayStyle.Careful,
            new("Old Soldiers", "Ximen Bao",
                "3 Qin Conscripts, 3 Qin Halberdiers, 3 Court Inspectors, 3 Hired Spears, 3 Caravan Guard, 3 Meng Ao, 3 Qin Crossbows, "
                + "3 Siege Bow, 3 Spiked Shields, 3 Wall Builders"),
            new("Siege of Handan", "Xu Fu",
                "3 Siege Bow, 2 Stone Thrower, 2 Battering Ram, Wang Ben, 2 Hundred Thousand Arrows, 3 Gate Chariots, 3 Overseers, "
                + "2 Qin Conscripts, 3 Northern Outriders, 3 Watchtower Guard, 3 Terracotta Wardens, 3 Hired Spears"),
            new("Six Hundred Thousand", "Shang Yang",
                "Bai Qi, 2 Black Armour Guard, 2 Pressgang, 2 Zhang Han, 2 Sima Cuo, 3 Qin Conscripts, Siege Bow, 3 Militia, 2 Overseers, "
                + "3 Qin Halberdiers, 2 Drill Masters, 3 Li Xin, Siege Tower, Wang Ben, 2 Terracotta Wardens")),

        new("Cao Cao", PlayStyle.Bold,
            new("Northern Levy", "Ximen Bao",
                "3 Camp Farmers, 3 Wei Spearmen, 3 Tunnel Diggers, 3 Wei Light Horse, 3 Steppe Archers, 3 Wuhuan Riders, 3 Wei Archers, "
                + "3 Turncoats, 2 Bandit Hunters, 2 Xu Huang, 2 Hundred Thousand Arrows"),
            new("Tigers and Leopards", "Guo Jia",
                "3 Tiger and Leopard Riders, 2 Xiahou Yuan, 2 Xiahou Dun, 3 Parthian Shots, 3 Wei Light Horse, 2 Camp Farmers, "
                + "3 Wei Spearmen, 3 Xu Huang, 3 Horse Traders, 3 Xiongnu Outriders, 3 Steppe Archers"),
            new("Plums Ahead", "Xun Yu",
                "Zhang Liao, 2 Xu Chu, 3 Tiger Guard, 2 Zhen Ji, 2 Wu Qi, Jia Xu, 3 Wei Spearmen, 3 Battlefield Looters, "
                + "3 Bandit Hunters, Pang Juan, Xiahou Yuan, 2 Xu Huang, 3 Wei Archers, 3 Camp Farmers")),

        new("Sima Yi", PlayStyle.Careful,
            new("Cabbage and Spears", "Ximen Bao",
                "3 Camp Farmers, 3 Wei Spearmen, 3 Wei Archers, 3 Hired Spears, 3 Caravan Guard, 3 Bandit Hunters, 3 Turncoats, "
                + "3 Steppe Archers, 3 Battlefield Looters, 3 Tunnel Diggers"),
            new("The Closed Gate", "Xun Yu",
                "Dian Wei, 2 Tiger Guard, 2 Wu Qi, 2 Caravan Guard, 2 Mohist Engineers, 2 Camp Farmers, 3 Hired Spears, 3 Militia, "
                + "3 Tiger and Leopard Riders, Wandering Monks, Empty Fort, 3 Wei Spearmen, 3 Wei Archers, 2 Bandit Hunters"),
            new("I Only Waited", "Guo Jia",
                "Dian Wei, 2 Jia Xu, 2 Zhen Ji, 2 Wei Archers, 2 Thunder Carts, 2 Wu Qi, 3 Tunnel Diggers, 3 Spies, "
                + "3 Camp Farmers, 2 Bandit Hunters, 3 Lord Xinling, 3 Xu Chu, 2 Xu Huang")),
    ];

    public static void Fill(DATAPOOL pool) => pool.sd_EnemyDeck =
        [.. All.SelectMany((opponent, index) => opponent.Decks.Select((deck, step) => ToRecord(pool, opponent, deck, step + 1, index * 3 + step)))];

    static EnemyDeck ToRecord(DATAPOOL pool, Opponent opponent, DeckList deck, int difficulty, int number)
    {
        var leader = DeckList.GetCardId(opponent.Leader);
        return new()
        {
            ID = leader * 10 + difficulty, name = deck.Name, type = FreeBattle, difficulty = difficulty,
            general_card_id = leader, adjutant_general_card_ids = [DeckList.GetCardId(deck.SubLeader)], deck = deck.CardIds,
            pattern_id = difficulty switch { 1 => PlayStyle.Green, 2 => opponent.PlayStyleId, _ => PlayStyle.ExpertOffset + opponent.PlayStyleId },
            rank_id = difficulty * 4, open_num = difficulty - 1,
            sleeve = pool.sd_ItemSleeve[number % pool.sd_ItemSleeve.Length].ID, emblem = pool.sd_ItemEmblem[number % pool.sd_ItemEmblem.Length].ID,
            title = pool.sd_ItemTitle[number % (pool.sd_ItemTitle.Length - 1)].ID, // the last one means no title
        };
    }

    sealed record Opponent(string Leader, int PlayStyleId, params DeckList[] Decks);
}
