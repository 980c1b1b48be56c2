namespace Morvesk.Ai.Tests;

/// <summary>A computer that weighs what could come of a move also leaves out what others do without a thought.</summary>
public sealed class ForesightTests
{
    // Effects, by their numbers.
    const int GiveState = 2, DrawCards = 25;

    [Theory]
    [InlineData("strike the leader", 1, 0, 0, 4, 2, "2,1")]
    [InlineData("beat a soldier", 0, 1, 0, 4, 2, "3,2")]
    [InlineData("do nothing yet", 0, 0, 0, 0, 0, "0,1")]
    [InlineData("not be beaten", 0, 0, -1, 0, 0, "2,1")]
    public void A_card_is_played_with_the_next_turn_in_mind(
        string prospect, int leaderWeight, int soldierWeight, int riskWeight, int enemyX, int enemyY, string cell)
    {
        var war = new Skirmish();
        war.SetHandWeights(row => (row.P_PUTABLE, row.P_E_BOSS_NEXT, row.P_E_OTHER_NEXT, row.P_MY_RISK) = (2, leaderWeight, soldierWeight, riskWeight));
        Array.ForEach(war.SD.sd_Card, card => (card.atk, card.hp) = (card.ID == Skirmish.Leader ? 0 : 2, 2));
        var battle = war.Begin(Skirmish.Spears, [(Skirmish.Spears, 1, 1)], [(Skirmish.Spears, enemyX, enemyY)]);

        var play = Assert.IsType<OpUseCard>(new NewAI(battle, Actor.PLAYER).DoOperation());

        Assert.Equal((prospect, cell), (prospect, $"{play.p.x},{play.p.y}"));
    }

    [Theory]
    [InlineData("it costs more than it takes", 1, 2, 9, "end")]
    [InlineData("it takes as much", 2, 2, 9, "strikes")]
    [InlineData("he falls", 1, 2, 1, "strikes")]
    [InlineData("its life is lost anyway", 1, 3, 9, "strikes")]
    public void A_blow_must_be_worth_its_price(string outcome, int attack, int counterDamage, int health, string decision)
    {
        var war = CreateWithForesight();
        war.SetBoardWeights(row => row.P_E_OTHER = 1);
        var (spears, archers) = (GetCard(war, Skirmish.Spears), GetCard(war, Skirmish.Archers));
        (spears.atk, archers.atk, archers.hp) = (attack, counterDamage, health);

        Assert.Equal((outcome, decision), (outcome, Decide(war.Begin(Skirmish.Treasure, [(Skirmish.Spears, 2, 3)], [(Skirmish.Archers, 2, 2)]))));
    }

    [Theory]
    [InlineData("for little", 1, 20, "end")]
    [InlineData("for more", 2, 20, "strikes")]
    [InlineData("to bring him down", 1, 10, "strikes")]
    public void A_unit_gives_its_life_only_if_the_enemy_leader_loses_enough(string price, int attack, int health, string decision)
    {
        var war = CreateWithForesight();
        war.SetBoardWeights(row => row.P_E_BOSS = 1);
        (GetCard(war, Skirmish.Leader).atk, GetCard(war, Skirmish.Leader).hp) = (3, health);
        GetCard(war, Skirmish.Spears).atk = attack;

        Assert.Equal((price, decision), (price, Decide(war.Begin(Skirmish.Treasure, [(Skirmish.Spears, 2, 1)], []))));
    }

    [Fact]
    public void A_shot_that_nobody_can_answer_is_worth_taking()
    {
        var war = CreateWithForesight();
        war.SetBoardWeights(row => row.P_INDIRECT = 9);
        war.SD.sd_BattleRuleRangeAttack = [new() { type = Skirmish.HorseArchers, posx = [0], posy = [-1] }];
        (GetCard(war, Skirmish.Spears).atk, GetCard(war, Skirmish.Spears).hp) = (5, 9);

        Assert.Equal("shoots", Decide(war.Begin(Skirmish.Treasure, [(Skirmish.HorseArchers, 2, 3)], [(Skirmish.Spears, 2, 2)])));
    }

    [Fact]
    public void Archers_are_played_where_they_could_shoot()
    {
        var war = new Skirmish();
        war.SetHandWeights(row => (row.P_PUTABLE, row.P_E_OTHER_NEXT) = (1, 9));
        (GetCard(war, Skirmish.Spears).atk, GetCard(war, Skirmish.Spears).hp) = (0, 2);
        var battle = war.Begin(Skirmish.Archers, [(Skirmish.Treasure, 0, 4)], [(Skirmish.Spears, 3, 2)]);

        Assert.Equal(new Position(3, 4), Assert.IsType<OpUseCard>(new NewAI(battle, Actor.PLAYER).DoOperation()).p);
    }

