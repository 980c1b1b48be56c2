namespace Morvesk.Server.Tests;

/// <summary>The server and the game's own data must fit each other.</summary>
public sealed class GameContentTests : RunningServer
{
    readonly GameContent content = new();

    private protected override IContentSource Content => content;

    [Fact]
    public async Task Every_starting_deck_is_full_and_follows_the_rules()
    {
        await Game.Start();
        Assert.NotEmpty(Game.Pool.practice_list!);
        Assert.NotEmpty(Game.Pool.user_decks!);
        foreach (var deck in Game.Pool.user_decks!)
        {
            Assert.Equal(30, deck.deck_card_ids.Length);
            await Game.Call("deck/deckUpdate", new
            {
                deck.deck_id, deck.deck_name, deck.general_card_id, deck.adjutant_general_card_ids, deck.deck_card_ids, deck.sleeve,
            });
        }
    }

    [Fact]
    public async Task Players_have_room_for_eight_decks_besides_their_starting_ones()
    {
        await Game.Start();
        var deck = Game.Pool.user_decks![0];
        for (var own = 0; own < 8; own++)
            await Game.Call("deck/deckUpdate", new { deck.deck_name, deck.general_card_id, deck.adjutant_general_card_ids, deck.deck_card_ids, deck.sleeve });
    }

    /// <summary>The deck can be kept all the same.</summary>
    [Theory]
    [InlineData(1, 2, null)]
    [InlineData(1, 3, ErrorCode.Deck)]
    [InlineData(0, 1, ErrorCode.Deck)]
    public async Task The_seal_lets_a_deck_fight_with_two_cards_of_other_clans(int seals, int foreignCards, string? refusal)
    {
        await Game.Start();
        var deck = Game.Pool.user_decks![0];
        var seal = content.MasterData.sd_Card.First(card => card.name == "Seal of the Realm").ID;
        var others = Game.Pool.user_decks.SelectMany(other => other.deck_card_ids).Distinct()
            .Where(id => content.MasterData.FindCard(id)!.IsForeign(deck.general_card_id, new MasterData(content.MasterData)));
        SetForAllPlayers("$.Cards.Owned[#]", $$"""{"card_id":{{seal}},"card_num":1}""");
        await Game.Call("deck/deckUpdate", new
        {
            deck.deck_id, deck.deck_name, deck.general_card_id, deck.adjutant_general_card_ids, deck.sleeve,
            deck_card_ids = Enumerable.Repeat(seal, seals).Concat(others.Take(foreignCards)).Concat(deck.deck_card_ids).Take(30),
        });
        Assert.Equal(refusal,
            await Game.CallAndGetError("battle/singleBattleStart", new { battle_type = (int)BattleKind.RANK_MATCHI, deck_no = deck.deck_id }));
    }

    [Fact]
    public async Task A_login_that_was_repeated_and_arrives_late_ends_no_battle()
    {
        const string key = "one login";
        await Game.Start();
        await Game.Call("Top/index", key: key);
        await Game.Call("battle/singleBattleStart", new { battle_type = (int)BattleKind.RANK_MATCHI, deck_no = Game.Pool.user_decks![0].deck_id });
        await Game.Call("Top/index", key: key);
        await Game.Call("Home/index");
        Assert.Empty(Game.Pool.last_battle);
    }

    /// <summary>The battle could not begin, and nobody comes home while in one that the server cannot follow.</summary>
    [Theory]
    [InlineData("deck_card_ids[0]")]
    [InlineData("adjutant_general_card_ids[0]")]
    [InlineData("general_card_id")]
    public async Task A_deck_with_a_card_that_no_longer_exists_does_not_go_to_battle(string path)
    {
        const int RemovedCard = 999;
        await Game.Start();
        var clanless = content.MasterData.sd_Card.First(card => card is { belonging: 0, sub_general: not 0 }).ID; // follows whoever leads
        SetForAllPlayers("$.Cards.Owned", $$"""[{"card_id":{{RemovedCard}},"card_num":1},{"card_id":{{clanless}},"card_num":31}]""");
        SetForAllPlayers("$.Decks.Decks[0].deck_card_ids", $"[{string.Join(',', Enumerable.Repeat(clanless, 30))}]");
        SetForAllPlayers("$.Decks.Decks[0].adjutant_general_card_ids[0]", $"{clanless}");
        SetForAllPlayers($"$.Decks.Decks[0].{path}", $"{RemovedCard}");
        Assert.Equal(ErrorCode.Deck, await Game.CallAndGetError("battle/singleBattleStart", new { battle_type = (int)BattleKind.RANK_MATCHI, deck_no = Game.Pool.user_decks![0].deck_id }));
        await Game.Start();
        Assert.Equal(0, Game.CountCopies(RemovedCard));
    }

