namespace Morvesk.Rules.Tests;

public class BattleTests
{
    [Theory]
    [InlineData(0, new uint[] { 2438161521, 2438166107, 2438161521, 521284221 })]
    [InlineData(12345, new uint[] { 2438157384, 2438153826, 2429758857 })]
    [InlineData(-1, new uint[] { 1856799857, 1856802396, 1856799857, 3773682298 })]
    public void Chance_is_the_same_on_every_device(long seed, uint[] numbers)
    {
        var random = new Xorshift(seed);
        Assert.Equal(numbers, numbers.Select(_ => random.Next()));
    }

    [Fact]
    public void Leaders_and_sub_leaders_start_on_opposite_cells()
    {
        var board = new TestBattle().Data.board;
        Assert.Equal(new(3, 5), board.LeaderPositions()[Actor.PLAYER]);
        Assert.Equal(new(3, 0), board.LeaderPositions()[Actor.ENEMY]);
        // The layout's entry (0, 4) is no cell.
        Assert.Equal([new(1, 4), new(5, 4)], board.SubLeaderPositions()[Actor.PLAYER]);
        Assert.Equal([new(5, 1), new(1, 1)], board.SubLeaderPositions()[Actor.ENEMY]);
    }

    [Fact]
    public void The_opening_is_reported_step_by_step_and_none_of_it_happens_twice()
    {
        var battle = new TestBattle();
        OpBase[] opening = [new OpGameStart(), new OpOpeningEnd("a"), new OpMariganReady("a"), new OpUserSelecting(2, Actor.PLAYER), new OpMarigan([], "b")];
        foreach (var operation in opening)
            battle.Engine.PostOperation(operation);
        Assert.Equal(
            [TL_Type.GAME_START, TL_Type.OPENING_END, TL_Type.MARIGAN_DRAW, TL_Type.MARIGAN_DRAW, TL_Type.USER_SELECTING, TL_Type.MARIGAN_BACK, TL_Type.MARIGAN_DRAW],
            battle.DrainRecords());
        Assert.False(battle.Engine.PostOperation(new OpGameStart()));
        Assert.False(battle.Engine.PostOperation(new OpMariganReady("b")));
    }

    [Theory]
    [InlineData(0, ResultCode.Retire)]
    [InlineData(1, ResultCode.Cheat)]
    public void A_player_who_gives_up_or_cheats_has_lost(int cheat, int code)
    {
        var battle = new TestBattle().Begin();
        battle.DrainRecords();
        Assert.True(battle.Engine.PostOperation(new OpRetire(Actor.PLAYER, cheat)));
        Assert.Equal(code, battle.Data.resultCode);
        var (surrender, end) = (battle.Engine.GetTimelines() is [var first, var second] ? (first, second) : default);
        Assert.Equal((TL_Type.RETIRE, Actor.PLAYER), (surrender.type, surrender.user));
        Assert.Equal((TL_Type.GAME_END, Actor.ENEMY), (end.type, end.user));
        // The battle ends once.
        battle.Engine.PostOperation(new OpNetworkResult());
        Assert.Equal(code, battle.Data.resultCode);
        Assert.Empty(battle.DrainRecords());
    }

    [Theory]
    [InlineData("1 20", true)] // own health at least
    [InlineData("1 21", false)]
    [InlineData("2 20", true)] // own health at most
    [InlineData("3 16", false)] // the other leader's
    [InlineData("4 15", true)]
    [InlineData("5 2", true)] // a certain leader
    [InlineData("5 1", false)]
    [InlineData("6 0", true)] // would win at the turn limit
    public void The_computer_changes_its_mind_with_the_situation(string rule, bool holds)
    {
        var pool = TestBattle.Pool.Copy();
        pool.sd_AIPattern = [new() { ID = 3, rule = [CreateRule(rule, 7), CreateRule("1 0", 8)] }];
        var battle = new TestBattle(change: start => start.decks[0].ai = 3, pool: pool);
        battle.Second.leader.hp = 15;
        Assert.Equal(holds ? 7 : 8, battle.First.AIMode()!.hand);

        static AIPattern_rule CreateRule(string text, int group) =>
            new() { type = int.Parse(text.Split(' ')[0]), value = int.Parse(text.Split(' ')[1]), hand = group, board = group };
    }

