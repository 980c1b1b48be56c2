namespace Morvesk;

/// <summary>Leads from a record to the records that belong to it.</summary>
public static partial class StaticdataExtensions
{
    /// <summary>The effect kind that allows cards of other clans into a deck.</summary>
    const int ForeignCards = 49;

    public static Card? Card(this Leader leader, IStaticDataPool data) => Array.Find(data.SD.sd_Card, card => card.ID == leader.card_id);

    /// <summary>One entry for each ability of the card; none stands for an id without a record.</summary>
    public static Ability?[] Ability(this Card card, IStaticDataPool data) =>
        [.. card.ability.Where(id => id != 0).Select(data.SD.FindAbility)];

    /// <summary>How many cards of other clans this card allows in its deck.</summary>
    public static int Gyokuji(this Card card, IStaticDataPool data) =>
        card.Ability(data)
            .SelectMany(ability => ability?.effects ?? [])
            .Select(id => Array.Find(data.SD.sd_AbilityEffect, effect => effect.ID == id))
            .FirstOrDefault(effect => effect?.effect == ForeignCards)?.value.FirstOrDefault() ?? 0;
}
