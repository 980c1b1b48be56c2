namespace QaGameLib.BattleCore;

/// <summary>Places fire, a fence or other ground around the user.</summary>
class Kakei : EffectBase
{
    protected virtual Position? Center => user.pos;

    public override void Excute()
    {
        if (Center is not { } center)
            return;
        foreach (var cell in data.board.GetPatternCells(center, master.Pattern(target.targetdata.posID), user.owner))
            data.board.Index(cell)?.Update(Value(0), Value(1), Value(2), user.owner);
    }

    public override IEnumerable<IStaticData> Dependency() => States(Value(3));
}
