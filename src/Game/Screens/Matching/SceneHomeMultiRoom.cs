namespace Morvesk;

/// <summary>Battles between friends: one opens a room, the other enters its number.</summary>
public sealed class SceneHomeMultiRoom : HomeMenu
{
    public SceneHomeMultiRoom(Node node) : base(node, title: "", top: node.Stage.CurrentServer.IsInside ? 130 : 0)
    {
        Tile("Button_RoomCreate", "open", "gate", "Open a room", Promise(SceneName.SceneMultiRoom, "You get a number for your friend"), OpenRoom, height: 340);
        Tile("Button_RoomJoin", "enter", "next", "Enter a room", Promise(SceneName.SceneMultiRoom, "Your friend has told you its number"), EnterRoom, height: 340);
        Head?.Board().Note(Home("ROOM_SERVER_INSIDE"), 550).Aligned(TextAlign.Center);
    }

    protected override Task BeforeInitializeScreen()
    {
        SetTitle();
        return base.BeforeInitializeScreen();
    }

    public override void UpdateSceneHome()
    {
        SetTitle();
        SceneManager.SetParts(SceneManager.PARTSTYPE.TO_TITLE_FOR_HOME, SceneID);
    }

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.SetHomeScene(SceneName.SceneHomeMulti, needUpdateSceneHome: true);
        return Task.CompletedTask;
    }

    void OpenRoom()
    {
        SoundManager.PlaySE(SE.ToBattle);
        SceneManager.SetScene(SceneName.SceneMultiRoom, SceneID);
    }

    void EnterRoom()
    {
        SoundManager.PlaySE(SE.ToBattle);
        SceneManager.AddScene(SceneName.SceneInputCode, new ParamInputText { action = _ => SceneManager.SetScene(SceneName.SceneMultiRoom) });
    }

    void SetTitle() => PartsTitle?.SetTitle(Home("BUTTON_ROOMMATCH"));
}
