namespace Morvesk.Gallery;

/// <summary>Plays the effects of abilities on a unit in the middle of the board, optionally at a quarter of the speed.</summary>
static class EffectsPage
{
    public static void Build(Node page) => page.Stage.Run(async () =>
    {
        var (stage, screens) = (page.Stage, page.Stage.Instance<SceneManager>());
        await Until(() => screens.GetCurrentScene() is { IsCompleteInitialize: true });
        ScenarioBattle.Open(stage, File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Situations", "dummy.txt")));
        await Until(() => screens.GetCurrentScene() is { SceneID: SceneName.SceneGame, IsCompleteInitialize: true });
        _ = new EffectDoon(screens.GetCurrentScene()!.Node);
    });
}