    [Theory]
    [InlineData(StateId.Held, false)]
    [InlineData(StateId.AttackDown, true)]
    public void No_unit_arrives_within_reach_if_it_will_be_held_there(int state, bool isWithinReach)
    {
        var war = new Skirmish();
        war.SetHandWeights(row => (row.P_PUTABLE, row.P_E_OTHER_NEXT) = (1, 9));
        war.SD.sd_AbilityContents = [new() { ID = state }];
        GiveAbility(war, Skirmish.Archers, (int)TriggerType.CAME_ON_ENEMY, GiveState, state, 1, 3, 10000, 0);
        (GetCard(war, Skirmish.Archers).hp, GetCard(war, Skirmish.Archers).atk) = (2, 1);
        var battle = war.Begin(Skirmish.Spears, [(Skirmish.Treasure, 0, 4)], [(Skirmish.Archers, 3, 3)]);

        Assert.Equal(isWithinReach, Assert.IsType<OpUseCard>(new NewAI(battle, Actor.PLAYER).DoOperation()).p == new Position(3, 4));
    }

    [Theory]
    [InlineData(4, "shoots")]
    [InlineData(3, "end")]
    public void Nobody_rides_into_an_enemy_to_shoot_at_another(int row, string decision)
    {
        var war = CreateWithForesight();
        war.SetBoardWeights(row => row.P_INDIRECT = 9);
        var battle = war.Begin(Skirmish.Treasure, [(Skirmish.HorseArchers, 0, 3)], [(Skirmish.Spears, 1, 1), (Skirmish.Archers, 1, row)]);

        Assert.Equal(decision, Decide(battle));
    }

    [Fact]
    public void If_one_enemy_is_too_costly_to_strike_a_unit_strikes_another()
    {
        var war = CreateWithForesight();
        war.SetBoardWeights(row => row.P_E_OTHER = 1);
        (GetCard(war, Skirmish.Spears).ev, GetCard(war, Skirmish.Archers).atk, GetCard(war, Skirmish.Archers).hp) = (20, 9, 1);
        (GetCard(war, Skirmish.HorseArchers).atk, GetCard(war, Skirmish.HorseArchers).hp) = (1, 9);
        war.SD.sd_BattleRuleMove.First(rule => rule.type == Skirmish.Archers).pos = []; // they only strike back
        var battle = war.Begin(Skirmish.Treasure, [(Skirmish.Spears, 2, 3)], [(Skirmish.Archers, 2, 2), (Skirmish.HorseArchers, 3, 3)]);

        Assert.Equal(new(3, 3), Assert.IsType<OpMove>(new NewAI(battle, Actor.PLAYER).DoOperation()).p);
    }

    [Fact]
    public void No_unit_steps_past_an_enemy_that_it_could_strike_down()
    {
        var war = CreateWithForesight();
        war.SetBoardWeights(row => (row.P_FORWARD, row.P_E_OTHER) = (9, 1));
        (GetCard(war, Skirmish.Archers).atk, GetCard(war, Skirmish.Archers).hp) = (0, 1);

        Assert.Equal("strikes", Decide(war.Begin(Skirmish.Treasure, [(Skirmish.Spears, 2, 3)], [(Skirmish.Archers, 3, 3)])));
    }

    [Theory]
    [InlineData(9, "end")]
    [InlineData(1, "steps")]
    public void A_unit_that_charges_past_an_enemy_weighs_the_fight_with_it(int health, string decision)
    {
        var war = CreateWithForesight();
        war.SetBoardWeights(row => row.P_FORWARD = 9);
        war.SD.sd_AbilityContents = [new() { ID = StateId.Tokkan, count = 1 }];
        war.SD.sd_BattleRuleMove.First(rule => rule.type == Skirmish.HorseArchers).pos = [new() { y = -2 }];
        war.SD.sd_BattleRuleMove.First(rule => rule.type == Skirmish.Archers).pos = []; // they only strike back
        (GetCard(war, Skirmish.Archers).hp, GetCard(war, Skirmish.Archers).atk) = (health, 3);
        var battle = war.Begin(Skirmish.Treasure, [(Skirmish.HorseArchers, 2, 4)], [(Skirmish.Archers, 2, 3)]);
        battle.data.FindCard(2, 4)!.AddState(StateId.Tokkan, 99, 99, 0);

        Assert.Equal(decision, Decide(battle));
    }

