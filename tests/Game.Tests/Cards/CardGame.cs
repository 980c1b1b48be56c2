namespace Morvesk.Tests;

/// <summary>A player with a few cards, in front of the screens of the collection.</summary>
sealed class CardGame : IDisposable
{
    public const int XiangYu = 100001, HanSpearmen = 120011;

    /// <summary>The game's data, for tests that choose cards before a game begins.</summary>
    public static DATAPOOL MasterData { get; } = Morvesk.Content.Data.GameData.Build();

    readonly HomeGame home = new();

    public CardGame(params (int Card, int Copies)[] cards)
    {
        var (now, pool) = (HomeGame.Now, Test.Stage.DATA);
        pool.user_cards = [.. cards.Select(card => new user_cards { card_id = card.Card, card_num = card.Copies })];
        home.Player.month = 5;
        home.Player.material = [new() { num = 500, month = 5, limit = now + 100_000_000 }];
    }

    public TestStage Test => home.Test;

    public Dictionary<string, string?> Answers => home.Answers;

    public IEnumerable<string> Calls => home.Calls;

    /// <summary>The server says no from now on.</summary>
    /// <param name="code">None: it answers again.</param>
    public void Refuse(string? code) => home.Refuse(code);

    /// <summary>The card with this name.</summary>
    public staticdata.Card GetCard(string name) => Test.Stage.SD.sd_Card.First(card => card.name == name);

    public CardListBase Grid => Test.SceneManager.GetScene<CardListBase>()!;

    /// <summary>The cards on the page that is seen, in their order.</summary>
    public IEnumerable<int> VisibleCards => Grid.GetCurretPageList().Where(tile => tile.GetMainPanel().Active).Select(tile => tile.GetCardID());

    public void Open(string sceneid, object? argument = null)
    {
        Test.SceneManager.SetScene(sceneid, argument);
        home.WaitFor(sceneid);
    }

    public void WaitFor(string sceneid) => home.WaitFor(sceneid);

    /// <summary>Chooses in the filter window, and waits until the cards have found their places.</summary>
    public void Filter(params string[] toggles)
    {
        Test.Tap("Button_Filter");
        WaitFor(SceneName.SceneCardFilter);
        foreach (var toggle in toggles)
            Test.Tap(toggle);
        Test.Tap("SceneCardFilter/Button_Ok");
        WaitFor(Grid.SceneID);
        Test.RunSeconds(1);
    }

    public void Dispose() => home.Dispose();
}
