using Morvesk.Content.Data.Writing;
using staticdata;

namespace Morvesk.Content.Data.War;

/// <summary>The soldier types: how they move, shoot and break through.</summary>
static class SoldierTypes
{
    // Spears stop horses, infantry flanks, riders run, archers need cover, engines are slow and heavy.
    static readonly SoldierTypeDraft[] All =
    [
        new(SoldierKind.Leader, "Leader", "將", "When it falls, the battle is lost.")
        {
            Moves = CellDiagram.Parse(
                ".x.",
                "xox",
                ".x."),
        },
        new(SoldierKind.Spears, "Spearmen", "槍", "Strike first against riders.")
        {
            Moves = CellDiagram.Parse(
                ".x.",
                "xox"),
            Joust = 1, DebateOrder = 3,
        },
        new(SoldierKind.Infantry, "Infantry", "步", "Step and strike diagonally as well.")
        {
            Moves = CellDiagram.Parse(
                "xxx",
                "xox"),
            Joust = 1, DebateOrder = 1,
        },
        new(SoldierKind.Cavalry, "Cavalry", "騎",
            "May act in the turn in which they are played. At the far edge they break through: 2 damage to the enemy leader, and they return to your deck.")
        {
            Moves = CellDiagram.Parse(
                ".x.",
                ".x.",
                "xox"),
            Joust = 1, DebateOrder = 4, BreakthroughDamage = 2,
        },
        new(SoldierKind.MountedArchers, "Mounted archers", "射",
            "Drag them onto a target to ride and shoot in one go. "
            + "At the far edge they break through: 1 damage to the enemy leader, you draw a card, and they return to your deck.")
        {
            Moves = CellDiagram.Parse(
                ".x.",
                "xox",
                ".x."),
            Shots = CellDiagram.Parse(
                "x",
                "x",
                "o"),
            Joust = 1, DebateOrder = 4, BreakthroughDamage = 1, BreakthroughDraw = 1,
        },
        new(SoldierKind.Archers, "Archers", "弓", "Shoot over others, but not at whoever stands directly in front of them.")
        {
            Moves = CellDiagram.Parse(
                ".x.",
                "xox"),
            Shots = CellDiagram.Parse(
                ".x.",
                ".x.",
                "x.x",
                ".o."),
            DebateOrder = 2,
        },
        new(SoldierKind.SiegeEngine, "Siege engines", "攻", "Slow, but they shoot far and wide.")
        {
            Moves = CellDiagram.Parse(
                "x",
                "o"),
            Shots = CellDiagram.Parse(
                ".x.",
                "xxx",
                "...",
                ".o."),
            DebateOrder = 5,
        },
        new(SoldierKind.Treasure, "Treasure", "寶", "Works at once and is gone. A deck holds at most four."),
    ];

    public static void Fill(DATAPOOL pool)
    {
        pool.sd_SoldierType = [.. All.Select(draft => new SoldierType
        {
            ID = draft.Troop, effect = draft.Troop, name = draft.Name, letter = draft.Letter, special = draft.Description, description = draft.Description,
            indirect_attack = draft.Shots.Length > 0 ? 1 : 0, joust = draft.Joust, word = draft.DebateOrder,
            bounce_damage = draft.BreakthroughDamage, bounce_draw = draft.BreakthroughDraw,
        })];
        pool.sd_BattleRuleMove = [.. All.Where(draft => draft.Moves.Length > 0).Select(draft => new BattleRuleMove
        {
            ID = draft.Troop, type = draft.Troop, pos = [.. draft.Moves.Select(cell => new BattleRuleMove_pos { x = cell.X, y = cell.Y })],
        })];
        pool.sd_BattleRuleRangeAttack = [.. All.Where(draft => draft.Shots.Length > 0).Select(draft => new BattleRuleRangeAttack
        {
            ID = draft.Troop, type = draft.Troop,
            posx = [.. draft.Shots.Select(cell => cell.X)], posy = [.. draft.Shots.Select(cell => cell.Y)],
            pos = [.. draft.Shots.Select(cell => new BattleRuleRangeAttack_pos { x = cell.X, y = cell.Y })],
        })];
    }

    sealed record SoldierTypeDraft(int Troop, string Name, string Letter, string Description)
    {
        public (int X, int Y)[] Moves { get; init; } = [];
        public (int X, int Y)[] Shots { get; init; } = [];

        /// <summary>1 when its heroes can be challenged to a duel.</summary>
        public int Joust { get; init; }

        /// <summary>The worst talkers are called to debates first: 1 before 5.</summary>
        public int DebateOrder { get; init; }
        public int BreakthroughDamage { get; init; }
        public int BreakthroughDraw { get; init; }
    }
}
