using System.Text;

namespace Morvesk.Server.Tests;

/// <summary>A handful of cards and offers, and two bundles.</summary>
sealed class TestContent : IContentSource
{
    public const int
        Leader = 100, OtherLeader = 101,
        Soldier = 200, Guard = 201, General = 202, Stranger = 203, Rare = 204,
        Jewel = 900, PolishedJewel = 901, CrownJewel = 902;

    public const int DrumPack = 1, GongPack = 2, Banner = 50, OldBanner = 51, Emblem = 52, Chest = 53;

    public const int MonthlyGoal = 4, HigherGoal = 5, StoryMission = 6;

    public const int Copper = 1, Jade = 2, Card = 4, EmblemItem = 8, Set = 11, Merit = 13;

    public DATAPOOL MasterData { get; init; } = new()
    {
        sd_Card =
        [
            new() { ID = Leader, attribute = 1, belonging = 1 },
            new() { ID = OtherLeader, attribute = 1, belonging = 2 },
            Unit(Soldier, rarity: 1, limit: 20),
            Unit(Guard, rarity: 1, limit: 20),
            Unit(General, rarity: 2, limit: 1),
            Unit(Stranger, rarity: 1, limit: 3, clan: 2),
            Unit(Rare, rarity: 3, limit: 3),
            Treasure(Jewel, level: 1),
            Treasure(PolishedJewel, level: 2),
            Treasure(CrownJewel, level: 3),
        ],
        sd_Clan = [new() { ID = 1, leaderid = [Leader] }, new() { ID = 2, leaderid = [OtherLeader] }],
        sd_Leader = [new() { ID = 1, card_id = Leader }, new() { ID = 2, card_id = OtherLeader }],
        sd_Rarity = [new() { ID = 1, sell_price = 10 }, new() { ID = 2, sell_price = 50 }, new() { ID = 3, sell_price = 200 }],
        sd_RankTable = [new() { ID = 1, rank = 1, point_max = 100 }, new() { ID = 2, rank = 2, point_max = 200 }],
        sd_ItemEmblem = [new() { ID = 1 }, new() { ID = 2 }],
        sd_ItemTitle = [new() { ID = 1 }, new() { ID = 2 }],
        sd_ConstructionDeck =
        [
            new()
            {
                ID = 1, login_create = 1, deck_name = "First deck", general_card_id = Leader, adjutant_general_card_ids = [General],
                deck_card_ids = [.. Enumerable.Repeat(Soldier, 15), .. Enumerable.Repeat(Guard, 15)],
            },
            new() { ID = 2, deck_name = "For sale", deck_code = "FORSALE", general_card_id = OtherLeader, adjutant_general_card_ids = [General], deck_card_ids = [Jewel, Jewel, Jewel, Stranger] },
        ],
        sd_EnemyDeck = [new() { ID = 1, type = 1, general_card_id = OtherLeader }, new() { ID = 2, type = 2, general_card_id = OtherLeader }],
        sd_HoumotsuLot = [new() { ID = 1, mix_lot = [0, 5000] }, new() { ID = 2, mix_lot = [0, 0, 0] }],
        sd_ShopMaster =
        [
            new() { ID = 1, shop_type_id = 2, shop_item_id = DrumPack },
            new() { ID = 2, shop_type_id = 2, shop_item_id = GongPack },
            new() { ID = 3, shop_type_id = 1, shop_category_id = 7, shop_item_id = Banner },
            new() { ID = 4, shop_type_id = 1, shop_category_id = 7, shop_item_id = OldBanner, shop_end = 1000 },
            new() { ID = 5, shop_type_id = 1, shop_category_id = 8, shop_item_id = Emblem },
            new() { ID = 6, shop_type_id = 1, shop_category_id = 9, shop_item_id = Chest },
        ],
        sd_ShopGacha =
        [
            new() { ID = 1, shop_item_id = DrumPack, exp_count = 1, cost_type = [Copper, Jade], cost_id = [1, 2], cost_num = [1, 1] },
            new() { ID = 2, shop_item_id = GongPack, exp_count = 1, cost_type = [Copper], cost_id = [1], cost_num = [60] },
        ],
        GachaRateList =
        [
            Rates(DrumPack, 1, 10, Soldier),
            Rates(GongPack, 1, 9, Soldier),
            Rates(GongPack, 10, 10, Rare),
        ],
        sd_ShopItem =
        [
            new() { ID = 1, shop_item_id = Banner, buy_count_max = 2, item_type = [9], item_id = [2], cost_type = [Copper], cost_id = [1], cost_num = [100] },
            new() { ID = 2, shop_item_id = OldBanner, item_type = [9], item_id = [2], cost_type = [Copper], cost_id = [1], cost_num = [100] },
            new() { ID = 3, shop_item_id = Emblem, item_type = [EmblemItem], item_id = [2], cost_type = [Copper], cost_id = [1], cost_num = [100] },
            new() { ID = 4, shop_item_id = Chest, item_type = [Set, Card], item_id = [Chest, Jewel], cost_type = [Copper, Jade], cost_id = [1, 2], cost_num = [0, 1] },
        ],
        sd_ItemPurchase =
        [
            new() { ID = 1, is_enable = 1, product_id = "pouch", price = 3000, coin_cp = 100, coin_free = 10 },
            new() { ID = 2, is_enable = 1, product_id = "treasury", coin_cp = 1_000_000 },
            new() { ID = 3, is_enable = 1, product_id = "ring", price = 3000, coin_cp = 5, buy_limit = 1 },
        ],
        sd_DefineTable = [new() { ID = 1, MAX_PURCHASE_AMOUNT_CESA_16 = 5000, MAX_PURCHASE_AMOUNT_CESA_19 = 20000 }],
        sd_Mission =
        [
            new() { ID = 1, mission_type = 1, api = "Shop/buyShopGoods", required_value = 2, reward_item_type = [Copper], reward_item_id = [1], reward_num = [30] },
            new() { ID = 2, mission_type = 2, api = "Login/setName", required_value = 1, reward_item_type = [Card], reward_item_id = [Rare], reward_num = [1] },
            new() { ID = 3, mission_type = 2, api = "Login/setName", required_value = 5, trigger_mission_id = 2 },
            new() { ID = StoryMission, mission_type = 2, api = "Single/proceedStory", required_value = 9 },
            new() { ID = MonthlyGoal, mission_type = 4, required_value = 50, reward_item_type = [Copper], reward_item_id = [1], reward_num = [80] },
            new() { ID = HigherGoal, mission_type = 4, required_value = 70, reward_item_type = [Copper], reward_item_id = [1], reward_num = [20] },
        ],
        sd_LoginBonus =
        [
            new() { ID = 1, type = 1, item_type = [Copper, Copper, Merit], item_id = [Copper, Copper, Merit], item_num = [0, 300, 5] },
            new() { ID = 2, type = 2, item_type = [Copper, Copper, Copper, Copper], item_id = [Copper, Copper, Copper, Copper], item_num = [0, 10, 20, 30] },
        ],
        sd_TutorialProgress = [.. TutorialStep.All.Zip(TutorialStep.All.Skip(1), (step, next) => new TutorialProgress { ID = step, next = next })],
        sd_DialogTips = [new() { ID = TipsPage.TIPS_SHOP }],
        sd_SingleScenario = [new() { ID = 1 }, new() { ID = 2 }],
        sd_SingleStage =
        [
            new() { ID = 11, scenario_id = 1, conditions = [0], action_id = [111, 112], reward_type = [Copper], reward_id = [1], reward_num = [70] },
            new() { ID = 12, scenario_id = 1, conditions = [11], action_id = [121, 122, 123], release_id = [2], chapter_end = 2 },
            new() { ID = 21, scenario_id = 2, conditions = [0], action_id = [211] },
        ],
        sd_SingleStageClient =
        [
            new() { ID = 111, event_type = [1] },
            new() { ID = 112, event_type = [3] },
            new() { ID = 121, event_type = [2] },
            new() { ID = 122, event_type = [1] },
            new() { ID = 123, event_type = [3] },
        ],
    };

