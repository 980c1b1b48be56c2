using Morvesk.Content.Data;
using Morvesk.Content.Data.Cards;
using Morvesk.Content.Data.Decks;
using Morvesk.Content.Data.Writing;
using Xunit;

namespace Morvesk.Content.Tests.Data;

/// <summary>The card set as a whole.</summary>
public class CardSetTests
{
    // Effects without a rule are left out of these numbers.
    static readonly int[] Effects = [.. Enumerable.Range(1, 53).Except([27, 30, 33, 41]), 999];
    static readonly int[] Conditions = [1, 2, 3, 4, 5, 6, 7];

    // Given by the ground: behind a fence.
    const int Cover = 1039;

    static readonly DATAPOOL data = GameData.Build();

    [Fact]
    public void Every_kind_of_effect_and_condition_is_on_some_card()
    {
        Assert.Empty(Effects.Except(data.sd_AbilityEffect.Select(effect => effect.effect)));
        Assert.Empty(Conditions.Except(data.sd_Ability.Select(ability => ability.awake?.id ?? 0)));
    }

    [Fact]
    public void Every_state_is_given_by_some_card_formation_or_weather()
    {
        var givenStates = data.sd_AbilityEffect.SelectMany(effect => effect.effect switch
        {
            2 => effect.value[..1],
            17 => [effect.value[0] < 0 ? 1015 : 1014, effect.value[1] > 0 ? 1016 : 1014],
            26 => effect.value,
            _ => [],
        });
        Assert.Empty(data.sd_AbilityContents.Select(state => state.ID).Where(id => id is < 1100 and not Cover).Except(givenStates));
    }

    [Fact]
    public void A_deck_with_a_misspelt_card_says_which() =>
        Assert.Contains("Xiang You", Assert.Throws<InvalidDataException>(() => new DeckList("Riders", "Ji Bu", "3 Chu Lancers, Xiang You").CardIds).Message);

    [Fact]
    public void No_text_still_contains_a_placeholder() =>
        Assert.All(data.sd_AbilityList.SelectMany(entry => new[] { entry.name, entry.description }).Concat(data.sd_AbilityContents.Select(state => state.name)),
            text => Assert.DoesNotContain('{', text));

    [Fact]
    public void No_skill_is_too_long_for_its_place_on_the_screen()
    {
        // A line of the log, and four lines under the picture of a card.
        const int maxNameLength = 28, maxTextLength = 160;
        Assert.All(data.sd_AbilityList, entry => Assert.InRange(entry.name.Length, 1, maxNameLength));
        Assert.All(data.sd_Ability.Where(ability => ability.ui_visible == 1).Select(ability => ability.text), text => Assert.InRange(text.Length, 1, maxTextLength));
    }

    // They stand on the board before anybody can point at a target.
    [Fact]
    public void Every_sub_leader_has_a_skill_that_needs_no_choice() =>
        Assert.All(CardBook.All.Where(card => card.IsAdjutant), card =>
            Assert.Contains(card.Abilities, ability => !ability.Steps.Any(step => IsChosen(step.Target))));

    static bool IsChosen(Target target) => target.Rule is 8 or 9 or 52 or > 200 and < 300;
}
