using Morvesk.Content.Data.Writing;
using staticdata;

namespace Morvesk.Arena.Scenarios;

/// <summary>
/// Rules and plain soldiers that never change, so that the results of a scenario don't depend on how the game's cards are
/// tuned today. The states are the game's own.
/// </summary>
public static class ProvingGround
{
    public static DATAPOOL Build() => new()
    {
        sd_SoldierType =
        [
            new() { ID = SoldierKind.Leader, name = "leader" },
            new() { ID = SoldierKind.Spears, name = "spears", joust = 1, bounce_draw = 1 },
            new() { ID = SoldierKind.Infantry, name = "swords", joust = 1, bounce_pp_up = 1 },
            new() { ID = SoldierKind.Cavalry, name = "riders", joust = 1, bounce_damage = 2, bounce_HD = 1 },
            new() { ID = SoldierKind.MountedArchers, name = "mounted archers", indirect_attack = 1, word = 2, bounce_damage = 1, bounce_pp_down = 1 },
            new() { ID = SoldierKind.Archers, name = "archers", indirect_attack = 1, word = 1 },
            new() { ID = SoldierKind.SiegeEngine, name = "engine", indirect_attack = 1 },
            new() { ID = SoldierKind.Treasure, name = "treasure" },
        ],
        sd_BattleRuleMove =
        [
            Moves(SoldierKind.Leader, (0, -1), (-1, 0), (1, 0), (0, 1)),
            Moves(SoldierKind.Spears, (0, -1), (-1, 0), (1, 0)),
            Moves(SoldierKind.Infantry, (0, -1), (-1, -1), (1, -1), (0, 1)),
            Moves(SoldierKind.Cavalry, (0, -1), (0, -2), (0, -3), (-1, 0), (1, 0)),
            Moves(SoldierKind.MountedArchers, (0, -1), (0, -2), (-1, 0), (1, 0)),
            Moves(SoldierKind.Archers, (0, -1)),
            Moves(SoldierKind.SiegeEngine, (0, -1)),
        ],
        sd_BattleRuleRangeAttack =
        [
            Shots(SoldierKind.MountedArchers, (0, -1), (0, -2)),
            Shots(SoldierKind.Archers, (0, -2), (-1, -1), (1, -1)),
            Shots(SoldierKind.SiegeEngine, (0, -2), (0, -3)),
        ],
        sd_Card =
        [
            Card(1, "Leader", SoldierKind.Leader, 2, 20, 0),
            Card(2, "Rival", SoldierKind.Leader, 2, 20, 0),
            Card(101, "Spears", SoldierKind.Spears, 2, 3, 1),
            Card(201, "Swords", SoldierKind.Infantry, 3, 3, 2),
            Card(301, "Riders", SoldierKind.Cavalry, 3, 2, 2),
            Card(401, "Mounted", SoldierKind.MountedArchers, 2, 2, 3),
            Card(501, "Archers", SoldierKind.Archers, 2, 1, 2),
            Card(601, "Engine", SoldierKind.SiegeEngine, 4, 1, 4),
        ],
        sd_AbilityTarget = [new() { ID = -1 }],
        sd_AbilityPos = [new() { ID = 116, pos = [new() { y = 1 }, new() { x = -1 }, new() { x = 1 }] }],
        sd_AbilityContents = [.. Words.AllStates.Select(state => state.ToRecord())],
        sd_BoardObject =
        [
            new() { ID = 0, move = 1, player = 2, ride = 1 },
            new() { ID = 1, name = "fire", move = 1, player = 2, ride = 1, effect = 1 },
            new() { ID = 2, name = "marsh", move = 1, player = 2, effect = 2, damage = 1 },
            new() { ID = 3, name = "fence", move = 1, player = 2, ride = 1, effect = 3 },
            new() { ID = 4, name = "rock" },
            new() { ID = 5, name = "mire", move = 1, player = 2, effect = 2, damage = 2 },
        ],
        // Fire does 1 damage for each turn it has left, a marsh 1; a mire only holds.
        sd_FireTable = [.. Enumerable.Range(1, 10).Select(turns => new FireTable { ID = turns, damage = [turns, 1, 0] })],
    };

    static Card Card(int id, string name, int type, int attack, int health, int cost) =>
        new() { ID = id, name = name, attribute = type, atk = attack, hp = health, cost = cost, deck_limit = 3, type = 1 };

    static BattleRuleMove Moves(int type, params (int x, int y)[] cells) =>
        new() { ID = type, type = type, pos = [.. cells.Select(cell => new BattleRuleMove_pos { x = cell.x, y = cell.y })] };

    static BattleRuleRangeAttack Shots(int type, params (int x, int y)[] cells) =>
        new() { ID = type, type = type, posx = [.. cells.Select(cell => cell.x)], posy = [.. cells.Select(cell => cell.y)] };
}