    [Fact]
    public void The_first_turn_brings_points_a_card_and_the_timer() => Assert.Equal(
        [
            TL_Type.MARIGAN_END, TL_Type.TURN_START, TL_Type.ACT_RECOVER, TL_Type.FRONTLINE, TL_Type.PP_UP,
            TL_Type.CARD_DRAW, TL_Type.TIMER_START,
        ],
        new TestBattle().Begin().DrainRecords());

    [Fact]
    public void An_operation_that_arrives_twice_acts_once()
    {
        var battle = new TestBattle().Begin();
        var end = new OpTurnEnd("a");
        Assert.True(battle.Engine.PostOperation(end));
        var hash = battle.Engine.GameHash();
        battle.DrainRecords();

        Assert.False(battle.Engine.PostOperation(new ReportOperation(end).Deserialize()));
        Assert.Equal(hash, battle.Engine.GameHash());
        Assert.Empty(battle.DrainRecords());
    }

    [Theory]
    [InlineData(0, Actor.ENEMY)]
    [InlineData(1, Actor.PLAYER)]
    public void At_the_turn_limit_the_side_that_began_must_be_ahead(int lead, Actor winner)
    {
        var battle = new TestBattle().Begin();
        battle.First.leader.hp += lead;
        while (!battle.Data.isGameEnd)
            battle.EndTurn();
        Assert.Equal(ResultCode.TurnLimit, battle.Data.resultCode);
        Assert.Equal(40, battle.Data.currentTurn);
        Assert.Equal(winner, battle.Engine.GetTimelines().Last().user);
    }

    [Theory]
    [InlineData(5, 2, "223330000000")]
    [InlineData(3, 5, "222220000000")]
    [InlineData(3, 99, "222222222222")]
    public void Locked_points_take_the_first_slots(int points, int locked, string slots)
    {
        var battle = new TestBattle().Begin();
        while (battle.First.turn < points - 1)
            battle.EndTurn();
        if (battle.Data.turnPlayer == Actor.PLAYER)
            battle.EndTurn();
        battle.First.lockpp = locked;
        battle.EndTurn();
        Assert.Equal(slots, string.Concat(battle.First.app));
    }

    [Fact]
    public void Bonus_points_fill_spent_slots_and_are_spent_first()
    {
        var player = new TestBattle().Begin().First;
        new byte[] { 3, 3, 3, 4, 4 }.CopyTo(player.app, 0);
        player.UsePP(2);
        Assert.Equal("333110000000", string.Concat(player.app));
        player.AddPP(1);
        Assert.Equal("333410000000", string.Concat(player.app));
        player.UsePP(5);
        Assert.Equal("333410000000", string.Concat(player.app));
    }

    [Fact]
    public void An_exchange_returns_cards_only_after_the_new_ones_are_drawn()
    {
        var battle = new TestBattle();
        battle.Engine.PostOperation(new OpMariganReady());
        var returned = battle.First.hand[..2];
        var next = battle.First.deck[2..];
        Assert.True(battle.Engine.PostOperation(new OpMarigan(returned.Select(card => card.uid), "a")));
        Assert.Equal(4, battle.First.hand.Length);
        Assert.Empty(battle.First.hand.Intersect(returned));
        // The next cards are not those that would have come anyway.
        Assert.NotEqual(next, battle.First.deck[..next.Length]);
        Assert.False(battle.Engine.PostOperation(new OpMarigan([], "a")));
    }

    [Theory]
    [InlineData("stage 7", 7, 1, 1, 101)]
    [InlineData("rule 7", 1, 7, 1, 101)]
    [InlineData("board 7", 1, 1, 7, 101)]
    [InlineData("card_id : 7", 1, 1, 1, 7)]
    public void An_unknown_id_in_the_start_data_is_named_in_the_error(string expected, int stage, int rule, int board, int card)
    {
        var error = Assert.ThrowsAny<Exception>(() => new TestBattle(change: start =>
        {
            (start.stageId, start.ruleId, start.boardId) = (stage, (byte)rule, board);
            start.decks[0].deck[5].id = card;
        }));
        Assert.Contains(expected, error.Message);
    }

