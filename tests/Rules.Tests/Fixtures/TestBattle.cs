using Morvesk.Arena.Scenarios;

namespace Morvesk.Rules.Tests;

/// <summary>
/// An ordinary battle from its first moment: a board 7 wide and 6 high, two players "a" and "b", and decks of plain
/// soldiers with a few simple abilities.
/// </summary>
public sealed class TestBattle : IStaticDataPool
{
    public const int Banner = 111, Arsonist = 112;

    public static readonly DATAPOOL Pool = BuildPool();

    public TestBattle(int seed = 1, Action<battle_init_data>? change = null, DATAPOOL? pool = null)
    {
        SD = pool ?? Pool;
        Start = new()
        {
            stageId = 1, ruleId = 1, boardId = 1, seed = seed, uid = "a",
            decks = [Deck("a", leader: 1, firstNumber: 1), Deck("b", leader: 2, firstNumber: 501)],
        };
        change?.Invoke(Start);
        Engine = new(this, Start);
    }

    public DATAPOOL SD { get; }

    /// <summary>The engine has already read it. To begin differently, use the constructor's <c>change</c>.</summary>
    public battle_init_data Start { get; }

    public QaGameManager Engine { get; }
    public ManageData Data => Engine.data;
    public QaPlayer First => Data.players[Actor.PLAYER];
    public QaPlayer Second => Data.players[Actor.ENEMY];

    /// <summary>Deals, lets both sides keep their hands and begins the first turn.</summary>
    public TestBattle Begin()
    {
        Engine.GameStart();
        Engine.PostOperation(new OpMariganReady());
        Engine.PostOperation(new OpMarigan([], "a"));
        Engine.PostOperation(new OpMarigan([], "b"));
        Engine.GetTimelines();
        Engine.PostOperation(new OpTurnStart());
        return this;
    }

    public void EndTurn() => Assert.True(Engine.PostOperation(new OpTurnEnd(Data.currentPlayer.uid)));

    public TL_Type[] DrainRecords() => [.. Engine.GetTimelines().Select(record => record.type)];

    static battle_user Deck(string player, int leader, int firstNumber)
    {
        int[] kinds = [101, 201, 301, 401, 501, 601, 111, 211, 311, 411, 511, 9001, 9002];
        int[] cards = [leader, .. kinds, .. kinds, .. kinds[..4]];
        return new()
        {
            playerid = player,
            leaderid = (short)firstNumber,
            deck = [.. cards.Select((card, index) => new battle_card(card, (short)(firstNumber + index)))],
        };
    }

    static DATAPOOL BuildPool()
    {
        var pool = ProvingGround.Build();
        pool.sd_GameBoardSize =
        [
            new()
            {
                ID = 76, size_x = 7, size_y = 6, leader = new() { x = 3, y = 5 }, obj = new int[42], pp = [2, 1, 0, 0, 0, 0],
                sub = [new() { x = 1, y = 4 }, new() { x = 0, y = 4 }, new() { x = 5, y = 4 }],
            },
        ];
        pool.sd_Stage = [new() { ID = 1, board76 = [76], weather = 1 }];
        pool.sd_Weather = [new() { ID = 1, next = 1 }];
        pool.sd_GameRule = [new() { ID = 1, turn = 20, returns = new() { back = 1 },
            first = CreateTurns<GameRule_first>(), second = CreateTurns<GameRule_second>() }];
        pool.sd_Card =
        [
            .. pool.sd_Card,
            Card(Banner, 101, 1, 4, 2, 10), Card(Arsonist, 101, 1, 1, 1, 17), Card(211, 201, 4, 4, 4, 11), Card(311, 301, 2, 2, 3, 12), Card(411, 401, 1, 2, 2, 13),
            Card(511, 501, 0, 3, 2, 14), Card(9001, 9999, 0, 0, 1, 15), Card(9002, 9999, 0, 0, 1, 16),
        ];
        pool.sd_Ability =
        [
            Ability(10, TriggerType.CAME_ON, 7, 1), Ability(11, TriggerType.ATTACK, 1, 2), Ability(12, TriggerType.RETURN, 1, 3),
            Ability(13, TriggerType.CAME_ON, 1, 4), Ability(14, TriggerType.MY_TURN_END, 7, 5), Ability(15, TriggerType.CAME_ON, 8, 6),
            Ability(16, TriggerType.CAME_ON, 3, 7), Ability(17, TriggerType.CAME_ON, 211, 8),
        ];
        pool.sd_AbilityTarget = [.. pool.sd_AbilityTarget, .. new[] { 1, 3, 7, 8, 211 }.Select(rule => new AbilityTarget { ID = rule, target = rule, opt_num = 1, posID = 116 })];
        pool.sd_AbilityEffect =
        [
            Effect(1, 17, 1, 0, 2), Effect(2, 17, 1, 1, 1), Effect(3, 29, 1, 0), Effect(4, 2, StateId.Hukuhei, 99, 99, 10000, 0),
            Effect(5, 37, 1, 1), Effect(6, 16, 2), Effect(7, 25, 2, 0), Effect(8, 10, 1, 3, 0, 1000),
        ];
        return pool;
    }

    static T[] CreateTurns<T>() where T : GameRule_turn, new() =>
        [new() { draw = 4 }, .. Enumerable.Range(1, 10).Select(turn => new T { pp = turn, draw = 1, formation = 1 })];

    static Card Card(int id, int type, int attack, int health, int cost, int ability) =>
        new() { ID = id, name = $"{id}", attribute = type, atk = attack, hp = health, cost = cost, ability = [ability], deck_limit = 3 };

    static Ability Ability(int id, TriggerType trigger, int rule, int effect) =>
        new() { ID = id, next = id, per = 10000, trigger = (int)trigger, target_id = rule, effects = [effect] };

    static AbilityEffect Effect(int id, int kind, params int[] values) => new() { ID = id, effect = kind, value = values };
}
