namespace Morvesk.Tests;

public sealed class MixingTests
{
    const string Rises = """{"card_mix":{"success":1,"new_id":NEXT},"update_user_card":[]}""";

    [Theory]
    [InlineData("War Drum", "34%", "68%", "100%")]
    [InlineData("War Drum II", "64%")]
    public void Every_copy_adds_to_the_chance(string name, params string[] chances)
    {
        using var game = Open(name, out var levels);
        var drum = levels.First(card => card.name == name);
        if (drum.houmotsu_lv == 2)
        {
            game.Test.Tap($"Button_Material_P_{levels[0].ID}");
            game.Test.Tap($"Button_Material_P_{levels[0].ID}");
        }
        foreach (var chance in chances)
        {
            game.Test.Tap($"Button_Material_P_{drum.ID}");
            Assert.Contains(chance, game.Test.Texts);
        }
    }

    [Fact]
    public void A_mix_can_be_skipped_and_shows_what_the_server_has_decided()
    {
        using var game = Open("War Drum", out var levels);
        game.Answers["card/mixUserCard"] = Rises.Replace("NEXT", $"{levels[1].ID}");
        Mix(game, levels[0].ID);
        game.Test.Until(() => game.Test.Root.Find("Button_Skip") is { Parent.Active: true } && !game.Test.SceneManager.isLock());
        game.Test.Tap("Button_Skip");
        game.Test.Seconds(1);
        Assert.Contains("War Drum II!", game.Test.Texts);
        game.Test.Tap("Button_Continue");
        game.WaitFor(SceneName.SceneMix);
        Assert.Contains("War Drum II", game.Test.Stage.Data.Card.GetCardData((int)game.Test.Screen!.Argument!)!.name);
        Assert.Single(game.Calls, "card/mixUserCard");
    }

    [Fact]
    public void After_a_refused_mix_the_table_works_again()
    {
        using var game = Open("War Drum", out var levels);
        game.Refuse("ERR_DECK_CODE"); // one whose notice leaves the player where he is
        Mix(game, levels[0].ID);
        game.Test.Answer("Button_C");
        game.WaitFor(SceneName.SceneMix);
        game.Test.Tap($"Button_Material_P_{levels[0].ID}");
        Assert.Contains("68%", game.Test.Texts);
        game.Test.Tap("Button_Mix");
        game.WaitFor(SceneName.SceneMixConfirm);
    }

    static CardGame Open(string name, out staticdata.Card[] levels)
    {
        var cards = Morvesk.Content.Data.GameData.Build().sd_Card;
        var group = cards.First(card => card.name == name).same_unit;
        levels = [.. cards.Where(card => card.same_unit == group).OrderBy(card => card.houmotsu_lv)];
        var game = new CardGame([.. levels.Select(card => (card.ID, 4))]);
        game.Open(SceneName.SceneMixBase);
        game.Test.Tap($"CARDLIST_{levels.First(card => card.name == name).ID}");
        game.WaitFor(SceneName.SceneMix);
        return game;
    }

    static void Mix(CardGame game, int material)
    {
        game.Test.Tap($"Button_Material_P_{material}");
        game.Test.Tap("Button_Mix");
        game.WaitFor(SceneName.SceneMixConfirm);
        game.Test.Tap("SceneMixConfirm/Button_Ok");
    }
}