    [Fact]
    public async Task A_card_that_no_longer_exists_stays_at_home_when_its_deck_is_full_without_it()
    {
        const int RemovedCard = 999;
        await Game.Start();
        var (id, cards) = (Game.Pool.user_decks![0].deck_id, Game.Pool.user_decks[0].deck_card_ids);
        SetForAllPlayers("$.Cards.Owned[0]", $$"""{"card_id":{{RemovedCard}},"card_num":1}""");
        SetForAllPlayers("$.Decks.Decks[0].deck_card_ids[30]", $"{RemovedCard}");
        await Game.Call("battle/singleBattleStart", new { battle_type = (int)BattleKind.RANK_MATCHI, deck_no = id });
        Assert.Equal(cards.Order(), Game.Pool.battleinit!.decks.Single(side => side.playerid != "").deck.Skip(2).Select(card => card.id).Order());
    }

    [Fact]
    public async Task A_battle_that_began_with_other_rules_does_not_count()
    {
        await Game.Start();
        await Game.Call("battle/singleBattleStart", new { battle_type = (int)BattleKind.RANK_MATCHI, deck_no = Game.Pool.user_decks![0].deck_id });
        Execute("UPDATE battle SET data = replace(data, '+', '+other')");
        await Game.Start();
        Assert.Equal(LastBattle.Void, Game.Pool.last_battle);
    }

    [Fact]
    public async Task A_player_whose_rank_no_longer_exists_has_the_highest()
    {
        await Game.Start();
        SetForAllPlayers("$.Rank", "99");
        await Game.Start();
        Assert.Equal(content.MasterData.sd_RankTable[^1].ID, Game.Pool.pc!.rank);
    }

    [Fact]
    public async Task Masters_see_their_place_and_how_far_ahead_the_next_one_is()
    {
        using var second = new ScriptedGame(Server.LocalAddress);
        using var third = new ScriptedGame(Server.LocalAddress);
        foreach (var (game, points) in new[] { (Game, 340), (second, 100), (third, 60) })
        {
            await game.Start();
            SetForAllPlayers("$.Rank", $"{content.MasterData.sd_RankTable[^1].ID}");
            SetForAllPlayers("$.MasterPoints", $"{points}");
            await game.Call("Home/index");
        }
        Assert.Equal((1, 0), (Game.Pool.pc!.master_ranking, Game.Pool.pc.master_rank_diff));
        Assert.Equal((3, 40), (third.Pool.pc!.master_ranking, third.Pool.pc.master_rank_diff));
    }

    [Fact]
    public async Task Everything_on_sale_can_be_bought_at_each_of_its_prices()
    {
        await Game.Start();
        var products = content.MasterData.sd_ShopMaster.Select(row => Product.Find(content.MasterData, row.shop_item_id)!);
        foreach (var product in products)
        {
            for (var priceIndex = 0; priceIndex < product.Prices.Length; priceIndex++)
            {
                SetForAllPlayers("$.Purse", """{"Cp":99999,"PaidCoins":99999,"Tickets":[{"ticket_id":12,"ticket_num":9}],"Ep":[{"num":99999,"limit":2000000000}]}""");
                SetForAllPlayers("$.Bought", "[]");
                SetForAllPlayers("$.Sleeves", "[1]");
                SetForAllPlayers("$.Emblems", "[1]");
                await Game.Call("Shop/buyShopGoods",
                    new { shop_item_id = product.Id, cost_type = product.Prices[priceIndex].Kind, cost_idx = priceIndex, buy_item_num = 1 });
            }
        }
    }

