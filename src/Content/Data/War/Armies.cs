using Morvesk.Content.Data.Writing;
using staticdata;

namespace Morvesk.Content.Data.War;

/// <summary>The soldier types: how they move, shoot and break through.</summary>
static class Armies
{
    // Spears stop horses, infantry flanks, riders run, archers need cover, engines are slow and heavy.
    static readonly Army[] All =
    [
        new(Soldier.Leader, "Leader", "將", "When it falls, the battle is lost.")
        {
            Moves = Drawing.Cells(
                ".x.",
                "xox",
                ".x."),
        },
        new(Soldier.Spears, "Spearmen", "槍", "Strike first against riders.")
        {
            Moves = Drawing.Cells(
                ".x.",
                "xox"),
            Joust = 1, Word = 3,
        },
        new(Soldier.Infantry, "Infantry", "步", "Step and strike diagonally as well.")
        {
            Moves = Drawing.Cells(
                "xxx",
                "xox"),
            Joust = 1, Word = 1,
        },
        new(Soldier.Cavalry, "Cavalry", "騎",
            "May act in the turn in which they are played. At the far edge they break through: 2 damage to the enemy leader, and they return to your deck.")
        {
            Moves = Drawing.Cells(
                ".x.",
                ".x.",
                "xox"),
            Joust = 1, Word = 4, BreakDamage = 2,
        },
        new(Soldier.MountedArchers, "Mounted archers", "射",
            "Drag them onto a target to ride and shoot in one go. "
            + "At the far edge they break through: 1 damage to the enemy leader, you draw a card, and they return to your deck.")
        {
            Moves = Drawing.Cells(
                ".x.",
                "xox",
                ".x."),
            Shots = Drawing.Cells(
                "x",
                "x",
                "o"),
            Joust = 1, Word = 4, BreakDamage = 1, BreakDraw = 1,
        },
        new(Soldier.Archers, "Archers", "弓", "Shoot over others, but not at whoever stands directly in front of them.")
        {
            Moves = Drawing.Cells(
                ".x.",
                "xox"),
            Shots = Drawing.Cells(
                ".x.",
                ".x.",
                "x.x",
                ".o."),
            Word = 2,
        },
        new(Soldier.Engine, "Siege engines", "攻", "Slow, but they shoot far and wide.")
        {
            Moves = Drawing.Cells(
                "x",
                "o"),
            Shots = Drawing.Cells(
                ".x.",
                "xxx",
                "...",
                ".o."),
            Word = 5,
        },
        new(Soldier.Treasure, "Treasure", "寶", "Works at once and is gone. A deck holds at most four."),
    ];

    public static void Fill(DATAPOOL pool)
    {
        pool.sd_SoldierType = [.. All.Select(army => new SoldierType
        {
            ID = army.Troop, effect = army.Troop, name = army.Name, letter = army.Letter, special = army.Special, description = army.Special,
            indirect_attack = army.Shots.Length > 0 ? 1 : 0, joust = army.Joust, word = army.Word,
            bounce_damage = army.BreakDamage, bounce_draw = army.BreakDraw,
        })];
        pool.sd_BattleRuleMove = [.. All.Where(army => army.Moves.Length > 0).Select(army => new BattleRuleMove
        {
            ID = army.Troop, type = army.Troop, pos = [.. army.Moves.Select(cell => new BattleRuleMove_pos { x = cell.X, y = cell.Y })],
        })];
        pool.sd_BattleRuleRangeAttack = [.. All.Where(army => army.Shots.Length > 0).Select(army => new BattleRuleRangeAttack
        {
            ID = army.Troop, type = army.Troop,
            posx = [.. army.Shots.Select(cell => cell.X)], posy = [.. army.Shots.Select(cell => cell.Y)],
            pos = [.. army.Shots.Select(cell => new BattleRuleRangeAttack_pos { x = cell.X, y = cell.Y })],
        })];
    }

    sealed record Army(int Troop, string Name, string Letter, string Special)
    {
        public (int X, int Y)[] Moves { get; init; } = [];
        public (int X, int Y)[] Shots { get; init; } = [];

        /// <summary>1 when its heroes can be challenged to a duel.</summary>
        public int Joust { get; init; }

        /// <summary>The worst talkers are called to debates first: 1 before 5.</summary>
        public int Word { get; init; }
        public int BreakDamage { get; init; }
        public int BreakDraw { get; init; }
    }
}
