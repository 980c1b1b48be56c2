namespace Morvesk;

public sealed class DataAbility(IStaticDataPool data)
{
    public Ability[] GetAbility() => data.SD.sd_Ability;
    public Ability? GetAbility(int id) => data.SD.FindAbility(id);

    /// <summary>The skill's own name, which only some have. Others are named after the moment at which they act.</summary>
    public string? FindOwnName(Ability ability) =>
        ability.is_awake == 1 ? Array.Find(data.SD.sd_AbilityList, row => row.ID == ability.detail_id)?.name : null;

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
