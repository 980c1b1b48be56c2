using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The rings below the units: whose they are, whether they can still act, and who can be a target.</summary>
sealed class FieldUnitCursor : BattlePart, IFieldUnitCursor
{
    const float RingSize = 1.7f, Height = 0.02f;

    readonly List<Image> fieldCursor = [], targetCursorList = [], selectCursorList = [];

    public FieldUnitCursor(Node node) : base(node)
    {
        Stage.Put<IFieldUnitCursor>(this);
        Stage.Put(this);
    }

    /// <summary>Rings for all units that stand there now.</summary>
    public void SetFieldCursor()
    {
        var units = GameManager.UnitsOnField().Where(unit => !unit.qaUnit.Hukuhei()).ToArray();
        Lay(fieldCursor, units, RingOf);
    }

    public void FieldCursorDisable() => Hide(fieldCursor);

    public void SetTargetCursor(IEnumerable<UnitParams> units) =>
        Lay(targetCursorList, [.. units.Where(unit => unit.GetUnitStatus() == UNIT_STATUS.FIELD && !unit.qaUnit.Hukuhei())], _ => "cell-chosen");

    public void TargetCursorDisable() => Hide(targetCursorList);

    public void SetSelectCursor(int index, Position cell)
    {
        while (selectCursorList.Count <= index)
            selectCursorList.Add(Make("cursor"));
        var cursor = selectCursorList[index];
        cursor.Node.WorldPosition = BattleField.GetBattleFiledPosition(cell) + new Vector3(0, Height, 0);
        cursor.Node.Active = true;
    }

    public void ActiveSelectCursor(bool active)
    {
        foreach (var cursor in selectCursorList)
            cursor.Node.Active = active;
    }

    void Lay(List<Image> rings, UnitParams[] units, Func<UnitParams, string> picture)
    {
        Hide(rings);
        for (var i = 0; i < units.Length; i++)
        {
            var name = picture(units[i]);
            if (i == rings.Count)
                rings.Add(Make(name));
            else
                rings[i].Show("", name);
            rings[i].Node.WorldPosition = BattleField.GetBattleFiledPosition(units[i].GetCurrentPosition()) + new Vector3(0, Height, 0);
            rings[i].Node.Active = true;
        }
    }

    string RingOf(UnitParams unit)
    {
        var isReady = unit.qaUnit.owner == GameManager.game.data.turnPlayer && !unit.GetFinishAction();
        return (unit.qaUnit.owner == BattleData.myActor, isReady) switch
        {
            (true, true) => "stand-own",
            (true, false) => "stand-own",
            (false, true) => "stand-other",
            _ => "stand-other",
        };
    }

    Image Make(string picture)
    {
        var node = new Node(picture, CameraUtil.World) { Size = new(RingSize), Rotation = new(90, 0, 0) };
        return new Image(node) { TakesInput = false }.Show("", picture);
    }

    static void Hide(List<Image> rings)
    {
        foreach (var ring in rings)
            ring.Node.Active = false;
    }
}