    /// <summary>Six standard deviations: an honest pack fails once in many millions of runs.</summary>
    [Fact]
    public void Packs_hold_every_card_as_often_as_the_shop_says() => Parallel.ForEach(content.MasterData.GachaRateList!, table =>
    {
        const int draws = 200_000;
        var pack = new CardPack(content.MasterData.sd_ShopGacha.Single(pack => pack.shop_item_id == table.g_id), content.MasterData);
        var drawn = Enumerable.Range(0, draws).SelectMany(_ => pack.Open(table.region_all).card_ids).CountBy(card => card).ToDictionary();
        Assert.All(table.rarity.SelectMany(rarity => rarity.items), card =>
            Assert.InRange(drawn.GetValueOrDefault(card.id) - draws * card.rate, -6 * Deviation(card.rate), 6 * Deviation(card.rate)));
        Assert.Equal(draws, table.rarity.SelectMany(rarity => rarity.items).Sum(card => drawn.GetValueOrDefault(card.id)));

        static double Deviation(double rate) => Math.Sqrt(draws * rate * (1 - rate));
    });

    [Fact]
    public async Task The_card_ranking_shows_the_share_of_battles_with_each_card()
    {
        await Game.Start();
        var decks = Game.Pool.user_decks!.Take(2).ToArray();
        foreach (var deck in (user_decks[])[decks[0], decks[1], decks[0]])
        {
            await Game.Call("battle/singleBattleStart", new { battle_type = (int)BattleKind.FREE_MATCHI, deck_no = deck.deck_id });
            await Game.Call("Battle/getBattleResultInfo", new { battle_id = Game.Pool.battleinit!.battleId });
        }
        Execute("INSERT INTO standing SELECT 999, month, board, part, score FROM standing WHERE (player, board) = (0, 4)"); // a card that no longer exists
        await Game.Call("Ranking/getRankingInfo", new { genre = (int)LeaderboardKind.CardUsage, around = 1, season = 1 });
        Assert.Equal([6666, 3333], decks.Select(deck => Game.Pool.RankingInfo!.Single(row => row.card_id == deck.general_card_id).rate));
        Assert.DoesNotContain(Game.Pool.RankingInfo!, row => row.card_id == 999);
    }

    /// <summary>A player who wants a real fight gets one.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public async Task The_first_battles_are_gentle(int difficulty, bool isGentle)
    {
        await Game.Start();
        var opponent = content.MasterData.sd_EnemyDeck.First(deck => deck.difficulty == 1);
        await Game.Call("battle/singleBattleStart", new
        {
            battle_type = (int)BattleKind.FREE, deck_no = Game.Pool.user_decks![0].deck_id, enemy_deck_no = opponent.ID, board_type = 5, stage_id = 11010, difficulty,
        });
        Assert.Equal(isGentle, Game.Pool.battleinit!.decks.Single(side => side.playerid == "").ai == FirstBattles.GentlePlayStyleId);
    }

    [Theory]
    [InlineData(1000011, 0, 0, 0)]
    [InlineData(0, 3, 11010, 0)]
    [InlineData(0, 0, 0, 1)]
    public async Task A_player_who_fights_for_rank_chooses_neither_opponent_nor_field(int enemy_deck_no, int board_type, int stage_id, int difficulty)
    {
        await Game.Start();
        var (battle_type, deck_no) = ((int)BattleKind.RANK_MATCHI, Game.Pool.user_decks![0].deck_id);
        Assert.Equal(ErrorCode.Battle,
            await Game.CallAndGetError("battle/singleBattleStart", new { battle_type, deck_no, enemy_deck_no, board_type, stage_id, difficulty }));
    }

    [Fact]
    public async Task A_player_who_finds_nobody_never_meets_their_own_leader()
    {
        await Game.Start();
        foreach (var deck in Game.Pool.user_decks!)
        {
            await Game.Call("battle/singleBattleStart", new { battle_type = (int)BattleKind.RANK_MATCHI, deck_no = deck.deck_id });
            Assert.Single(Game.Pool.battleinit!.decks, side => side.deck.Any(card => card.id == deck.general_card_id));
        }
    }

    [Fact]
    public void Every_mission_counts_something_that_the_game_does()
    {
        var counted = content.MasterData.sd_Mission.Select(mission => mission.api).Where(api => api is not "");
        Assert.All(counted, api => Assert.Contains(api, Methods.All.Keys));
    }

    [Fact]
    public void Every_refusal_opens_a_dialog()
    {
        var codes = typeof(ErrorCode).GetFields().Select(field => (string)field.GetValue(null)!);
        var dialogs = content.MasterData.sd_DialogCommon.Select(dialog => dialog.noticeid).Append("ERR_UNDEFINED").ToHashSet(); // the general one
        var known = content.MasterData.sd_ErrorListData.Where(error => dialogs.Contains(error.noticeid)).Select(error => error.error_code).ToHashSet();
        Assert.Empty(codes.Except(known));
    }
}
