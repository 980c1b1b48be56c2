namespace Morvesk;

/// <summary>Follows an invitation into the friend's room, or into a new one if that has closed meanwhile.</summary>
public sealed class SceneURLMatching : SceneBase
{
    readonly RoomConnector connector;

    public SceneURLMatching(Node node) : base(node)
    {
        connector = new(node);
        var layer = Layer();
        layer.Picture("curtain", 852, 1386);
        var board = layer.Box(560, 150, "Board").At(Anchor.Middle, 0, -270).Parchment();
        board.Heading("You are invited").At(0, 22);
        board.Paragraph("On the way to your friend's room…", 480).Aligned(TextAlign.Center).At(0, -18);
        layer.Bottom(140).DarkButton("Button_Back", "Not now", "back", GoBack, width: 300);
    }

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_PARTS, SceneID);
    }

    protected override void InitializeScreen() => RunGuarded(AcceptInvitation);

    async Task AcceptInvitation()
    {
        var settings = Stage.BattleSettings;
        settings.battle_type = BattleKind.ROOM_MATCHI;
        settings.Multi();
        try
        {
            await Stage.RPCBattle.MatchingAsync(MatchKind.URL_MATCHI, Stage.ApplicationManager.urlschema, GoHome);
        }
        catch (ReportedFailure failure) when (failure is not SceneTitleException)
        {
            GoHome();
            return;
        }
        finally
        {
            Stage.ApplicationManager.urlschema = "";
            Stage.ApplicationManager.SetSchemeLockOff();
        }
        if (DATA.MatchingResponse!.room_name is [])
            await connector.CreateRoomAsync(SceneID);
        else
            await connector.RoomJoinAsync(onFailure: () => SceneManager.GoHome(PartsMenu.PARTSMENUTYPE.MULTI));
    }

    void GoHome() => SceneManager.SetScene(SceneName.SceneHome);

    void GoBack()
    {
        SoundManager.PlaySE(SE.Cancel);
        RoomServiceManager.RoomServiceDisconnect();
        SceneManager.SetScene(SceneName.SceneHome, new PartsMenu.MENUPARAM(PartsMenu.PARTSMENUTYPE.MULTI, sceneid: SceneName.SceneHomeMultiRoom));
    }
}
