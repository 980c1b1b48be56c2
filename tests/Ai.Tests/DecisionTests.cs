namespace Morvesk.Ai.Tests;

public sealed class DecisionTests
{
    [Theory]
    [InlineData(1, 0, "play 3 on 0,4")]
    [InlineData(0, 100, "end")]
    public void A_card_needs_a_good_cell_however_precious_it_is(int cellWeight, int cardValue, string decision)
    {
        var war = new Skirmish();
        war.SetHandWeights(row => row.P_PUTABLE = cellWeight);
        Array.ForEach(war.SD.sd_Card, card => card.ev = cardValue);

        AssertDecision(decision, war.Begin(Skirmish.Spears, [(Skirmish.Spears, 1, 4)], []));
    }

    [Theory]
    [InlineData(0, "end")]
    [InlineData(1, "play 2 on 0,5")]
    public void A_lone_leader_accepts_any_cell_for_the_unit_it_wants_in_front(int frontWeight, string decision)
    {
        var war = new Skirmish();
        war.SetHandWeights(row => row.P_MY_BOSS_FR = frontWeight);

        AssertDecision(decision, war.Begin(Skirmish.Spears, [], []));
    }

    [Theory]
    [InlineData(5, "end")]
    [InlineData(6, "move 2 to 0,0")]
    public void A_unit_moves_only_when_that_is_worth_more_than_staying(int forwardWeight, string decision)
    {
        var war = new Skirmish();
        war.SetBoardWeights(row => (row.P_BEFORE_BOUNCE, row.P_FORWARD) = (5, forwardWeight));

        AssertDecision(decision, war.Begin(Skirmish.Spears, [(Skirmish.Spears, 0, 1)], []));
    }

    [Theory]
    [InlineData(1, "play 3 on 0,4")]
    [InlineData(2, "move 2 to 1,3")]
    public void The_heaviest_candidate_wins_and_cards_win_ties(int forwardWeight, string decision)
    {
        var war = new Skirmish();
        war.SetHandWeights(row => row.P_PUTABLE = 1);
        war.SetBoardWeights(row => row.P_FORWARD = forwardWeight);

        AssertDecision(decision, war.Begin(Skirmish.Spears, [(Skirmish.Spears, 1, 4)], []));
    }

    [Theory]
    [InlineData(Skirmish.Archers, 1, 2, "shoot 2 at 502")]
    [InlineData(Skirmish.HorseArchers, 1, 1, "shoot 2 at 502 from 1,3")]
    public void Archers_shoot_at_those_in_reach(int archers, int x, int y, string decision)
    {
        var war = new Skirmish();
        war.SetBoardWeights(row => row.P_INDIRECT = 1);

        AssertDecision(decision, war.Begin(Skirmish.Spears, [(archers, 1, 4)], [(Skirmish.Spears, x, y)]));
    }

    [Theory]
    [InlineData(0, "end")]
    [InlineData(StateId.Enbou, "end")]
    [InlineData(StateId.Otate, "shoot 2 at 502")]
    [InlineData(StateId.Enbou, "shoot 2 at 502", (int)TriggerType.ATTACK)]
    public void A_shot_without_effect_is_left_out(int protection, string decision, int trigger = 0)
    {
        var war = new Skirmish();
        war.SetBoardWeights(row => row.P_INDIRECT = 1);
        war.SD.sd_AbilityContents = [new() { ID = StateId.Enbou }, new() { ID = StateId.Otate }];
        war.SD.sd_AbilityTarget = [new() { ID = 1 }];
        war.SD.sd_Ability = [new() { ID = 7, target_id = 1, trigger = trigger }];
        var archers = war.SD.sd_Card.First(card => card.ID == Skirmish.Archers);
        (archers.atk, archers.ability) = (protection == 0 ? 0 : 2, [7]);
        var battle = war.Begin(Skirmish.Spears, [(Skirmish.Archers, 1, 4)], [(Skirmish.Spears, 1, 2)]);
        if (protection != 0)
            battle.data.FindCard(1, 2)!.AddState(protection, 99, 99, 0);

        AssertDecision(decision, battle);
    }

    [Theory]
    [InlineData("no harm", 0, 1, 9, "end")]
    [InlineData("harm, and it lives", 1, 2, 9, "strikes")]
    [InlineData("harm, and it falls", 2, 3, 9, "end")]
    [InlineData("both fall", 2, 3, 2, "strikes")]
    [InlineData("harm to a leader, and it falls", 2, 3, 9, "strikes", true)]
    [InlineData("no harm to a leader", 0, 1, 9, "end", true)]
    [InlineData("no harm, but a skill", 0, 1, 9, "strikes", false, (int)TriggerType.ATTACK)]
    public void A_blow_that_is_not_worth_it_is_left_out(
        string effect, int attack, int counterDamage, int health, string decision, bool targetsLeader = false, int trigger = 0)
    {
        var war = new Skirmish();
        war.SetBoardWeights(row => row.P_E_OTHER = row.P_E_BOSS = 1);
        war.SD.sd_AbilityTarget = [new() { ID = 1 }];
        war.SD.sd_Ability = [new() { ID = 7, target_id = 1, trigger = trigger }];
        var spears = war.SD.sd_Card.First(card => card.ID == Skirmish.Spears);
        (spears.atk, spears.hp, spears.ability) = (attack, 3, [7]);
        foreach (var enemy in war.SD.sd_Card.Where(card => card != spears))
            (enemy.atk, enemy.hp) = (counterDamage, health);
        var battle = war.Begin(Skirmish.Spears, [(Skirmish.Spears, 2, targetsLeader ? 1 : 3)], targetsLeader ? [] : [(Skirmish.Archers, 2, 2)]);

        Assert.Equal((effect, decision), (effect, new NewAI(battle, Actor.PLAYER).DoOperation() is OpMove ? "strikes" : "end"));
    }

