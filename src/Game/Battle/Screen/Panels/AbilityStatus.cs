using staticdata;

namespace Morvesk;

sealed class AbilityStatus : BattlePart, IAbilityStatus
{
    public AbilityStatus(Node node) : base(node)
    {
        Stage.Put<IAbilityStatus>(this);
        Stage.Put(this);
    }

    public void SetAbilityData(UnitParams unit, Ability ability)
    {
    }

    public void AbilityBGFade()
    {
    }
}
