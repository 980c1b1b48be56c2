namespace Morvesk;

sealed class UnitStatus : BattlePart, IUnitStatus
{
    public UnitStatus(Node node) : base(node)
    {
        Stage.Put<IUnitStatus>(this);
        Stage.Put(this);
    }

    public void SetUnitParams(UnitParams unit)
    {
    }

    public void Reset()
    {
    }

    public void CheckResetUnit(UnitParams unit)
    {
    }

    public void InitializeView(bool on)
    {
    }
}