    [Theory]
    [InlineData(Skirmish.Spears, 1, 2, "end")]
    [InlineData(Skirmish.Spears, 1, 2, "move 2 to 1,3", true)]
    [InlineData(Skirmish.Spears, 1, 3, "move 2 to 1,3")]
    [InlineData(Skirmish.HorseArchers, 1, 1, "end")]
    [InlineData(Skirmish.HorseArchers, 1, 1, "shoot 2 at 502 from 1,3", true)]
    public void No_unit_goes_where_the_ground_would_hold_it_except_to_strike(int troop, int x, int y, string decision, bool ignoresMarsh = false)
    {
        var war = new Skirmish();
        war.SetBoardWeights(row => (row.P_FORWARD, row.P_INDIRECT, row.P_E_KOUHEI) = (1, 1, 1));
        war.SD.sd_GameBoardSize[0].obj = [.. Enumerable.Repeat(Skirmish.Marsh, 20), .. new int[10]];
        var battle = war.Begin(Skirmish.Spears, [(troop, 1, 4)], [(Skirmish.Spears, x, y)]);
        if (ignoresMarsh)
            battle.data.FindCard(1, 4)!.AddState(StateId.Suigun, 99, 99, 0);

        AssertDecision(decision, battle);
    }

    [Theory]
    [InlineData("the enemy would beat it", 3, 4, "end")]
    [InlineData("it would survive", 2, 4, "move 2 to 1,3")]
    [InlineData("both would fall", 3, 2, "move 2 to 1,3")]
    [InlineData("it does not see soldiers", 3, 4, "move 2 to 1,3", -1)]
    public void No_unit_steps_in_front_of_an_enemy_that_would_beat_it_for_nothing(string outlook, int attack, int health, string decision, int fightWeight = 1)
    {
        var war = new Skirmish();
        war.SetBoardWeights(row => (row.P_FORWARD, row.P_E_OTHER) = (1, fightWeight));
        var archers = war.SD.sd_Card.First(card => card.ID == Skirmish.Archers);
        (archers.atk, archers.hp) = (attack, health);
        var battle = war.Begin(Skirmish.Spears, [(Skirmish.Spears, 1, 4)], [(Skirmish.Archers, 1, 2)]);

        Assert.Equal((outlook, decision), (outlook, Text(new NewAI(battle, Actor.PLAYER).DoOperation())));
    }

    [Theory]
    [InlineData("nobody reaches him there", 2, 3, "move 1 to 2,4")]
    [InlineData("somebody does", 3, 3, "end")]
    [InlineData("he fells whom he strikes", 4, 2, "move 1 to 2,4")]
    [InlineData("he only pays for the blow", 4, 3, "end")]
    public void A_leader_keeps_out_of_danger(string outlook, int y, int health, string decision)
    {
        var war = new Skirmish();
        war.SetBoardWeights(row => row.P_FORWARD = 1);
        war.SD.sd_BattleRuleMove = [.. war.SD.sd_BattleRuleMove, new() { type = Skirmish.Leader, pos = [new() { y = -1 }] }];
        war.SD.sd_Card.First(card => card.ID == Skirmish.Spears).hp = health;
        var battle = war.Begin(Skirmish.Treasure, [], [(Skirmish.Spears, 2, y)]);

        Assert.Equal((outlook, decision), (outlook, Text(new NewAI(battle, Actor.PLAYER).DoOperation())));
    }

    [Fact]
    public void No_card_is_played_where_the_ground_would_hold_it()
    {
        var war = new Skirmish();
        war.SetHandWeights(row => row.P_PUTABLE = 1);
        war.SD.sd_GameBoardSize[0].obj[25] = Skirmish.Marsh;

        AssertDecision("play 2 on 1,5", war.Begin(Skirmish.Spears, [], []));
    }

    [Theory]
    [InlineData(9, "end")]
    [InlineData(10, "move 2 to 2,0")]
    public void A_chance_counts_only_when_the_enemy_leader_would_fall(int attack, string decision)
    {
        var war = new Skirmish();
        war.SetBoardWeights(row => row.P_MY_CHANCE = 1);
        Array.ForEach(war.SD.sd_Card, card => card.atk = attack);

        AssertDecision(decision, war.Begin(Skirmish.Spears, [(Skirmish.Spears, 2, 1)], []));
    }

