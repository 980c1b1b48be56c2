using QaGameLib.BattleCore;

namespace Morvesk;

sealed class CanvasUI : BattlePart, ICanvasUI
{
    public CanvasUI(Node node) : base(node)
    {
        Stage.Put<ICanvasUI>(this);
        Stage.Put(this);
    }

    public void UpdatePP(byte[] cells, int maxPP, Actor side, bool use)
    {
    }

    public void SetSelectCard(UnitParams unit)
    {
    }

    public void SetSelectField(UnitParams unit)
    {
    }

    public void ViewSelectReset()
    {
    }

    public void TurnEndRotation(bool on)
    {
    }
}
