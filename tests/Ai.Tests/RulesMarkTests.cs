using Morvesk.Content.Data;

namespace Morvesk.Ai.Tests;

public sealed class RulesMarkTests
{
    static readonly string Own = RulesMark.Of(GameData.Build());

    [Fact]
    public void Data_that_have_travelled_lead_to_the_same_mark() =>
        Assert.Equal(Own, RulesMark.Of(MasterFile.Unpack(MasterFile.Pack(GameData.Build(), "1"), "1")));

    [Fact]
    public void One_unit_that_strikes_harder_is_seen()
    {
        var data = GameData.Build();
        Array.Find(data.sd_Card, card => card.ID == data.sd_EnemyDeck[0].deck[0])!.atk++;
        Assert.NotEqual(Own, RulesMark.Of(data));
    }

    [Fact]
    public void Data_that_these_rules_cannot_play_have_another_mark()
    {
        var data = GameData.Build();
        data.sd_EnemyDeck = [];
        Assert.NotEqual(Own, RulesMark.Of(data));
    }
}
