namespace Morvesk.Tests;

public sealed class MixingTests
{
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

    [Theory]
    [InlineData(1, "No deck needs them.")]
    [InlineData(2, "One deck may lack cards then.")] // of four copies one is left: the treasure itself would rise
    public void Before_copies_are_spent_the_player_reads_how_many_decks_need_them(int materials, string notice)
    {
        using var game = Open("War Drum", out var levels);
        var drum = levels[0].ID;
        game.Test.Stage.DATA.user_decks =
        [
            new() { deck_id = 10001, general_card_id = CardGame.XiangYu, deck_card_ids = [drum, drum] },
            new() { deck_id = 10002, general_card_id = CardGame.XiangYu, deck_card_ids = [drum, levels[1].ID] },
        ];
        game.Test.Stage.RPCDeck.UpdateProperty();
        for (var i = 0; i < materials; i++)
            game.Test.Tap($"Button_Material_P_{drum}");
        game.Test.Tap("Button_Mix");
        game.WaitFor(SceneName.SceneMixConfirm);
        Assert.Contains(game.Test.Texts, text => text.EndsWith(notice, StringComparison.Ordinal));
    }

    /// <param name="seconds">How much of the show is seen before the player skips the rest. None: all of it.</param>
    [Theory]
    [InlineData(true, 0f)]
    [InlineData(true, 1.5f)]
    [InlineData(true, 3.5f)]
    [InlineData(false, 0.6f)]
    [InlineData(true, null)]
    [InlineData(false, null)]
    public void However_much_of_the_show_is_seen_it_ends_with_what_the_server_has_decided(bool succeeds, float? seconds)
    {
        using var game = Open("War Drum", out var levels);
        game.Answers["card/mixUserCard"] = $$"""{"card_mix":{"success":{{(succeeds ? 1 : 0)}},"new_id":{{levels[1].ID}}},"update_user_card":[]}""";
        Mix(game, levels[0].ID);
        game.Test.RunUntil(() => game.Test.Root.Find("Skip")!.Active && !game.Test.SceneManager.isLock());
        if (seconds is { } delay)
        {
            game.Test.RunSeconds(delay);
            game.Test.Tap("Button_Skip");
            game.Test.RunSeconds(1.5);
        }
        else
            game.Test.RunUntil(() => !game.Test.Root.Find("Skip")!.Active);

        Assert.Equal(succeeds, game.Test.Texts.Contains("War Drum II!"));
        Assert.Equal(succeeds ? "Result_Success" : "Result_Fail", game.Test.Root.GetAllInChildren<MixingShow>().Single().Node.Get<Animator>()!.GetState().Name);
        game.Test.Tap("Button_Continue");
        game.WaitFor(SceneName.SceneMix);
        Assert.Equal(levels[succeeds ? 1 : 0].ID, game.Test.Screen!.Argument);
        Assert.Single(game.Calls, "card/mixUserCard");
    }

    [Fact]
    public void After_a_refused_mix_the_table_works_again()
    {
        using var game = Open("War Drum", out var levels);
        game.Refuse("ERR_DECK_CODE"); // one whose notice leaves the player where they are
        Mix(game, levels[0].ID);
        game.Test.AnswerDialog("Button_C");
        game.WaitFor(SceneName.SceneMix);
        game.Test.Tap($"Button_Material_P_{levels[0].ID}");
        Assert.Contains("68%", game.Test.Texts);
        game.Test.Tap("Button_Mix");
        game.WaitFor(SceneName.SceneMixConfirm);
    }

    /// <summary>What lies around the unit can also be given in cells.</summary>
    [Theory]
    [InlineData(99, true)]
    [InlineData(7, false)]
    public void A_result_shows_its_reach_if_it_has_one(int target, bool hasReach)
    {
        using var game = new CardGame();
        var (stage, card) = (game.Test.Stage, game.GetCard("War Drum"));
        var cells = stage.SD.sd_AbilityPos[0];
        stage.SD.sd_AbilityTarget = [new() { ID = stage.Data.Ability.GetAbility(card.ability[0])!.target_id, target = target, posID = cells.ID }];
        var result = new PartsMixCard(game.Test.Root, new Node("Words", game.Test.Root) { Size = new(580, 190) });
        result.SetCard(card.ID, null);
        Assert.Equal(hasReach, game.Test.Root.Find("Button_Change")!.Active);
        Assert.Contains(game.Test.Texts, text => text.Contains("attack", StringComparison.Ordinal));

        result.Change();
        Assert.Equal(hasReach ? cells.pos.Length : 0,
            game.Test.Root.GetAllInChildren<Image>().Count(image => image.Node is { Name: "reach-shot", ActiveInTree: true }));
        Assert.Equal(hasReach, !game.Test.Texts.Any(text => text.Contains("attack", StringComparison.Ordinal)));
    }

    static CardGame Open(string name, out staticdata.Card[] levels)
    {
        var cards = CardGame.MasterData.sd_Card;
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
