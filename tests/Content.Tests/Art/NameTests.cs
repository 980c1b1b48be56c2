using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Interface;
using Morvesk.Content.Art.Items;
using Morvesk.Content.Data;
using Xunit;
using Card = staticdata.Card;

namespace Morvesk.Content.Tests.Art;

/// <summary>Some pictures are chosen by the words in a name. A name without such a word would get just any picture.</summary>
public class NameTests
{
    static readonly DATAPOOL data = GameData.Build();
    static readonly Card[] treasures = [.. data.sd_Card.Where(card => SoldierKind.IsTreasure(card.attribute))];

    [Fact]
    public void Every_treasure_shows_what_its_name_says() => Assert.All(treasures, card =>
        Assert.True(CardArtSelector.FindTreasure(card.name) is not null, $"Nobody knows what \"{card.name}\" looks like: give CardArtSelector.Treasures a word of its name."));

    [Fact]
    public void No_two_treasures_look_alike() => Assert.All(
        treasures.Select(card => card.name.TrimEnd('I', ' ')).Distinct().GroupBy(CardArtSelector.FindTreasure),
        alike => Assert.True(alike.Count() == 1, $"""
            {string.Join(" and ", alike)} have the same picture: give one its own, in CardArtSelector.Treasures and TreasurePainter.
            Nobody has {string.Join(", ", Enum.GetValues<Treasure>().Except(treasures.Select(card => CardArtSelector.FindTreasure(card.name)).OfType<Treasure>()))}.
            """));

    [Fact]
    public void Every_weather_and_every_state_has_a_sign() => Assert.All(
        data.sd_Weather.Select(weather => (weather.name, Sign: Signs.GetIcon(weather.name, Icon.Info)))
            .Concat(data.sd_AbilityContents.Where(state => state.visible == 1)
                .Select(state => (state.name, Sign: Signs.GetStateIcon(state.name, state.contents)))),
        known => Assert.True(known.Sign is not Icon.Info, $"\"{known.name}\" has no sign: give Signs a word of its name."));

    [Fact]
    public void No_two_states_of_a_unit_look_alike_or_like_the_weather() => Assert.All(
        data.sd_AbilityContents.Where(state => state.visible == 1).Select(state => (state.name, Sign: Signs.GetStateIcon(state.name, state.contents)))
            .Concat(data.sd_Weather.Select(weather => (weather.name, Sign: Signs.GetIcon(weather.name, Icon.Info))).DistinctBy(weather => weather.Sign)).GroupBy(known => known.Sign),
        alike => Assert.True(alike.Count() == 1, $"""
            {string.Join(" and ", alike.Select(known => known.name))} have the same sign: give the state its own in Signs.States.
            Nobody has {string.Join(", ", Enum.GetValues<Icon>().Except(data.sd_AbilityContents.Select(state => Signs.GetStateIcon(state.name, state.contents))))}.
            """));
}
