namespace Morvesk.Tests;

/// <summary>What a newcomer meets between the lessons.</summary>
public sealed class FirstStepsTests : IDisposable
{
    readonly LaunchedGame game = new() { HasRealHome = true };

    public void Dispose() => game.Dispose();

    ButtonManager Buttons => game.Stage.Instance<ButtonManager>();

    int Step => game.Stage.DATA.pc?.tutorial_id ?? 0;

    [Fact]
    public void Ten_packs_are_free_and_nothing_else_can_be_tapped_before()
    {
        Begin(TutorialStep.GACHA);
        game.RunUntil(() => Buttons.tutorialbutton == "Button_Gacha", act: true);
        game.Test.Back();
        game.Test.Tap("Button_Card");
        game.Test.RunSeconds(1);
        Assert.Equal("SceneHomeMyPage", game.Test.Screen!.SceneID);

        game.PlayTo("SceneHomeShopPackResult");
        Assert.Equal((TutorialStep.GACHA_FINISH, 0), (Step, game.Stage.DATA.gacha_ticket!.Sum(ticket => ticket.ticket_num)));
        Assert.Equal(10, game.Stage.DATA.buy_result!.card_list.Sum(pack => pack.card_ids.Length));
    }

    [Fact]
    public void A_lit_button_covers_the_real_one_though_its_window_springs_up()
    {
        Begin(TutorialStep.GACHA);
        game.RunUntil(() => Buttons.tutorialbutton == "Button_Cost_0", act: true);
        Node[] buttons = [];
        game.RunUntil(() => (buttons = [.. game.Stage.Root.DescendantsAndSelf()
            .Where(node => node is { Name: "Button_Cost_0", ActiveInTree: true })]).Length == 2);
        game.Test.RunSeconds(1);
        Assert.Equal(buttons[0].Bounds.Size.X, buttons[1].Bounds.Size.X, 0.1f);
    }

    [Fact]
    public void A_lit_button_stays_on_the_real_one_when_the_window_changes()
    {
        Begin(TutorialStep.GACHA);
        game.RunUntil(() => Buttons.tutorialbutton == "Button_Gacha", act: true);
        game.Test.RunSeconds(1);
        game.Test.Send(Input.Resize(new(1080, 1300)));
        game.Test.RunSeconds(0.5);
        Node[] buttons = [.. game.Stage.Root.DescendantsAndSelf().Where(node => node is { Name: "Button_Gacha" })];
        Assert.Equal(2, buttons.Length);
        Assert.Equal(buttons[0].Bounds.Center.X, buttons[1].Bounds.Center.X, 1f);
        Assert.Equal(buttons[0].Bounds.Center.Y, buttons[1].Bounds.Center.Y, 1f);
    }

    [Theory]
    [InlineData(TutorialStep.BATTLE_1ST_STEP, TutorialStep.GACHA)]
    [InlineData(TutorialStep.BATTLE_2ND_STEP, TutorialStep.BATTLE_3RD_STEP)]
    [InlineData(TutorialStep.BATTLE_3RD_STEP, TutorialStep.INPUT_NAME)]
    public void A_player_who_closes_the_game_while_the_victory_is_still_shown_need_not_fight_again(int lesson, int next)
    {
        Begin(lesson);
        game.PlayTo("SceneGame");
        var battle = game.Stage.Get<GameManager>();
        game.RunUntil(() => battle.game.data.isGameEnd, act: true);
        game.RunUntil(() => game.Calls.Contains("Tutorial/next"));
        Assert.False(battle.CheckFinishGame());
        game.RunUntil(() => Step == next);
        game.Launch();
        game.RunUntil(() => Step > 0, act: true);
        Assert.Equal(next, Step);
    }

    [Theory]
    [InlineData("SceneTutorialReward", false)]
    [InlineData("SceneInputText", true)]
    public void Music_plays_after_the_last_lesson(string scene, bool hasRetired)
    {
        Begin(TutorialStep.BATTLE_3RD_STEP);
        game.PlayTo("SceneGame");
        if (hasRetired)
        {
            game.RunUntil(() => game.Stage.Get<TutorialCursor>().IsSpeechOpen);
            game.Test.Back();
            game.WaitFor("SceneGameMenu");
            game.Test.Tap("SceneGameMenu/Button_Retire");
            game.WaitFor("SceneGameMenuRetire");
            game.Test.Tap("SceneGameMenuRetire/Button_Retire");
        }
        game.PlayTo(scene);
        Assert.Equal($"music {game.Stage.Data.Sound.GetBgmData(BGM.Menus)!.cueid}", game.Test.Sounds.Last(sound => sound.StartsWith("music")));
    }