    [Theory]
    [InlineData(0, 0, "end")]
    [InlineData(0, 1, "steps")]
    public void Nobody_walks_to_the_edge_only_to_be_sent_back(int x, int y, string decision)
    {
        var war = CreateWithForesight();
        war.SetBoardWeights(row => row.P_FORWARD = 1);

        Assert.Equal(decision, Decide(war.Begin(Skirmish.Treasure, [(Skirmish.Spears, x, y + 1)], [])));
    }

    [Theory]
    [InlineData("it costs more than it takes", 9, 2, 9, "end")]
    [InlineData("he falls", 9, 2, 1, "steps")]
    [InlineData("it is no way out of his reach", 0, 3, 9, "end")]
    public void A_unit_sent_back_onto_an_enemy_weighs_the_fight_with_it(string outcome, int approachWeight, int attack, int health, string decision)
    {
        var war = CreateWithForesight();
        war.SetBoardWeights(row => row.P_E_BOSS_APPROACH = approachWeight);
        LimitSpearsToDiagonal(war);
        (GetCard(war, Skirmish.Spears).atk, GetCard(war, Skirmish.Archers).atk, GetCard(war, Skirmish.Archers).hp) = (1, attack, health);

        Assert.Equal((outcome, decision), (outcome, Decide(war.Begin(Skirmish.Treasure, [(Skirmish.Spears, 0, 1)], [(Skirmish.Archers, 1, 1)]))));
    }

    [Fact]
    public void A_leader_is_brought_down_from_behind_as_well()
    {
        var war = CreateWithForesight();
        war.SetBoardWeights(row => row.P_MY_CHANCE = 9);
        LimitSpearsToDiagonal(war);
        GetCard(war, Skirmish.Leader).hp = 2;
        var battle = war.Begin(Skirmish.Treasure, [(Skirmish.Spears, 0, 1)], []);
        battle.data.players[Actor.ENEMY].leader.SetPosition(new(1, 1));

        Assert.Equal("steps", Decide(battle));
    }

    [Theory]
    [InlineData(10, "steps")]
    [InlineData(1, "steps")]
    [InlineData(0, "end")]
    public void A_leader_steps_out_of_reach(int attack, string decision)
    {
        var war = CreateWithForesight();
        war.SD.sd_BattleRuleMove = [.. war.SD.sd_BattleRuleMove, new() { type = Skirmish.Leader, pos = [new() { x = 1 }] }];
        GetCard(war, Skirmish.Spears).atk = attack;

        Assert.Equal(decision, Decide(war.Begin(Skirmish.Treasure, [], [(Skirmish.Spears, 2, 4)])));
    }

    [Theory]
    [InlineData("nobody can fell him", 1, 1, true)]
    [InlineData("both together can", 2, 1, true)]
    [InlineData("both together can with ease", 3, 2, false)]
    [InlineData("a shot fells him", 0, 3, false)]
    [InlineData("his leader could fall", 0, 3, true, 1)]
    public void A_unit_that_is_played_needs_a_fair_chance_to_strike(string danger, int hit, int shot, bool isPlayed, int leaderHealth = 9)
    {
        var war = new Skirmish();
        war.SetHandWeights(row => (row.P_PUTABLE, row.P_E_OTHER_NEXT) = (1, 9));
        (GetCard(war, Skirmish.HorseArchers).atk, GetCard(war, Skirmish.HorseArchers).hp, GetCard(war, Skirmish.Archers).atk) = (hit, 1, shot);
        GetCard(war, Skirmish.Leader).hp = leaderHealth;
        var battle = war.Begin(Skirmish.Spears, [(Skirmish.Treasure, 0, 4)], [(Skirmish.HorseArchers, 3, 3), (Skirmish.Archers, 3, 2), (Skirmish.Archers, 2, 3)]);

        Assert.Equal((danger, isPlayed), (danger, Assert.IsType<OpUseCard>(new NewAI(battle, Actor.PLAYER).DoOperation()).p == new Position(3, 4)));
    }

    [Theory]
    [InlineData(3, "steps")]
    [InlineData(2, "end")]
    public void A_soldier_who_could_fall_steps_out_of_reach(int attack, string decision)
    {
        var war = CreateWithForesight();
        GetCard(war, Skirmish.Archers).atk = attack;

        Assert.Equal(decision, Decide(war.Begin(Skirmish.Treasure, [(Skirmish.Spears, 2, 3)], [(Skirmish.Archers, 2, 2)])));
    }

