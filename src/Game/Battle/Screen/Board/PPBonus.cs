namespace Morvesk;

sealed class PPBonus : BattlePart, IPPBonus
{
    public PPBonus(Node node) : base(node)
    {
        Stage.Put<IPPBonus>(this);
        Stage.Put(this);
    }

    public void ReleaseView()
    {
    }
}
