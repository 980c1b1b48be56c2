namespace Morvesk;

sealed class TargetUI : BattlePart, ITargetUI
{
    public TargetUI(Node node) : base(node)
    {
        Stage.Put<ITargetUI>(this);
        Stage.Put(this);
    }

    public bool TapActive => default;

    public SelectType selectType => default;

    public int AbilityID => default;

    public void OpenTargetUI(IReadOnlyList<UnitParams> units, int number, int abilityID, SelectType type)
    {
    }

    public short[] SelectUid(bool overTime) => [];

    public void CloseTargetUI()
    {
    }
}
