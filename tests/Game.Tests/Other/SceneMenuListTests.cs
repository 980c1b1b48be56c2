namespace Morvesk.Tests;

public sealed class SceneMenuListTests : IDisposable
{
    readonly HomeGame game = new();
    readonly Machine machine = new();
    readonly TestStage test;

    public SceneMenuListTests()
    {
        test = game.Test;
        test.Stage.Register<IMachine>(machine);
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("https://morvesk.example/", "https://morvesk.example/")]
    [InlineData("file:///bin/sh", "")]
    [InlineData("xterm", "")]
    public void Only_web_pages_open_outside_the_game(string address, string opened)
    {
        test.Stage.DefineURL.UpdateURL(new ServerParam { websiteurl = address });
        Open("TITLE_WEBPAGE");
        test.Tap("Button_Website");
        Assert.Equal(opened, string.Join('|', machine.OpenedPages));
    }

    [Fact]
    public void A_page_opens_once_however_often_it_is_tapped()
    {
        Open("TITLE_VIEWTERMS");
        test.Tap("Button_Term");
        test.Tap("Button_Term");
        test.WaitFor(SceneName.SceneWebView);
        Assert.Single(test.SceneHistory, SceneName.SceneWebView);

        test.Back();
        test.WaitFor(SceneName.SceneMenuList);
        test.Tap("Button_Policy");
        test.WaitFor(SceneName.SceneWebView);
    }

    [Fact]
    public void A_player_who_copies_no_deck_finds_the_list_again()
    {
        test.Stage.DATA.user_decks = [new() { deck_id = 10001, general_card_id = test.Stage.SD.sd_Leader[0].card_id }];
        Open("TITLE_NEWDECK");
        test.Tap("Button_Newdeck_Copy");
        test.AnswerDialog("Button_L");
        test.WaitFor(SceneName.SceneDeckSelect);
        Assert.False(test.SceneManager.CheckScene(SceneName.SceneMenuList));
        test.Back();
        test.WaitFor(SceneName.SceneMenuList);
    }

    [Theory]
    [InlineData(30, "You have them all")]
    [InlineData(29, "Some are missing")]
    public void A_code_becomes_a_deck(int owned, string notice)
    {
        var (leader, card) = (test.Stage.SD.sd_Leader[0], test.Stage.SD.sd_Card.First(card => card.attribute != 1));
        test.Stage.DATA.user_cards = [new() { card_id = card.ID, card_num = owned }];
        game.Answers["deck/createCodeDeck"] = $$$"""
            {"create_deck":{"general_card_id":{{{leader.card_id}}},"adjutant_general_card_ids":[0],"deck_card_ids":[{{{string.Join(',', Enumerable.Repeat(card.ID, 30))}}}]}}
            """;
        test.Define(SceneName.SceneDeckChange, node => new SampleScreen(node));
        EnterCode("ABC");
        test.WaitForDialog();
        Assert.Contains(notice, test.Texts);
        test.Tap("Button_C");
        test.WaitFor(SceneName.SceneDeckChange);
        var deck = Assert.IsType<user_decks>(test.Screen!.Argument);
        Assert.Equal((0, leader.deck_name), (deck.deck_id, deck.deck_name));
    }

    [Fact]
    public void A_deck_is_built_for_a_player_who_only_chooses_the_leader()
    {
        var leader = test.Stage.SD.sd_Leader[0];
        test.Stage.DATA.user_cards = [new() { card_id = leader.card_id, card_num = 1 }];
        game.Answers["deck/autoDeckCreate"] = $$$"""{"create_deck":{"general_card_id":{{{leader.card_id}}},"adjutant_general_card_ids":[0],"deck_card_ids":[110010]}}""";
        test.Define(SceneName.SceneDeckChange, node => new SampleScreen(node));
        Open("TITLE_NEWDECK");
        test.Tap("Button_Newdeck_Auto");
        game.WaitFor(SceneName.SceneSelectLeader);
        test.Tap("Button_Accept");
        game.WaitFor(SceneName.SceneDeckChange);
        Assert.Equal([110010], Assert.IsType<user_decks>(test.Screen!.Argument).deck_card_ids);
        Assert.Equal(leader.card_id, game.GetSentValue("deck/autoDeckCreate", "general_card_id"));
    }

    [Fact]
    public void A_wrong_code_can_be_corrected()
    {
        game.Refuse();
        EnterCode("ABD");
        test.WaitForDialog();
        test.DialogManager.Close();
        test.WaitFor(SceneName.SceneInputText);
        Assert.Contains("ABD", test.Texts);
    }

    void Open(string title) => test.AddScene(SceneName.SceneMenuList, new SceneMenuList.MENULIST(title));

    void EnterCode(string code)
    {
        Open("TITLE_NEWDECK");
        test.Tap("Button_Newdeck_InputCode");
        test.WaitFor(SceneName.SceneInputText);
        test.Tap("Input");
        test.Type(code);
        test.Tap("Button_Accept");
    }

    sealed class Machine : IMachine
    {
        public List<Uri> OpenedPages { get; } = [];

        public int BatteryPercent => 100;

        public bool IsCharging => false;

        public GraphicsCard GraphicsCard => throw new NotSupportedException();

        public bool KeepScreenOn { get; set; }

        public void Open(Uri page) => OpenedPages.Add(page);

        public void CollectGarbage() { }

        public void Quit() { }
    }
}
