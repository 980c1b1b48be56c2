using QaGameLib.BattleCore;
using RoomRx;

namespace Morvesk.Gallery;

/// <summary>
/// A battle against the computer, without a server. "Watch" lets the computer play both sides; in "Targets" and "Cards" the own deck holds
/// only treasures that ask for units, or for cards.
/// </summary>
static class BattlePage
{
    public static void Build(Node page)
    {
        var choices = page.Column();
        choices.GoldButton("Button_Play", "Play").Node.Get<Button>()!.Clicked += () => Open(page.Stage, isWatched: false);
        choices.DarkButton("Button_Watch", "Watch").Node.Get<Button>()!.Clicked += () => Open(page.Stage, isWatched: true);
        choices.DarkButton("Button_Targets", "Targets").Node.Get<Button>()!.Clicked += () => Open(page.Stage, isWatched: false, "Retreat Banner");
        choices.DarkButton("Button_Cards", "Cards").Node.Get<Button>()!.Clicked += () => Open(page.Stage, isWatched: false, "The Art of War");
    }

    static void Open(Stage stage, bool isWatched, params string[] cards)
    {
        var start = PracticeBattles.Start(cards.Length > 0 ? 1 : stage.Random.Next(1000), cards);
        if (isWatched)
            start.decks[0].ai = start.decks[1].ai;
        stage.DATA.common = new() { uid = start.uid };
        stage.DATA.pc = new() { tutorial_id = int.MaxValue };
        stage.DATA.battleinit = start;
        stage.BattleSettings.battle_type = BattleSettings.FREE;
        stage.BattleSettings.Solo();
        stage.Put<IBattleServer>(new SilentServer());
        stage.Instance<RoomServiceManager>().offlineMode();
        stage.Scenes.Define(SceneName.SceneGameResult, static node => new ToGallery(node));
        stage.Instance<SceneManager>().SetScene(SceneName.SceneGame);
        if (isWatched)
            stage.Run(async () =>
            {
                await Until(() => stage.Instance<SceneManager>().GetCurrentScene() is { SceneID: SceneName.SceneGame, IsCompleteInitialize: true });
                _ = new AutomaticPlayer(stage.Instance<SceneManager>().GetCurrentScene()!.Node);
            });
    }

    /// <summary>There is no home here to which the end could lead.</summary>
    sealed class ToGallery(Node node) : SceneBase(node)
    {
        protected override Task InitializeScreenCoroutine()
        {
            SceneManager.SetScene(nameof(SceneGallery));
            return Task.CompletedTask;
        }
    }
}
