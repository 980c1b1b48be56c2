using QaGameLib.BattleCore;

namespace Morvesk;

sealed class DraggingUnit : BattlePart, IDraggingUnit
{
    public DraggingUnit(Node node) : base(node)
    {
        Stage.Put<IDraggingUnit>(this);
        Stage.Put(this);
    }

    public bool ActiveCursor { get; set; }

    public void CursorColor(bool green)
    {
    }

    public void UpdateCursorPos(UnitParams unit)
    {
    }

    public Task MoveCursorPos(IReadOnlyList<Position> route, bool battle) => Task.CompletedTask;

    public Task MoveCursorPos(Position cell) => Task.CompletedTask;

    public void Release()
    {
    }

    public void ReleaseTapCard()
    {
    }

    public void TapMode(bool on)
    {
    }
}
