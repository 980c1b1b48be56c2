namespace Morvesk;

/// <summary>Battles between friends: one creates a room, the other enters its number.</summary>
public sealed class SceneHomeMultiRoom : HomeMenu
{
    readonly RoomConnector connector;

    public SceneHomeMultiRoom(Node node) : base(node, title: "", top: node.Stage.CurrentServer.IsBuiltIn ? 130 : 0)
    {
        connector = new(node);
        AddTile("Button_RoomCreate", "open", "gate", "Open a room", "You get a number for your friend", () => RunGuarded(RoomCreate), height: 340);
        AddTile("Button_RoomJoin", "enter", "next", "Enter a room", "Your friend tells you its number", AskForNumber, height: 340);
        Header?.Board().Note(GetHomeText("ROOM_SERVER_INSIDE"), 550).Aligned(TextAlign.Center);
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
        SoundManager.PlaySE(SE.SpecialAccept);
        await Stage.RPCBattle.MatchingAsync(MatchKind.ROOM_MATCHI, "");
        await connector.CreateRoomAsync(SceneID);
    }

    void AskForNumber()
    {
        SoundManager.PlaySE(SE.SpecialAccept);
        SceneManager.AddScene(SceneName.SceneInputCode, new ParamInputText { action = password => RunGuarded(() => RoomJoin(password)) });
    }

    async Task RoomJoin(string password)
    {
        await Stage.RPCBattle.MatchingAsync(MatchKind.ROOM_MATCHI, password);
        await connector.RoomJoinAsync();
    }

    void SetTitle() => PartsTitle?.SetTitle(GetHomeText("BUTTON_ROOMMATCH"));
}
