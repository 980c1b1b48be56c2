namespace QaGameLib.BattleCore
{
    /// <summary>Reads values from individual master records.</summary>
    public static class StaticdataExtensions
    {
        public static SoldierType? Soldier(this Card card, SDataPool master) => master.Soldier(card.attribute);

        /// <summary>The card's abilities for display outside a battle, without a unit.</summary>
        public static QaAbility[] Abilities(this Card card, SDataPool master) =>
            [.. card.ability.Where(id => id != 0).Select(id => new QaAbility(master, id))];

        /// <summary>The card's formations for display outside a battle, without a unit.</summary>
        public static QaFormation[] Formations(this Card card, SDataPool master) =>
            [.. card.formation.Where(id => id != 0).Select((id, index) => new QaFormation(master, id, index + 1))];

        public static QaFormation[] Formations(this Card card, QaGameManager manager, QaUnitParam unit) =>
            [.. card.formation.Where(id => id != 0).Select((id, index) => new QaFormation(manager, unit, id, index + 1))];

        /// <summary>The offsets to which a soldier type can move, without duplicates or its own cell.</summary>
        public static Position[] MoveRange(this IEnumerable<BattleRuleMove> rows, int attribute) =>
            Range(rows.Where(row => row.type == attribute).SelectMany(row => row.pos).Select(cell => new Position(cell.x, cell.y)));

        /// <summary>The offsets at which a soldier type can shoot.</summary>
        public static Position[] IndirectRange(this IEnumerable<BattleRuleRangeAttack> rows, int attribute) =>
            Range(rows.Where(row => row.type == attribute).SelectMany(row => row.posx.Zip(row.posy, (x, y) => new Position(x, y))));

        /// <summary>The stage's layouts for a kind of board, in a new array that the caller may shuffle.</summary>
        public static int[] BoardData(this Stage stage, int boardId) => boardId switch
        {
            1 or 5 => [.. stage.board76],
            2 or 4 => [.. stage.board75],
            3 => [.. stage.board54],
            _ => [],
        };

        internal static FormationCoordinate[] Coordinate(this Formation formation, SDataPool master, int formationId, QaUnitParam unit) =>
            [.. master.Shapes(formation.fposID).Select(shape => new FormationCoordinate(unit, formationId, shape.Id, shape.Offsets))];

        static Position[] Range(IEnumerable<Position> offsets) =>
            [.. offsets.Distinct().Where(offset => !offset.SameValue(0, 0))];
    }
}

namespace staticdata
{
    public static class StaticdataExtensions
    {
        public static bool IsIndirectAttack(this SoldierType soldier) => soldier.indirect_attack == 1;

        public static bool IsLeader(this SoldierType soldier) => soldier.ID == SoldierKind.Leader;
    }
}