    [Theory]
    [InlineData(StateId.Bousou, "end")]
    [InlineData(StateId.Tokkan, "steps")]
    public void No_unit_runs_to_its_death(int state, string decision)
    {
        var war = CreateWithForesight();
        war.SetBoardWeights(row => row.P_FORWARD = 1);
        war.SD.sd_AbilityContents = [new() { ID = state }];
        var battle = war.Begin(Skirmish.Treasure, [(Skirmish.HorseArchers, 0, 1)], []);
        battle.data.FindCard(new Position(0, 1))!.AddState(state, 9, 1, 0);

        Assert.Equal(decision, Decide(battle));
    }

    [Theory]
    [InlineData(Skirmish.Spears, 1, "steps")]
    [InlineData(Skirmish.Spears, 0, "end")]
    [InlineData(Skirmish.HorseArchers, 0, "steps")] // they can still break through
    public void A_unit_that_can_hurt_nobody_does_not_advance(int type, int attack, string decision)
    {
        var war = CreateWithForesight();
        war.SetBoardWeights(row => row.P_FORWARD = 1);
        GetCard(war, type).atk = attack;

        Assert.Equal(decision, Decide(war.Begin(Skirmish.Treasure, [(type, 2, 4)], [])));
    }

    [Theory]
    [InlineData(2, (int)TriggerType.DAMAGE_HIT, "strikes")]
    [InlineData(1, (int)TriggerType.DAMAGE_HIT, "end")]
    [InlineData(1, (int)TriggerType.DEAD, "strikes")]
    [InlineData(2, (int)TriggerType.DAMAGE_HIT, "strikes", true)]
    public void Nobody_merely_scratches_a_leader_who_profits_from_it(int attack, int trigger, string decision, bool isShielded = false)
    {
        var war = CreateWithForesight();
        war.SetBoardWeights(row => row.P_E_BOSS = 1);
        war.SD.sd_AbilityContents = [new() { ID = StateId.Otate }];
        GiveAbility(war, Skirmish.Leader, trigger, DrawCards, 0, 0);
        (GetCard(war, Skirmish.Leader).hp, GetCard(war, Skirmish.Leader).atk) = (20, 0);
        GetCard(war, Skirmish.Spears).atk = attack;
        var battle = war.Begin(Skirmish.Treasure, [(Skirmish.Spears, 2, 1)], []);
        if (isShielded)
            battle.data.players[Actor.ENEMY].leader.AddState(StateId.Otate, 9, 1, 0);

        Assert.Equal(decision, Decide(battle));
    }

    [Theory]
    [InlineData(2, "steps")]
    [InlineData(3, "end")]
    public void No_unit_leaves_its_comrades_if_it_cannot_act_next_turn(int turns, string decision)
    {
        var war = CreateWithForesight();
        war.SetBoardWeights(row => row.P_FORWARD = 1);
        war.SD.sd_AbilityContents = [new() { ID = StateId.Held }];
        var battle = war.Begin(Skirmish.Treasure, [(Skirmish.Spears, 2, 4)], []);
        battle.data.FindCard(new Position(2, 4))!.AddState(StateId.Held, turns, 1, 0);

        Assert.Equal(decision, Decide(battle));
    }

    [Theory]
    [InlineData(2, "steps")]
    [InlineData(3, "end")]
    public void Riders_fear_only_spears_that_could_fell_them(int attack, string decision)
    {
        var war = CreateWithForesight();
        war.SetBoardWeights(row => (row.P_FORWARD, row.P_E_OTHER) = (1, 1));
        war.SD.sd_BattleRuleRangeAttack = [];
        GetCard(war, Skirmish.Spears).atk = attack;

        Assert.Equal(decision, Decide(war.Begin(Skirmish.Treasure, [(Skirmish.HorseArchers, 2, 3)], [(Skirmish.Spears, 2, 1)])));
    }

    [Fact]
    public void Nobody_blocks_a_comrades_way_out()
    {
        var war = CreateWithForesight();
        war.SetBoardWeights(row => (row.P_FORWARD, row.P_MY_RISK) = (5, -2));
        GetCard(war, Skirmish.Archers).atk = 3;
        var battle = war.Begin(Skirmish.Treasure, [(Skirmish.Spears, 3, 4), (Skirmish.Spears, 2, 3)], [(Skirmish.Archers, 2, 2)]);

        var step = Assert.IsType<OpMove>(new NewAI(battle, Actor.PLAYER).DoOperation());

        Assert.Equal((new Position(2, 3), new Position(3, 3)), (battle.data.FindCard(step.u)!.pos, step.p));
    }

