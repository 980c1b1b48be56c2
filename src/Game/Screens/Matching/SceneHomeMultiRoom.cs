namespace Morvesk;

/// <summary>Battles between friends: one creates a room, the other enters its number.</summary>
public sealed class SceneHomeMultiRoom : HomeMenu
{
    readonly RoomDoor door;

    public SceneHomeMultiRoom(Node node) : base(node, title: "", top: node.Stage.CurrentServer.IsInside ? 130 : 0)
    {
        door = new(node);
        Tile("Button_RoomCreate", "open", "gate", "Open a room", "You get a number for your friend", () => Launch(RoomCreate), height: 340);
        Tile("Button_RoomJoin", "enter", "next", "Enter a room", "Your friend tells you its number", AskForNumber, height: 340);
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

    async Task RoomCreate()
    {
        SoundManager.PlaySE(SE.ToBattle);
        await Stage.RPCBattle.MatchingAsync(MatchKind.ROOM_MATCHI, "");
        await door.CreateRoomAsync(SceneID);
    }

    void AskForNumber()
    {
        SoundManager.PlaySE(SE.ToBattle);
        SceneManager.AddScene(SceneName.SceneInputCode, new ParamInputText { action = password => Launch(() => RoomJoin(password)) });
    }

    async Task RoomJoin(string password)
    {
        await Stage.RPCBattle.MatchingAsync(MatchKind.ROOM_MATCHI, password);
        await door.RoomJoinAsync();
    }

    void SetTitle() => PartsTitle?.SetTitle(Home("BUTTON_ROOMMATCH"));
}
