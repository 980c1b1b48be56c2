namespace Morvesk.Ai.Tests;

/// <summary>
/// A small war on a 5 × 6 board: plain cards, no ability, all weights 0. The first side starts at the high rows and moves
/// first. Cards carry the id of their soldier type. Leaders cannot move.
/// </summary>
sealed class Skirmish : IStaticDataPool
{
    public const int Leader = 1, Spears = 101, Archers = 201, HorseArchers = 401, Treasure = 9999;
    public const int Fire = 1, Marsh = 2;

    static readonly int[] Types = [Leader, Spears, Archers, HorseArchers, Treasure];

    public DATAPOOL SD { get; } = new()
    {
        sd_Card = [.. Types.Select(type => new Card { ID = type, attribute = type, cost = 1, atk = 2, hp = type == Leader ? 10 : 3 })],
        sd_SoldierType = [.. Types.Select(type => new SoldierType { ID = type, indirect_attack = type is Archers or HorseArchers ? 1 : 0 })],
        sd_BattleRuleMove = [.. Types.Except([Leader]).Select(type => new BattleRuleMove { type = type, pos = [At(0, -1), At(1, 0)] })],
        sd_BattleRuleRangeAttack =
        [
            new() { type = Archers, posx = [0], posy = [-2] },
            new() { type = HorseArchers, posx = [0], posy = [-2] },
        ],
        sd_BoardObject =
        [
            new() { ID = 0, move = 1, player = 2, ride = 1 },
            new() { ID = Fire, move = 1, player = 2, effect = 1 },
            new() { ID = Marsh, move = 1, player = 2, effect = 2 },
        ],
        sd_AbilityContents = [new() { ID = StateId.Chohatsu }, new() { ID = StateId.Suigun }],
        sd_GameBoardSize = [new() { ID = 1, size_x = 5, size_y = 6, leader = new() { x = 2, y = 5 }, obj = new int[30], pp = new int[6] }],
        sd_Stage = [new() { ID = 1, board76 = [1] }],
        sd_GameRule =
        [
            new()
            {
                ID = 1, turn = 30, returns = new() { back = 1 },
                first = [.. Enumerable.Range(0, 11).Select(turn => new GameRule_first { draw = turn == 0 ? 0 : 1, pp = 3, formation = 1 })],
                second = [.. Enumerable.Range(0, 11).Select(turn => new GameRule_second { draw = turn == 0 ? 0 : 1, pp = 3, formation = 1 })],
            },
        ],
        sd_AIPattern = [new() { ID = 1, rule = [new() { type = 1 }] }],
        sd_AIConfigHand = [.. Types.Select(type => new AIConfigHand { attribute = type })],
        sd_AIConfigboard = [.. Types.Select(type => new AIConfigboard { attribute = type })],
    };

    public void SetHandWeights(Action<AIConfigHand> change) => Array.ForEach(SD.sd_AIConfigHand, change);

    public void SetBoardWeights(Action<AIConfigboard> change) => Array.ForEach(SD.sd_AIConfigboard, change);

    /// <summary>
    /// Begins the first side's first turn: the units stand on their cells, and its hand is the one card that it draws.
    /// The leaders are the cards 1 and 501; all others are numbered from there.
    /// </summary>
    public QaGameManager Begin(int drawnCard, (int Card, int X, int Y)[] own, (int Card, int X, int Y)[] enemies)
    {
        const int scripted = 5;
        var battle = CreateBattle(scripted, seed: 0, CreateSide("first", 1, own), CreateSide("second", 501, enemies));
        battle.GameStart();
        battle.PostOperation(new OpTurnStart());
        return battle;

        battle_user CreateSide(string player, int firstUid, (int Card, int X, int Y)[] units) =>
            Player(player, firstUid, [.. units.Select(unit => unit.Card), drawnCard, drawnCard],
                [.. units.Select((unit, index) => new first_unit { buid = (short)(firstUid + 1 + index), pos_x = unit.X, pos_y = unit.Y })]);
    }

    /// <summary>A battle with shuffled decks of the same cards, before the opening hands are dealt.</summary>
    public QaGameManager CreateShuffledBattle(int seed, int deckSize, int[] types)
    {
        int[] cards = [.. Enumerable.Range(0, deckSize).Select(index => types[index % types.Length])];
        var battle = CreateBattle(battleType: 1, seed, Player("first", 1, cards, []), Player("second", 501, cards, []));
        battle.GameStart();
        return battle;
    }

    QaGameManager CreateBattle(int battleType, int seed, params battle_user[] sides) => new(this, new()
    {
        stageId = 1, ruleId = 1, boardId = 1, battleType = battleType, seed = seed, uid = "first", decks = sides,
    });

    static battle_user Player(string name, int leaderUid, int[] cards, first_unit[] units) => new()
    {
        playerid = name,
        ai = 1,
        leaderid = (short)leaderUid,
        deck = [new(Leader, (short)leaderUid), .. cards.Select((card, index) => new battle_card(card, (short)(leaderUid + 1 + index)))],
        unit = units,
    };

    static BattleRuleMove_pos At(int x, int y) => new() { x = x, y = y };
}
