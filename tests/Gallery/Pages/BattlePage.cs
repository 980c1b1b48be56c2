using RoomRx;

namespace Morvesk.Gallery;

/// <summary>
/// The workshop for all that is seen of a battle. Above: whole battles against the computer, without a server; in "Targets" and "Cards" your
/// deck holds only treasures that ask for units, or for cards. "Skills" gives every card a skill to be tried, "Fields" shows all fields
/// behind a board; then come a beginner's lessons. Below: the written situations of the folder Situations, each by its name.
/// </summary>
static class BattlePage
{
    static string Folder => Path.Combine(AppContext.BaseDirectory, "Situations");

    public static void Build(Node page)
    {
        var battles = page.Top(192).Grid(186, 60, columns: 3, gap: 6);
        Add(battles, "Play", () => Open(page.Stage, isWatched: false));
        Add(battles, "Watch", () => Open(page.Stage, isWatched: true));
        Add(battles, "Targets", () => Open(page.Stage, isWatched: false, "Retreat Banner"));
        Add(battles, "Cards", () => Open(page.Stage, isWatched: false, "The Art of War"));
        Add(battles, "Skills", () => OpenSkills(page.Stage));
        Add(battles, "Fields", () => OpenFields(page.Stage));
        foreach (var lesson in page.Stage.Get<IStaticDataPool>().SD.sd_TutorialBattle)
            Add(battles, $"Lesson-{lesson.ID}", () => OpenLesson(page.Stage, lesson));

        var situations = page.RemainingSpace().Parchment().ScrollList().Grid(172, 56, columns: 3, gap: 4);
        foreach (var file in Directory.GetFiles(Folder, "*.txt").Order(StringComparer.Ordinal))
        {
            var name = Path.GetFileNameWithoutExtension(file);
            situations.FlatButton($"Button_{name}", name, "", () => Begin(page.Stage, () => OpenScenario(page.Stage, name)), width: 172, height: 56);
        }
    }

    static void Add(Node parent, string name, Action open) => parent.DarkButton($"Button_{name}", name, "", () => Begin(parent.Stage, open));

    static void Begin(Stage stage, Action open)
    {
        stage.Scenes.Define(SceneName.SceneGameResult, static node => new Redirect(node, nameof(SceneGallery)));
        open();
    }

    static void OpenScenario(Stage stage, string name) => ScenarioBattle.Open(stage, File.ReadAllText(Path.Combine(Folder, $"{name}.txt")));

    static void OpenSkills(Stage stage)
    {
        stage.Scenes.Define(SceneName.DebugGameMenu, static node => new SceneGameDebugMenu(node));
        stage.Instance<SceneManager>().AddScene(SceneName.DebugGameMenu);
    }

    static void OpenFields(Stage stage)
    {
        OpenScenario(stage, "dummy");
        stage.Run(async () =>
        {
            await Until(() => IsBattleOpen(stage));
            var fields = new BattleDebugManager(stage.Get<BattleLayers>().Overlay) { debug = true };
            await fields.Run(fields.AllStageSetAsync);
            fields.StageScrollActive();
            stage.Get<BattleLayers>().Overlay.RoundButton("Button_Fields", "menu", fields.StageScrollActive, size: 76).At(0, 514);
        });
    }

    static bool IsBattleOpen(Stage stage) =>
        stage.Instance<SceneManager>().GetCurrentScene() is { SceneID: SceneName.SceneGame, IsCompleteInitialize: true };

    static void OpenLesson(Stage stage, staticdata.TutorialBattle lesson)
    {
        foreach (var next in (string[])[SceneName.SceneTutorialBg, SceneName.SceneHome])
            stage.Scenes.Define(next, static node => new Redirect(node, nameof(SceneGallery)));
        stage.BattleSettings.tutorial_type = lesson.ID;
        Open(stage, lesson.Create(stage.Get<IStaticDataPool>().SD, "player"), BattleKind.TUTORIAL);
    }

    static void Open(Stage stage, battle_init_data start, BattleKind kind)
    {
        stage.DATA.common = new() { uid = start.uid };
        stage.DATA.pc = new() { tutorial_id = int.MaxValue };
        stage.DATA.battleinit = start;
        stage.BattleSettings.battle_type = kind;
        stage.BattleSettings.Solo();
        stage.Register<IBattleServer>(new NullBattleServer());
        stage.Instance<RoomServiceManager>().offlineMode();
        stage.Instance<SceneManager>().SetScene(SceneName.SceneGame);
    }

    static void Open(Stage stage, bool isWatched, params string[] cards)
    {
        var start = PracticeBattles.Create(cards.Length > 0 ? 1 : stage.Random.Next(1000), cards);
        if (isWatched)
            start.decks[0].ai = start.decks[1].ai;
        Open(stage, start, BattleKind.FREE);
        if (isWatched)
            stage.Run(async () =>
            {
                await Until(() => IsBattleOpen(stage));
                _ = new AutomaticPlayer(stage.Instance<SceneManager>().GetCurrentScene()!.Node);
            });
    }
}
