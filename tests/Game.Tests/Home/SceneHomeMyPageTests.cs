using staticdata;

namespace Morvesk.Tests;

public sealed class SceneHomeMyPageTests : IDisposable
{
    const int Leader = 1, Companion = 2, Weapon = 3;

    readonly HomeGame game = new(data =>
    {
        data.sd_Card = [Card(Leader, "A leader.", homeview: 0), Card(Companion, "A friend.", homeview: 1), Card(Weapon, "A sword.", homeview: 0)];
        data.sd_HomeBanner =
        [
            new() { gra_id = "banner_100000", type = 4, end = HomeGame.Now }, new() { gra_id = "banner_100001", type = 6, start = HomeGame.Now, end = long.MaxValue },
            new() { gra_id = "banner_100002", type = 4, start = HomeGame.Now, end = HomeGame.Now + 1000 },
        ];
    });

    readonly TestStage test;

    public SceneHomeMyPageTests() => test = game.Test;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_leader_and_cards_that_may_be_shown_take_turns_on_the_stage()
    {
        game.Player.last_deck_id = 10000;
        test.Stage.DATA.user_decks = [new() { deck_id = 10000, general_card_id = Leader, deck_card_ids = [Weapon, Companion, Companion] }];
        game.GoHome();
        var texts = new HashSet<string>();
        for (var i = 0; i < 12; i++)
        {
            test.Tap("Button_Image");
            texts.Add(string.Join(": ", test.Find("Button_CloseTips").GetAllInChildren<Text>().Select(text => text.Value)));
            test.Tap("Button_Solo");
            test.Tap("Button_Home");
        }
        Assert.Equal([$"Card {Leader}: A leader.", $"Card {Companion}: A friend."], texts.Order());
    }

    [Fact]
    public void Back_closes_what_a_card_says_before_it_offers_the_title()
    {
        game.GoHome();
        test.Tap("Button_Image");
        test.Back();
        Assert.False(test.DialogManager.isOpenDialog());
        test.Back();
        test.AnswerDialog("Button_R");
        game.WaitFor("SceneTitle");
    }

    [Fact]
    public void Only_banners_of_today_are_shown_and_each_leads_to_its_place()
    {
        game.GoHome();
        var pages = test.Root.GetAllInChildren<ScrollSnapItem>().Select(page => page.itemparam.graphicname);
        Assert.Equal(["banner_100001", "banner_100002"], pages.Order());

        // Nobody knows where the first one leads.
        test.Tap("Button_Index_0");
        Assert.DoesNotContain("effect 20000", test.Sounds);
        test.Tap("Button_Next");
        test.RunSeconds(1);
        test.Tap("Button_Index_1");
        test.RunFrames();
        Assert.Equal("SceneHomeMulti", test.Screen?.SceneID);
    }

    [Fact]
    public void Masters_see_their_master_points_up_to_99_999_999()
    {
        (game.Player.rank, game.Player.rank_point, game.Player.master_rank_point) = (16, 1500, 123456789);
        game.GoHome();
        Assert.Contains("99,999,999<size=17> master points</size>", test.Texts);
    }

    static Card Card(int id, string story, int homeview) => new() { ID = id, gra_id = id, name = $"Card {id}", flavortext = story, homeview = homeview, version = 1 };
}
