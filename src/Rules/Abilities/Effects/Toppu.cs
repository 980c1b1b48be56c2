namespace QaGameLib.BattleCore;

/// <summary>Pushes the targets along their column. Those that are blocked take damage.</summary>
sealed class Toppu : EffectBase
{
    public override void Excute()
    {
        var targets = TargetsOnBoard();
        if (targets.Length == 0)
            return;
        var damagedUnits = new List<QaUnitParam>();
        var rows = user.owner == Actor.PLAYER ? Value(0) : -Value(0);
        Report(targets.Select(unit => Push(unit, rows, damagedUnits)));
        CheckDeaths(damagedUnits);
        foreach (var unit in targets)
            unit.ApplyFenceAndFarEdge();
    }

    QaValue Push(QaUnitParam unit, int rows, List<QaUnitParam> damagedUnits)
    {
        var end = unit.pos;
        var steps = 0;
        for (; steps < Math.Abs(rows); steps++)
        {
            var next = new Position(end.x, end.y + Math.Sign(rows));
            if (!data.board.IsMovePosition(next, unit) || data.FindCard(next) != null)
                break;
            end = next;
        }
        int? damage = null;
        if (steps < Math.Abs(rows) && Value(1) > 0)
        {
            var damagedUnit = unit.GetDamageUnit();
            damage = damagedUnit.Damage(Value(1));
            damagedUnits.Add(damagedUnit);
            // A leader whose guard takes the damage is not pushed.
            if (damagedUnit != unit)
                return new(damagedUnit.Copy()) { hpDown = damage };
        }
        unit.SetPosition(end);
        return new(unit.Copy()) { hpDown = damage, move = end };
    }
}
