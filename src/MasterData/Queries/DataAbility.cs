namespace Morvesk;

public sealed class DataAbility(IStaticDataPool data)
{
    public Ability[] GetAbility() => data.SD.sd_Ability;
    public Ability? GetAbility(int id) => data.SD.FindAbility(id);

    /// <summary>For developers: makes an ability the first one of every card, until the master data is loaded again.</summary>
    public void Debug_UpdateCardDataAbility(int id)
    {
        foreach (var card in data.SD.sd_Card)
            card.ability = [id, .. card.ability.Skip(1)];
    }
}

public sealed class DataAbilityPosition(IStaticDataPool data)
{
    public AbilityPos[] GetAbilityPos() => data.SD.sd_AbilityPos;
}