    [Theory]
    [InlineData(false, "move 2 to 1,2")]
    [InlineData(true, "move 2 to 2,3")]
    public void A_taunting_enemy_must_be_attacked_first(bool taunts, string decision)
    {
        var war = new Skirmish();
        war.SetBoardWeights(row => (row.P_E_OTHER, row.P_E_KOUHEI) = (2, 1));
        var battle = war.Begin(Skirmish.Spears, [(Skirmish.Spears, 1, 3)], [(Skirmish.Archers, 1, 2), (Skirmish.Spears, 2, 3)]);
        if (taunts)
            battle.data.FindCard(2, 3)!.AddState(StateId.Chohatsu, 99, 99, 0);

        AssertDecision(decision, battle);
    }

    [Fact]
    public void A_formation_is_called_once_by_the_unit_that_owns_it()
    {
        var war = new Skirmish();
        war.SetBoardWeights(row => row.P_USE_FORMATION = 1);
        war.SD.sd_AbilityTarget = [new() { ID = 1, target = 1 }];
        war.SD.sd_Formation = [new() { ID = 7, next = 7, fposID = 8, target_id = 1 }];
        war.SD.sd_FormationPos = [new() { ID = 9, fposID = 8, pos = [new()] }];
        war.SD.sd_Card.First(card => card.ID == Skirmish.Spears).formation = [7];
        var battle = war.Begin(Skirmish.Archers, [(Skirmish.Spears, 1, 4)], []);

        AssertDecision("formation 7 of 2, placement 9", battle);
        AssertDecision("end", battle);
    }

    [Fact]
    public void The_opening_hand_returns_its_expensive_cards_once()
    {
        var war = new Skirmish();
        war.SD.sd_GameRule[0].second[0].draw = 5;
        war.SD.sd_Card.First(card => card.ID == Skirmish.Spears).cost = 2;
        war.SD.sd_Card.First(card => card.ID == Skirmish.Archers).cost = 3;
        var battle = war.CreateShuffledBattle(seed: 1, deckSize: 10, [Skirmish.Spears, Skirmish.Archers]);
        battle.PostOperation(new OpMariganReady());
        var hand = battle.data.players[Actor.ENEMY].hand;
        var expensive = hand.Where(card => card.sdata.ID == Skirmish.Archers).Select(card => card.uid).ToArray();
        Assert.InRange(expensive.Length, 1, 4);

        var decision = Assert.IsType<OpMarigan>(new NewAI(battle).DoOperation());

        Assert.Equal(expensive, decision.uids);
        Assert.True(battle.PostOperation(decision));
        Assert.Null(new NewAI(battle).DoOperation());
    }

    public static TheoryData<string, Action<DATAPOOL>, string> Faults => new()
    {
        { "no hand weights", pool => pool.sd_AIConfigHand = [], "move 2 to 1,3" },
        { "no board weights", pool => pool.sd_AIConfigboard = [], "play 3 on 0,4" },
        { "no pattern", pool => pool.sd_AIPattern = [], "end" },
        { "unknown rule", pool => pool.sd_AIPattern[0].rule[0].type = 7, "move 2 to 1,3" },
    };

    [Theory]
    [MemberData(nameof(Faults), DisableDiscoveryEnumeration = true)]
    public void Faulty_master_data_is_reported_once_and_disables_only_what_needs_it(string fault, Action<DATAPOOL> corrupt, string decision)
    {
        var war = new Skirmish();
        war.SetHandWeights(row => row.P_PUTABLE = 1);
        war.SetBoardWeights(row => row.P_FORWARD = 2);
        corrupt(war.SD);
        var battle = war.Begin(Skirmish.Spears, [(Skirmish.Spears, 1, 4)], []);
        var reports = new List<string>();

        new NewAI(battle, Actor.PLAYER, reports.Add).DoOperation();
        var operation = new NewAI(battle, Actor.PLAYER, reports.Add).DoOperation();

        Assert.Equal((fault, decision), (fault, Text(operation)));
        Assert.NotEmpty(reports);
        Assert.Distinct(reports);
    }

    /// <summary>The engine must accept the decision too.</summary>
    static void AssertDecision(string decision, QaGameManager battle)
    {
        var operation = new NewAI(battle, Actor.PLAYER).DoOperation()!;
        Assert.Equal(decision, Text(operation));
        Assert.True(battle.PostOperation(operation));
    }

    static string Text(OpBase? operation) => operation switch
    {
        OpUseCard play => $"play {play.u} on {play.p.x},{play.p.y}",
        OpMove move => $"move {move.u} to {move.p.x},{move.p.y}",
        OpIndirectAttack shot when shot.p == Position.Default => $"shoot {shot.u} at {shot.tid}",
        OpIndirectAttack shot => $"shoot {shot.u} at {shot.tid} from {shot.p.x},{shot.p.y}",
        OpFormation formation => $"formation {formation.fid} of {formation.uid}, placement {formation.fpid}",
        OpTurnEnd => "end",
        _ => $"{operation?.t}",
    };
}