    [Fact]
    public void A_sub_leader_who_could_lay_fire_lays_none_before_the_first_turn()
    {
        var battle = new TestBattle(change: start =>
        {
            start.decks[0].deck[1].id = TestBattle.Arsonist;
            start.decks[0].deck[2].id = TestBattle.Banner;
            start.decks[0].subleaderids = [2, 3];
        }).Begin();
        Assert.Equal([new(1, 4), new(5, 4)], battle.First.subLeader.Select(unit => unit.pos));
        // The other one's ability does what it can.
        Assert.Equal(3, battle.First.leader.ATK());
        Assert.Equal(1, battle.First.turn);
        Assert.DoesNotContain(TL_Type.MASS_UPDATE, battle.DrainRecords());
    }

    [Fact]
    public void Before_its_first_turn_a_side_has_its_front_line_where_its_units_stand()
    {
        var battle = new TestBattle(change: start => start.decks[0].subleaderids = [2]);
        Assert.Equal((4, 0), (battle.First.frontLine, battle.Second.frontLine));
        Assert.All(battle.First.PutSpaces(), cell => Assert.InRange(cell.y, 4, 5));
    }

    [Fact]
    public void A_front_line_nearer_to_the_opponent_gives_more_points()
    {
        var board = new TestBattle().Data.board;
        Assert.Equal([2, 1, 0, 0, 0, 0], Enumerable.Range(0, 6).Select(row => board.BonusPP(Actor.PLAYER, row)));
        Assert.Equal([0, 0, 0, 0, 1, 2], Enumerable.Range(0, 6).Select(row => board.BonusPP(Actor.ENEMY, row)));
    }

    [Fact]
    public void Wind_reaches_every_card_once_even_those_made_later()
    {
        var pool = TestBattle.Pool.Copy();
        pool.sd_Weather = [new() { ID = 1, next = 2, trigger = 10, effects = [90] }, new() { ID = 2, next = 2, trigger = 20, effects = [90, 91] }];
        pool.sd_AbilityEffect = [.. pool.sd_AbilityEffect, CreateWind(90, 1032), CreateWind(91, 1033)];
        var battle = new TestBattle(pool: pool).Begin();
        Assert.All(battle.Data.allCards.Where(card => !card.IsSpell()), card => Assert.Equal([1032], card.states.Select(state => state.ID)));
        battle.First.TokenDraw(battle.Data.CreateCard(501, Actor.PLAYER));
        Assert.All(battle.Data.allCards.Where(card => !card.IsSpell()), card => Assert.Equal([1032, 1033], card.states.Select(state => state.ID)));
        Assert.Equal((2, 0), (battle.First.hand[^1].ATK(), battle.First.hand[^1].IndirectATK()));

        static AbilityEffect CreateWind(int id, int state) => new() { ID = id, effect = 2, value = [state, 99, 99, 10000, -1] };
    }

    [Fact]
    public void A_leader_never_breaks_through()
    {
        var scenario = new Arena.Scenarios.Scenario("""
            card Horn treasure
              CAME_ON 3: 51 -1
            player
              Leader c2
              Horn hand
            enemy
              Rival e1

            play Horn
            now Leader c2
            """);
        scenario.Battle.data.rule.returns.back = 0;
        Assert.Null(scenario.Run());
    }

    [Fact]
    public void Abilities_linked_in_a_circle_do_not_prevent_a_battle()
    {
        var pool = TestBattle.Pool.Copy();
        pool.sd_Ability = [.. pool.sd_Ability, CreateLink(90, 91), CreateLink(91, 90)];
        pool.sd_Card = [.. pool.sd_Card, new() { ID = 90, attribute = 101, hp = 1, ability = [90] }];
        var battle = new TestBattle(change: start => start.decks[0].deck[1].id = 90, pool: pool);
        var ability = battle.First.FindCard(2)!.abilities[0];
        Assert.Equal(2, ability.effects.Length);
        Assert.Null(ability.renkan!.renkan);

        static Ability CreateLink(int id, int next) => new() { ID = id, next = next, renkan = next, target_id = 1 };
    }

    [Fact]
    public void Battles_on_different_data_run_side_by_side()
    {
        var first = new TestBattle().Begin();
        var scenario = new Arena.Scenarios.Scenario("player\n  Leader c6\nenemy\n  Rival c1");
        first.EndTurn();
        Assert.Equal(7, first.Data.board.boardSize.x);
        Assert.Equal(5, scenario.Battle.data.board.boardSize.x);
    }
}
