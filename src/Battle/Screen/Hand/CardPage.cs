using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>One page about a card: an ability, or a state or another card that its text mentions.</summary>
/// <param name="Sign">Bundle and name of its picture. A page without text shows only the picture.</param>
/// <param name="Card">Another card whose numbers are shown.</param>
/// <param name="IsSkill">Whether it describes the card itself, rather than explaining a term.</param>
sealed record CardPage(string Name, string Text, (string Bundle, string Name)? Sign = null, Card? Card = null, bool IsSkill = false)
{
    /// <summary>First the card's abilities, then the terms to look up. For plain soldiers, the strengths of their type.</summary>
    public static CardPage[] Of(QaUnitParam unit, SDataPool data)
    {
        var abilities = unit.abilities.Where(ability => ability.sdata.ui_visible == 1).ToArray();
        if (abilities.Length == 0 && unit.sdata.Soldier(data) is { } soldier)
            return [new(soldier.name, soldier.special, IsSkill: true)];
        return [.. abilities.SelectMany(GetAbilityPages),
            .. abilities.SelectMany(ability => ability.Dependency()).Distinct().Select(FindTermPage).OfType<CardPage>()];

        IEnumerable<CardPage> GetAbilityPages(QaAbility ability)
        {
            yield return new(ability.sdata.name, ability.Description(), IsSkill: true);
            // The targets that the player will have to choose.
            if (data.Target(ability.sdata.target_id) is { icon.Length: > 0 } target)
                yield return new(ability.sdata.name, "", (target.AssetBundleIcon(), target.icon));
        }

        CardPage? FindTermPage(IStaticData record) => record switch
        {
            AbilityContents { visible: 1 } state => new(state.name, state.contents, (state.AssetBundleStateIcon(), state.icon)),
            AbilityContents ground => new(ground.name, ground.contents),
            Card card => new(card.name, string.Join('\n', card.Abilities(data).Select(ability => ability.Description())), Card: card),
            _ => null,
        };
    }
}
