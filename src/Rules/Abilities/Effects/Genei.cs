namespace QaGameLib.BattleCore;

/// <summary>Illusion: a copy of the first target appears near it.</summary>
sealed class Genei : EffectBase
{
    public override void Excute()
    {
        var targets = TargetsOnBoard();
        if (targets.Length == 0 || own.IsFullField())
            return;
        var original = targets[0];
        Position[] free = [.. data.FreeSpace(data.board.GetPatternCells(original.pos, master.Pattern(Value(0)), original.owner), user)];
        if (free.Length == 0)
            return;
        var cell = data.Shuffle(free)[0];
        var copy = new QaUnitParam(original);
        copy.SetPosition(cell);
        if (copy.CanActImmediately)
            copy.actCnt = 1;
        data.Register([copy]);
        Report(TL_Type.TOKEN_SUMMON, effect.ID, targets.Select(_ => new QaValue(copy) { move = cell }));
        copy.ApplyFenceAndFarEdge();
    }
}
