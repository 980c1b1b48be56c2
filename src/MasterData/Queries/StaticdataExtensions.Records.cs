namespace Morvesk;

/// <summary>Looks up the records that another record refers to.</summary>
public static partial class StaticdataExtensions
{
    /// <summary>The effect kind that allows cards of other clans into a deck.</summary>
    const int AllowForeignCards = 49;

    public static Card? Card(this Leader leader, IStaticDataPool data) => Array.Find(data.SD.sd_Card, card => card.ID == leader.card_id);

    /// <summary>One entry for each ability of the card; null for an id without a record.</summary>
    public static Ability?[] Ability(this Card card, IStaticDataPool data) =>
        [.. card.ability.Where(id => id != 0).Select(data.SD.FindAbility)];

    /// <summary>How many cards of other clans this card allows in its deck.</summary>
    public static int Gyokuji(this Card card, IStaticDataPool data) =>
        card.Ability(data)
            .SelectMany(ability => ability?.effects ?? [])
            .Select(id => Array.Find(data.SD.sd_AbilityEffect, effect => effect.ID == id))
            .FirstOrDefault(effect => effect?.effect == AllowForeignCards)?.value.FirstOrDefault() ?? 0;

    /// <summary>How many cards of other clans these cards allow in their deck. Further copies of a card add nothing.</summary>
    public static int Gyokuji(this IEnumerable<Card> deck, IStaticDataPool data) => deck.DistinctBy(card => card.ID).Sum(card => card.Gyokuji(data));

    /// <summary>Whether the card belongs to a clan that the leader does not lead.</summary>
    public static bool IsForeign(this Card card, int leader, IStaticDataPool data) =>
        card.belonging != 0 && !Array.Exists(data.SD.sd_Clan, clan => clan.ID == card.belonging && clan.leaderid.Contains(leader));

    /// <summary>Whether a deck respects the limit on cards of other clans. Each copy counts, the sub-leader doesn't.</summary>
    public static bool RespectsClanLimit(this Card[] deck, int leader, IStaticDataPool data) =>
        deck.Count(card => card.IsForeign(leader, data)) <= deck.Gyokuji(data);
}