    [Theory]
    [InlineData(4, 0)]
    [InlineData(5, 1)]
    public void Soldiers_who_can_bring_a_leader_down_together_strike_nobody_else(int health, int row)
    {
        var war = CreateWithForesight();
        war.SetBoardWeights(row => (row.P_E_OTHER, row.P_E_BOSS, row.P_MY_CHANCE) = (9, 1, 99));
        GetCard(war, Skirmish.Leader).hp = health;
        var battle = war.Begin(Skirmish.Treasure, [(Skirmish.Spears, 2, 1), (Skirmish.Spears, 1, 0)], [(Skirmish.Archers, 3, 1)]);

        Assert.Equal(new(2 + row, row), Assert.IsType<OpMove>(new NewAI(battle, Actor.PLAYER).DoOperation()).p);
    }

    [Theory]
    [InlineData("a card is played", (int)TriggerType.CAME_ON, 1, "OpUseCard")]
    [InlineData("a card is kept", (int)TriggerType.CAME_ON, 2, "OpTurnEnd")]
    [InlineData("the last cards are kept", (int)TriggerType.CAME_ON, 1, "OpTurnEnd", 0, false, -1)]
    [InlineData("a rider breaks through", (int)TriggerType.RETURN, 1, "OpMove")]
    [InlineData("a rider stays", (int)TriggerType.RETURN, 2, "OpTurnEnd")]
    [InlineData("he stays for what he would bring home", (int)TriggerType.RETURN, 1, "OpTurnEnd", 1)]
    [InlineData("he strikes whoever stands in his way", (int)TriggerType.RETURN, 1, "OpMove", 0, true)]
    [InlineData("he spares whoever stands in his way", (int)TriggerType.RETURN, 2, "OpTurnEnd", 0, true)]
    public void Nobody_draws_from_an_empty_deck(
        string behaviour, int trigger, int draws, string decision, int reward = 0, bool isBlocked = false, int riskWeight = 0)
    {
        var war = new Skirmish();
        war.SetHandWeights(row => (row.P_PUTABLE, row.P_MY_RISK) = (trigger == (int)TriggerType.CAME_ON ? 1 : 0, riskWeight));
        war.SetBoardWeights(row => row.P_FORWARD = 1);
        GiveAbility(war, Skirmish.HorseArchers, trigger, DrawCards, draws, 0);
        war.SD.sd_SoldierType.First(type => type.ID == Skirmish.HorseArchers).bounce_draw = reward;
        var units = trigger == (int)TriggerType.RETURN ? new[] { (Skirmish.HorseArchers, 0, 1) } : [];
        GetCard(war, Skirmish.Archers).hp = 1;
        var enemies = isBlocked ? new[] { (Skirmish.Archers, 0, 0) } : [];

        Assert.Equal((behaviour, decision),
            (behaviour, new NewAI(war.Begin(Skirmish.HorseArchers, units, enemies), Actor.PLAYER).DoOperation()!.GetType().Name));
    }

    static Skirmish CreateWithForesight()
    {
        var war = new Skirmish();
        war.SetBoardWeights(row => row.P_E_BOSS_NEXT = 1);
        return war;
    }

    /// <summary>Lets spears take only one step, diagonally ahead to the right.</summary>
    static void LimitSpearsToDiagonal(Skirmish war) => war.SD.sd_BattleRuleMove.First(rule => rule.type == Skirmish.Spears).pos = [new() { x = 1, y = -1 }];

    /// <summary>Gives a card the one ability of the war, which acts on all enemy units.</summary>
    static void GiveAbility(Skirmish war, int card, int trigger, int effect, params int[] values)
    {
        war.SD.sd_AbilityTarget = [new() { ID = 1, target = 4 }];
        war.SD.sd_AbilityEffect = [new() { ID = 8, effect = effect, value = values }];
        war.SD.sd_Ability = [new() { ID = 7, target_id = 1, trigger = trigger, per = 10000, effects = [8] }];
        GetCard(war, card).ability = [7];
    }

    static Card GetCard(Skirmish war, int id) => war.SD.sd_Card.First(card => card.ID == id);

    static string Decide(QaGameManager battle) => new NewAI(battle, Actor.PLAYER).DoOperation() switch
    {
        OpMove move when battle.data.FindCard(move.p) != null => "strikes",
        OpMove => "steps",
        OpIndirectAttack => "shoots",
        OpTurnEnd => "end",
        var other => $"{other}",
    };
}
