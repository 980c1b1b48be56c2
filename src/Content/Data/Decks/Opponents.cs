using Morvesk.Content.Data.Computer;
using staticdata;

namespace Morvesk.Content.Data.Decks;

/// <summary>The computer's decks: for each leader an easy, an ordinary and a hard one.</summary>
static class Opponents
{
    const int FreeBattle = 1;

    static readonly Opponent[] All =
    [
        new("Xiang Yu", Temper.Bold,
            new("First Riders", "Ji Bu",
                "3 Wu River Boatmen, 3 Chu Spearmen, 3 Chu Lancers, 2 Heralds of Victory, 3 Black Steed Riders, 3 Sword Dancers, "
                + "3 Cauldron Breakers, 3 Yunmeng Hunters, 2 Horse Traders, 3 Caravan Guard, 2 Tower Ship"),
            new("Sunk Boats", "Fan Zeng",
                "2 Chu Lancers, 3 Black Steed Riders, 3 Raiders of Pengcheng, 3 Cauldron Breakers, 3 Sword Dancers, 2 Heralds of Victory, "
                + "2 Storm Vanguard, 2 Long Ju, 2 Xiang Zhuang, 2 Zhongli Mo, 2 Ying Bu, 2 Fire Archers, 2 Tower Ship"),
            new("The Hegemon", "Sun Shangxiang",
                "3 Chu Lancers, 3 Cauldron Breakers, 3 Black Steed Riders, 2 Sword Dancers, 3 Raiders of Pengcheng, 2 Wolf Riders, 2 Long Ju, "
                + "2 Zhongli Mo, 2 Ying Bu, 2 Fire Archers, 2 Xiang Liang, Sun Ce, Zhou Yu, Lu Bu, Sun Wu")),

        new("Yu Ji", Temper.Steady,
            new("Camp Songs", "Ximen Bao",
                "3 Chu Spearmen, 3 Hired Spears, 3 Sword Dancers, 3 Chu Lancers, 3 Yunmeng Hunters, 3 Cauldron Breakers, 3 Caravan Guard, "
                + "3 Ji Bu, 2 Tower Ship, 2 Drummers, 2 Hundred Thousand Arrows"),
            new("Fire on the Water", "Sun Shangxiang",
                "3 Yunmeng Hunters, 3 Fire Archers, 2 Fire Boat, 3 Tower Ship, 3 Chu Spearmen, 3 Sword Dancers, 2 Gan Ning, 2 Zhongli Mo, "
                + "Zhou Yu, 2 Taishi Ci, 3 Cauldron Breakers, 2 Lu Meng, Hundred Thousand Arrows"),
            new("The Last Dance", "Qu Yuan",
                "3 Sword Dancers, 2 Chu Spearmen, 3 Chu Lancers, 2 Xiang Zhuang, 2 Sun Jian, 2 Long Ju, Zhou Yu, Sun Ce, 2 Ying Bu, 2 Lu Meng, "
                + "2 Taishi Ci, 2 Tower Ship, 2 Caravan Guard, Sun Wu, 2 Xiang Liang, Lu Bu")),

        new("Liu Bang", Temper.Steady,
            new("Village Feast", "Ji Xin",
                "3 Village Volunteers, 3 Han Spearmen, 3 Shield Brothers, 3 Han Swordsmen, 3 Grain Porters, Field Physicians, 3 Han Archers, "
                + "3 Han Scouts, 2 Border Riders, 3 Caravan Guard, 3 Guan Ping"),
            new("Sworn Brothers", "Xiao He",
                "3 Village Volunteers, 3 Han Spearmen, 2 Shield Brothers, 3 Han Swordsmen, 3 Sworn Band, 3 White Feather Guard, Liu Bei, "
                + "Guan Yu, 2 Zhang Fei, 2 Fan Kuai, 2 Jiang Wei, 2 Han Archers, 2 War Drum, Red Hare"),
            new("Great Wind", "Xiao He",
                "3 Village Volunteers, 3 Han Spearmen, 3 Sworn Band, 3 White Feather Guard, Han Xin, Liu Bei, Zhao Yun, 2 Zhang Fei, Guan Yu, "
                + "2 Fan Kuai, 2 Huo Qubing, 3 Han Swordsmen, 3 Han Scouts, 2 Red Hare")),

        new("Zhuge Liang", Temper.Careful,
            new("The Straw Hut", "Ximen Bao",
                "3 Village Volunteers, 3 Han Spearmen, 3 Han Swordsmen, 3 Han Archers, 3 Repeating Crossbows, 3 Grain Porters, 2 Ox Caravan, "
                + "3 Shield Brothers, 2 Field Physicians, 3 Border Riders, 2 Hundred Thousand Arrows"),
            new("Wooden Oxen", "Lu Jia",
                "3 Han Spearmen, 2 Han Archers, 3 Repeating Crossbows, 3 Ox Caravan, 2 Jiang Wei, 2 Wei Yan, 2 Huang Zhong, 2 Zhang Liang, "
                + "2 Plank Road Builders, 3 Han Swordsmen, 2 Mohist Engineers, 2 Fan Kuai, 2 White Feather Guard"),
            new("East Wind", "Lu Jia",
                "3 Han Spearmen, 3 Repeating Crossbows, 2 Jiang Wei, 2 Wei Yan, 2 Huang Zhong, 2 Fan Kuai, Zhao Yun, 2 Zhang Fei, Sun Wu, "
                + "2 Pang Tong, 3 White Feather Guard, 3 Han Swordsmen, Zhang Liang, Han Xin, 2 Burning Oxen")),

        new("Ying Zheng", Temper.Steady,
            new("Border Garrison", "Ximen Bao",
                "3 Qin Conscripts, 3 Qin Halberdiers, 3 Wall Builders, 3 Qin Crossbows, 3 Siege Bow, 3 Court Inspectors, 2 Gate Chariots, "
                + "2 Stone Thrower, 3 Caravan Guard, 3 Hired Spears, 2 Battering Ram"),
            new("Terracotta", "Shang Yang",
                "3 Qin Conscripts, 3 Qin Halberdiers, 3 Terracotta Wardens, 3 Siege Bow, 2 Stone Thrower, 2 Siege Tower, 2 Zhang Han, 3 Meng Ao, "
                + "3 Massed Crossbows, 2 Battering Ram, 2 Black Armour Guard, 2 Wall Builders"),
            new("Ten Thousand Ages", "Shang Yang",
                "2 Qin Conscripts, 3 Qin Halberdiers, 2 Terracotta Wardens, 3 Massed Crossbows, 3 Stone Thrower, 3 Siege Tower, Bai Qi, "
                + "2 Meng Tian, 2 Wang Ben, 2 Li Si, 2 Overseers, 2 Gate Chariots, 3 Battering Ram")),

        new("Wang Jian", Temper.Careful,
            new("Old Soldiers", "Ximen Bao",
                "3 Qin Conscripts, 3 Qin Halberdiers, 3 Court Inspectors, 3 Hired Spears, 3 Caravan Guard, 3 Meng Ao, 3 Qin Crossbows, "
                + "3 Siege Bow, 3 Spiked Shields, 3 Wall Builders"),
            new("Siege of Handan", "Xu Fu",
                "3 Qin Halberdiers, 3 Siege Bow, 3 Stone Thrower, 3 Battering Ram, 2 Siege Tower, 2 Wang Ben, 3 Meng Ao, 2 Terracotta Wardens, "
                + "2 Meng Tian, 2 Wall Builders, 3 Caravan Guard, 2 Massed Crossbows"),
            new("Six Hundred Thousand", "Shang Yang",
                "3 Qin Halberdiers, 2 Qin Conscripts, 3 Black Armour Guard, 2 Terracotta Wardens, 2 Meng Tian, Bai Qi, 2 Zhang Han, 3 Meng Ao, "
                + "2 Pressgang, 3 Massed Crossbows, 3 Court Inspectors, 2 Sima Cuo, 2 Siege Tower")),

        new("Cao Cao", Temper.Bold,
            new("Northern Levy", "Ximen Bao",
                "3 Camp Farmers, 3 Wei Spearmen, 3 Tunnel Diggers, 3 Wei Light Horse, 3 Steppe Archers, 3 Wuhuan Riders, 3 Wei Archers, "
                + "3 Turncoats, 2 Bandit Hunters, 2 Xu Huang, 2 Hundred Thousand Arrows"),
            new("Tigers and Leopards", "Guo Jia",
                "2 Camp Farmers, 3 Wei Light Horse, 3 Tiger and Leopard Riders, 3 Wuhuan Riders, 3 Parthian Shots, 2 Xiahou Yuan, 2 Xiahou Dun, "
                + "3 Wei Spearmen, Zhang Liao, 3 Xu Huang, 2 Steppe Archers, 3 Turncoats"),
            new("Plums Ahead", "Xun Yu",
                "3 Wei Spearmen, 3 Tiger Guard, 2 Dian Wei, 2 Xu Chu, Zhang Liao, 2 Wu Qi, 3 Xu Huang, Sun Wu, 2 Zhen Ji, "
                + "3 Tiger and Leopard Riders, 2 Xiahou Dun, 2 Xiahou Yuan, 3 Wei Light Horse, Lu Bu")),

        new("Sima Yi", Temper.Careful,
            new("Cabbage and Spears", "Ximen Bao",
                "3 Camp Farmers, 3 Wei Spearmen, 3 Wei Archers, 3 Hired Spears, 3 Caravan Guard, 3 Bandit Hunters, 3 Turncoats, "
                + "3 Steppe Archers, 3 Battlefield Looters, 3 Tunnel Diggers"),
            new("The Closed Gate", "Cai Wenji",
                "2 Camp Farmers, 3 Wei Spearmen, 3 Wei Archers, 3 Tiger Guard, 3 Thunder Carts, 2 Dian Wei, 2 Wu Qi, 3 Bandit Hunters, "
                + "2 Mohist Engineers, 2 Battlefield Looters, 2 Wuhuan Riders, 3 Xu Huang"),
            new("I Only Waited", "Guo Jia",
                "3 Camp Farmers, 3 Wei Spearmen, 3 Tiger Guard, 2 Dian Wei, 2 Wu Qi, 2 Jia Xu, 2 Zhen Ji, Sun Wu, 3 Thunder Carts, "
                + "3 Wei Archers, 2 Xiahou Yuan, 2 Battlefield Looters, 2 Poisoned Wine")),
    ];

    public static void Fill(DATAPOOL pool) => pool.sd_EnemyDeck =
        [.. All.SelectMany((opponent, place) => opponent.Decks.Select((deck, step) => ToRecord(opponent, deck, step + 1, place * 3 + step)))];

    static EnemyDeck ToRecord(Opponent opponent, DeckList deck, int difficulty, int number)
    {
        var leader = DeckList.Id(opponent.Leader);
        return new()
        {
            ID = leader * 10 + difficulty, name = deck.Name, type = FreeBattle, difficulty = difficulty,
            general_card_id = leader, adjutant_general_card_ids = [DeckList.Id(deck.Second)], deck = deck.CardIds,
            pattern_id = difficulty switch { 1 => Temper.Green, 2 => Temper.Steady, _ => opponent.Temper },
            rank_id = difficulty * 4, sleeve = number % 12 + 1, emblem = number + 1, title = number % 14 + 1, open_num = difficulty - 1,
        };
    }

    sealed record Opponent(string Leader, int Temper, params DeckList[] Decks);
}
