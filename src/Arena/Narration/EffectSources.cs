namespace Morvesk.Arena.Narration;

/// <summary>
/// Finds the card that caused an effect, since the records of a battle contain only the effect. Skills with their own name are
/// left out, like formations: the battle announces them.
/// </summary>
sealed class EffectSources
{
    readonly Dictionary<int, string> names = [];

    public EffectSources(DATAPOOL master)
    {
        var abilities = master.sd_Ability.ToDictionary(ability => ability.ID);
        foreach (var card in master.sd_Card)
            foreach (var id in card.ability)
                Add(id, card.name);

        void Add(int id, string card)
        {
            if (!abilities.TryGetValue(id, out var link) || link.is_awake == 1)
                return;
            // The last link of an ability refers to itself as the next.
            var isNew = false;
            foreach (var effect in link.effects)
                isNew |= names.TryAdd(effect, card);
            if (!isNew)
                return;
            Add(link.next, card);
            Add(link.renkan, card);
        }
    }

    public string? FindCardName(int effect) => names.GetValueOrDefault(effect);
}
