using static Morvesk.PartsMenu;

namespace Morvesk.Tests;

public sealed class ProfileTests : IDisposable
{
    readonly HomeGame game = new();
    readonly TestStage test;

    public ProfileTests()
    {
        test = game.Test;
        var leaders = test.Stage.SD.sd_Leader;
        var (first, second) = (leaders[1].card_id, leaders[2].card_id);
        game.Answers["profile/getProfile"] = $$"""
            {"pc":{"name":"Nameless","rank":1,"emblem":1,"title":1,"tutorial_id":403},"profile_info":{"user_code":"100000007","player_match_win":2,
            "leader_result":{"rank_match_win":[{"leader_id":{{first}},"num":4},{"leader_id":{{second}},"num":4}],"most_win":{"leader_id":{{second}},"num":4} } } }
            """;
        test.Stage.LocalStore.SupportID = "100000007";
        test.Stage.DATA.user_title = [1];
        test.Stage.DATA.user_cards = [.. leaders.Select(leader => new user_cards { card_id = leader.card_id, card_num = 1 })];
        (game.Player.name, game.Player.emblem, game.Player.title) = (SceneLoading.DEFAULT_NAME, 1, 1);
        game.GoHome();
    }

    public void Dispose() => game.Dispose();

    void Open()
    {
        test.Tap("Button_Profile");
        game.WaitFor(SceneName.SceneOtherProfile);
    }

    [Fact]
    public void A_refused_name_is_proposed_again_and_the_accepted_one_is_shown_at_once()
    {
        Open();
        Assert.Contains("Choose your name", test.Texts);
        EnterName("Liu");
        game.Refuse("ERR_PLAYER_NAME");
        test.Tap("Button_Accept");
        test.AnswerDialog("Button_C");

        game.Refuse(null);
        game.Answers["Login/setName"] = """{"pc":{"name":"Liu","rank":1}}""";
        game.WaitFor(SceneName.SceneInputText);
        test.Tap("Button_Accept"); // the empty field stands for the proposal
        test.AnswerDialog("Button_C");
        Assert.Contains("Liu", test.Texts);
        Assert.DoesNotContain("Choose your name", test.Texts);

        void EnterName(string name)
        {
            test.Tap("Button_ChangeName");
            game.WaitFor(SceneName.SceneInputText);
            test.Tap("Input");
            test.Type(name);
        }
    }

    [Fact]
    public void The_code_can_be_copied()
    {
        Open();
        Assert.Contains("100 000 007", test.Texts);
        test.Tap("Button_ID");
        test.AnswerDialog("Button_C");
        Assert.Equal("100000007", test.Stage.Clipboard.Text);
    }

    [Fact]
    public void Without_an_answer_the_page_shows_the_code_for_support_and_still_works()
    {
        game.Refuse("ERR_PLAYER_NAME");
        test.Tap("Button_Profile");
        test.AnswerDialog("Button_C");
        game.WaitFor(SceneName.SceneOtherProfile);
        Assert.Contains("ID: 100000007", test.Texts);
        game.Refuse(null);
        test.Tap("Button_Rank");
        game.WaitFor(SceneName.SceneRankList);
        Assert.Contains("：1500 ～ ", test.Texts);
        Assert.Contains("：0 ～ 99", test.Texts);
        test.Tap("Button_Close");
        game.WaitFor(SceneName.SceneOtherProfile);
    }

    [Fact]
    public void Titles_that_are_not_won_yet_can_neither_be_read_nor_worn()
    {
        Open();
        test.Tap("Button_Title");
        game.WaitFor(SceneName.SceneSelectTitle);
        var soundCount = test.Sounds.Count();
        test.Tap("Button_Index_1");
        Assert.Equal([$"effect {SE.Denied}"], test.Sounds.Skip(soundCount));
        Assert.False(test.Find("Button_Accept").Get<PushButton>()!.Interactable);

        test.Tap("Button_Index_0");
        game.Refuse("ERR_PLAYER_NAME");
        test.Tap("Button_Accept");
        test.AnswerDialog("Button_C");
        game.WaitFor(SceneName.SceneOtherProfile);
        Assert.Equal(1, game.GetSentValue("profile/setTitle", "title"));
    }

    [Fact]
    public void Of_two_equally_good_leaders_the_first_is_featured()
    {
        Open();
        test.Tap("Button_LeaderResult");
        game.WaitFor(SceneName.SceneLeaderRecord);
        Assert.Contains(test.Stage.SD.sd_Leader[1].name, test.Texts);
        Assert.Contains("4 won", test.Texts);
        test.Back();
        game.WaitFor(SceneName.SceneOtherProfile);
        Assert.Equal(new MENUPARAM(PARTSMENUTYPE.HOME), test.Screen!.Argument);
    }
}
