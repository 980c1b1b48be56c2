using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>One thing that a card can do, or a state or another card of which its text speaks.</summary>
/// <param name="Sign">Bundle and name of its picture. A page without words consists of it.</param>
/// <param name="Card">The other card, to show its numbers.</param>
/// <param name="IsSkill">It tells what the card itself does, and explains nothing else.</param>
sealed record CardPage(string Name, string Text, (string Bundle, string Name)? Sign = null, Card? Card = null, bool IsSkill = false)
{
    /// <summary>First all that the card can do, then what the player may have to look up. Of plain soldiers, what their kind is good at.</summary>
    public static CardPage[] Of(QaUnitParam unit, SDataPool data)
    {
        var abilities = unit.abilities.Where(ability => ability.sdata.ui_visible == 1).ToArray();
        if (abilities.Length == 0 && unit.sdata.Soldier(data) is { } soldier)
            return [new(soldier.name, soldier.special, IsSkill: true)];
        return [.. abilities.SelectMany(OfAbility), .. abilities.SelectMany(ability => ability.Dependency()).Distinct().Select(Of).OfType<CardPage>()];

        IEnumerable<CardPage> OfAbility(QaAbility ability)
        {
            yield return new(ability.sdata.name, ability.Description(), IsSkill: true);
            // Whom the player will have to choose.
            if (data.Target(ability.sdata.target_id) is { icon.Length: > 0 } target)
                yield return new(ability.sdata.name, "", (target.AssetBundleIcon(), target.icon));
        }

        CardPage? Of(IStaticData record) => record switch
        {
            AbilityContents { visible: 1 } state => new(state.name, state.contents, (state.AssetBundleStateIcon(), state.icon)),
            AbilityContents ground => new(ground.name, ground.contents),
            Card card => new(card.name, string.Join('\n', card.Abilities(data).Select(ability => ability.Description())), Card: card),
            _ => null,
        };
    }
}
