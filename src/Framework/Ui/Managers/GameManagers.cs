using RoomRx;

namespace Morvesk;

/// <summary>The managers that live as long as the game.</summary>
public static class GameManagers
{
    /// <summary>Puts them on a stage that has its master data and a source of assets. The first screen can be set then.</summary>
    public static void Make(Stage stage)
    {
        var node = new Node("Managers", stage.Root).Fill();
        _ = new TutorialManager(node);
        _ = new ResourcesManager(node);
        _ = new SoundManager(node);
        _ = new ButtonManager(node);
        _ = new DialogManager(node);
        _ = new SceneManager(node);
        stage.RPCClient.Failing = new RoomServiceManager(node).RoomServiceDisconnect;
        _ = new PurchaseManager(node);
        _ = new ApplicationManager(node);
        _ = new StoryBattles(node);
        _ = new PuzzleBattles(node);
    }
}
