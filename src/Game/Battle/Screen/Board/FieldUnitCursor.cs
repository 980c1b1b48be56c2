using QaGameLib.BattleCore;

namespace Morvesk;

sealed class FieldUnitCursor : BattlePart, IFieldUnitCursor
{
    public FieldUnitCursor(Node node) : base(node)
    {
        Stage.Put<IFieldUnitCursor>(this);
        Stage.Put(this);
    }

    public void SetFieldCursor()
    {
    }

    public void SetSelectCursor(int index, Position cell)
    {
    }
}
