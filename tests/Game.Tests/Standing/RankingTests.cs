using static Morvesk.PartsMenu;

namespace Morvesk.Tests;

public sealed class RankingTests : IDisposable
{
    const string RankingMethod = "Ranking/getRankingInfo";

    readonly HomeGame game = new();
    readonly TestStage test;

    public RankingTests()
    {
        test = game.Test;
        test.Stage.DATA.common!.uid = "7";
        game.Answers[RankingMethod] = CreateRanking(3, ownPlace: 0);
        game.GoHome(new MENUPARAM(PARTSMENUTYPE.OTHER));
    }

    public void Dispose() => game.Dispose();

    int RequestCount => game.Calls.Count(call => call == RankingMethod);

    /// <param name="ownPlace">The player's place; 0 for none.</param>
    static string CreateRanking(int count, int ownPlace)
    {
        var rows = Enumerable.Range(1, count).Select(place => Row(place, place == ownPlace ? "7" : $"{100 + place}", place == 2 ? "<size=90>Wei" : $"Player {place}"));
        var self = ownPlace == 0 ? "null" : Row(ownPlace, "7", "Liu");
        return $$"""{"RankingInfo":[{{string.Join(',', rows)}}],"OwnProfile":{{self}},"own_rank":{{ownPlace}},"first_month":1796101200,"end_month":1798779599}""";

        static string Row(int place, string uid, string name) =>
            $$"""{"rank":{{place}},"uid":"{{uid}}","name":"{{name}}","rid":1,"emblem":1,"title":1,"score":{{1000 - place}}}""";
    }

    void Open()
    {
        test.Tap("Button_Ranking");
        game.WaitFor(SceneName.SceneOtherRanking);
    }

    void Choose(params string[] toggles)
    {
        test.Tap("ConfigButton");
        game.WaitFor(SceneName.SceneOtherRankingConfig);
        foreach (var toggle in toggles)
            test.Tap(toggle);
        test.Tap("UpdateButton");
        game.WaitFor(SceneName.SceneOtherRanking);
    }

    [Fact]
    public void A_board_is_asked_for_once_in_a_visit()
    {
        Open();
        Assert.Contains("Master points", test.Texts);
        Choose("ToggleButtonCategory5");
        Assert.Contains("Battle points", test.Texts);
        Choose("ToggleButtonCategory2");
        Choose();
        Assert.Equal(2, RequestCount);

        test.Back();
        game.WaitFor(SceneName.SceneHomeOther);
        Open();
        Assert.Equal(3, RequestCount);
    }

    [Fact]
    public void Leaders_can_be_chosen_only_where_they_matter_and_the_lit_one_is_requested()
    {
        var liuBang = test.Stage.SD.sd_Leader[1];
        Open();
        test.Tap("ConfigButton");
        game.WaitFor(SceneName.SceneOtherRankingConfig);
        Assert.False(test.Find($"ToggleButtonGeneral{liuBang.card_id}").Get<Toggle>()!.CanInteract);
        test.Tap("ToggleButtonCategory3");
        test.Tap($"ToggleButtonGeneral{liuBang.card_id}");
        test.Back();
        game.WaitFor(SceneName.SceneOtherRanking);

        Choose("ToggleButtonCategory3");
        Assert.Equal(test.Stage.SD.sd_Leader[0].card_id, game.GetSentValue(RankingMethod, "general_id"));
        Choose($"ToggleButtonGeneral{liuBang.card_id}");
        Assert.Contains($"Battle points with {liuBang.name}", test.Texts);
    }

    [Fact]
    public void Without_an_answer_the_previous_ranking_stays()
    {
        Open();
        game.Refuse("ERR_PLAYER_NAME");
        test.Tap("ConfigButton");
        game.WaitFor(SceneName.SceneOtherRankingConfig);
        test.Tap("ToggleButtonCategory5");
        test.Tap("UpdateButton");
        test.AnswerDialog("Button_C");
        game.WaitFor(SceneName.SceneOtherRanking);
        Assert.Contains("Master points", test.Texts);
        Assert.Contains("Player 1", test.Texts);
        Assert.Equal(RankingKind.Masters, test.Stage.RankingData.config.category);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(50)]
    [InlineData(100)]
    public void The_player_is_shown_below_the_ranking_or_in_it(int place)
    {
        game.Answers[RankingMethod] = CreateRanking(100, ownPlace: place);
        Open();
        Assert.Contains("Liu", test.Texts);
        Choose("ToggleButtonPosition2");
        Assert.DoesNotContain("Liu", test.Texts); // now the player is a row like the others
        var (view, row) = (test.Find("View").Bounds, test.Find($"RankingObject{place}").Bounds);
        Assert.InRange(row.Top, view.Bottom, view.Top + 1);
        Assert.InRange(row.Bottom, view.Bottom - 1, view.Top);
    }

    [Fact]
    public void A_player_without_a_place_has_no_neighbours_in_the_ranking()
    {
        Open();
        Choose("ToggleButtonPosition2");
        Assert.Contains("Not on the board", test.Texts);
        Assert.DoesNotContain("Player 1", test.Texts);
        Choose("ToggleButtonCategory4"); // cards have no place around the player
        Assert.DoesNotContain("Not on the board", test.Texts);
        Choose("ToggleButtonCategory5");
        Assert.Contains("Not on the board", test.Texts);
        Choose("ToggleButtonPosition1");
        Assert.Contains("Player 1", test.Texts);
    }

    [Theory]
    [InlineData(49, 0, "Add a friend?")]
    [InlineData(50, 0, "Your list is full")]
    [InlineData(50, 1, "Remove this friend?")]
    public void A_player_in_the_ranking_can_be_made_a_friend(int friends, int isFriend, string title)
    {
        game.Answers["Follow/getFollowList"] = $$"""{"user_follow":[{{string.Join(',', Enumerable.Range(1, friends).Select(id => $$"""{"uid":"{{id}}"}"""))}}]}""";
        game.Answers["Profile/getProfileOther"] = $$"""{"other_profile":{"uid":"102","name":"<size=90>Wei","rank_id":4,"ranking":2,"follow_flag":{{isFriend}} } }""";
        Open();
        test.Tap("RankingObject2");
        game.WaitFor(SceneName.ScenePlayerInformation);
        Assert.Contains("<size=90>Wei", test.Texts);
        test.Tap(isFriend == 1 ? "Button_Delete" : "Button_Follow");
        test.WaitForDialog();
        Assert.Contains(title, test.Texts);
        if (friends == 50 && isFriend == 0)
            return;

        Assert.Contains(test.Texts, text => text.Contains(Markup.Escape("<size=90>Wei")));
        test.AnswerDialog("Button_R");
        test.AnswerDialog("Button_C");
        game.WaitFor(SceneName.SceneOtherRanking);
        Assert.Contains(isFriend == 1 ? "Follow/deleteFollow" : "Follow/addFollow", game.Calls);
    }

    [Fact]
    public void Nobody_can_follow_themselves()
    {
        game.Answers["Profile/getProfileOther"] = """{"other_profile":{"uid":"7","name":"Liu","rank_id":1}}""";
        Open();
        test.Tap("RankingObject1");
        game.WaitFor(SceneName.ScenePlayerInformation);
        Assert.False(test.Find("Button_Follow").Get<PushButton>()!.Interactable);
    }
}
