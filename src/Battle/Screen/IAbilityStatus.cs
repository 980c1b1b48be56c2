using staticdata;

namespace Morvesk;

/// <summary>The banner that names a triggered ability.</summary>
public interface IAbilityStatus
{
    void SetAbilityData(UnitParams unit, Ability ability);

    void AbilityBGFade();
}