    [Fact]
    public void A_player_who_enters_a_blank_name_is_asked_again_even_after_a_restart()
    {
        Begin(TutorialStep.INPUT_NAME);
        game.PlayTo("SceneInputText");
        game.Test.Type("   ");
        game.Test.Tap("Button_Accept");
        game.AnswerDialog("Choose another", "Button_C");
        game.WaitFor("SceneInputText");
        game.Launch();
        game.PlayTo("SceneInputText");
        Assert.Equal(TutorialStep.INPUT_NAME, Step);
    }

    /// <summary>The first download brings only what the lessons need.</summary>
    [Theory]
    [InlineData("Button_R", false)]
    [InlineData("Button_L", true)]
    public void Nobody_is_asked_about_the_pictures_twice_in_one_evening(string answer, bool isAskedNextTime)
    {
        game.Server.Manifest.bundles = [.. game.Server.Manifest.bundles, new() { name = "later@v1", hash = "1" }];
        Begin(TutorialStep.INPUT_NAME);
        game.RunUntil(() => game.Test.Texts.Contains("New pictures"), act: true);
        game.AnswerDialog("New pictures", answer);
        game.WaitFor("SceneInputText");
        game.Test.Type("Liu");
        game.Test.Tap("Button_Accept");
        game.WaitFor("SceneLoginBonusNormal");
        Assert.Equal(isAskedNextTime, game.Stage.AssetBundleManager.IsNewDownloadData());
    }

    [Fact]
    public void A_player_who_restarts_after_the_packs_need_not_buy_them_again()
    {
        Begin(TutorialStep.GACHA);
        game.PlayTo("SceneHomeShopPackResult");
        game.Launch();
        game.RunUntil(() => Buttons.tutorialbutton == "Button_Solo", act: true);
        Assert.DoesNotContain("Shop/buyShopGoods", game.Calls);
    }

    [Fact]
    public void A_dialog_over_a_lit_button_can_be_answered()
    {
        Begin(TutorialStep.GACHA);
        game.RunUntil(() => Buttons.tutorialbutton == "Button_Gacha", act: true);
        game.Stage.Instance<DialogManager>().SetCommon("RETURN_TO_TITLE");
        game.AnswerDialog("Back to the title?", "Button_R");
        game.WaitFor("SceneTitle");
        Assert.Empty(Buttons.tutorialbutton);
        game.RunUntil(() => Buttons.tutorialbutton == "Button_Gacha", act: true);
    }

    [Fact]
    public void During_maintenance_the_newcomer_waits_at_the_title_and_then_goes_on()
    {
        Begin(TutorialStep.GACHA);
        game.RunUntil(() => Buttons.tutorialbutton == "Button_Cost_0", act: true);
        game.Stage.Instance<SceneManager>().AddScene("SceneMaintenance");
        game.WaitFor("SceneMaintenance");
        game.Tap("Button_Bg");
        game.WaitFor("SceneTitle");
        game.RunUntil(() => Buttons.tutorialbutton == "Button_Gacha", act: true);
    }

    [Fact]
    public void Without_a_server_the_newcomer_ends_up_at_the_title_and_not_on_an_empty_stage()
    {
        Begin(TutorialStep.INPUT_NAME);
        game.PlayTo("SceneInputText");
        game.Server.Stop();
        game.Stage.Instance<TutorialManager>().CompleteStep(TutorialStep.INPUT_NAME);
        game.AnswerDialog("No connection", "Button_L");
        game.WaitFor("SceneTitle");
        game.Server.Start();
        game.PlayTo("SceneInputText");
    }

    [Theory]
    [InlineData("Button_Shop", "The shop")]
    [InlineData("Button_Multi", "Versus")]
    public void A_place_is_explained_on_the_first_visit_even_without_a_server(string tab, string title)
    {
        Begin(TutorialStep.INPUT_NAME);
        game.RunUntil(() => game.Test.Screen?.SceneID == "SceneTutorial", act: true);
        game.PlayTo("SceneHomeMyPage");
        game.Server.Stop();
        game.Tap(tab);
        game.WaitFor("SceneTutorial");
        Assert.Contains(title, game.Test.Texts);
        game.Tap("Button_Close");
        game.Tap("Button_Home");
        game.WaitFor("SceneHomeMyPage");
    }

    [Fact]
    public void After_entering_a_name_the_newcomer_is_shown_around_once()
    {
        Begin(TutorialStep.INPUT_NAME);
        game.RunUntil(() => game.Test.Texts.Contains("Your house"), act: true);
        Assert.Equal(("Liu", TutorialStep.TUTORIAL_FINISH), (game.Stage.DATA.pc!.name, Step));
        game.PlayTo("SceneHomeMyPage");
        game.RunUntil(() => game.Calls.Contains("Tutorial/makeTipsRead"));

        game.Launch();
        game.PlayTo("SceneHomeMyPage");
        game.Test.RunSeconds(2);
        Assert.DoesNotContain("Your house", game.Test.Texts);
    }

    void Begin(int step)
    {
        game.Server.FirstTutorialStep = step;
        game.Server.Stop();
        game.Server.Start();
        game.Launch();
    }
}