    public AssetBundleManifest Manifest { get; init; } = new()
    {
        bundles = [new() { name = "card-bundle@v1", hash = "aa" }, new() { name = "stage-bundle@v0", hash = "bb" }],
    };

    public int BundlesMade, PicturesMade;
    public Exception? BundleError;

    public byte[] MakeBundle(string name)
    {
        if (BundleError is not null)
            throw BundleError;
        Interlocked.Increment(ref BundlesMade);
        return Encoding.UTF8.GetBytes($"what is in {name}");
    }

    public IReadOnlyDictionary<int, string> NewsPictureHashes { get; } = new Dictionary<int, string> { [1] = "dd" };

    public byte[] MakeNewsPicture(int infoId)
    {
        Interlocked.Increment(ref PicturesMade);
        return [1, 2, 3];
    }

    static Card Unit(int id, int rarity, int limit, int clan = 1) =>
        new() { ID = id, attribute = 101, belonging = clan, rarity = rarity, deck_limit = limit, pack = 1, point_create = 100, sub_general = id == General ? 1 : 0, cost = 2 };

    static Card Treasure(int id, int level) => new() { ID = id, attribute = 9999, same_unit = Jewel, houmotsu_lv = level, deck_limit = 3, pack = 1, point_create = 100 };

    static GachaRateListData Rates(int pack, int first, int last, int card) => new()
    {
        g_id = pack, region_part = first, region_all = last, rarity = [new() { items = [new() { id = card, rate = 1 }] }],
    };
}
