using RoomRx;

namespace Morvesk;

/// <summary>The managers that live as long as the game.</summary>
public static class GameManagers
{
    extension(Stage stage)
    {
        public ApplicationManager ApplicationManager => stage.Instance<ApplicationManager>();

        public PurchaseManager PurchaseManager => stage.Instance<PurchaseManager>();

        public TutorialManager TutorialManager => stage.Instance<TutorialManager>();
    }

    /// <summary>Adds the managers to a stage that has its master data and a source of assets. Then the first screen can be opened.</summary>
    public static void Create(Stage stage)
    {
        var node = new Node("Managers", stage.Root).Fill();
        stage.Register<ITutorialManager>(new TutorialManager(node));
        _ = new ResourcesManager(node);
        _ = new SoundManager(node);
        _ = new ButtonManager(node);
        _ = new DialogManager(node);
        new SceneManager(node).Define(SceneName.GetNonDebugClasses(typeof(SceneGame).Assembly, typeof(GameManagers).Assembly));
        stage.RPCClient.DisconnectRoom = new RoomServiceManager(node).RoomServiceDisconnect;
        _ = new PurchaseManager(node);
        _ = new ApplicationManager(node);
        _ = new StoryBattles(node);
        _ = new PuzzleBattles(node);
    }
}
