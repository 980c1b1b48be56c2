namespace Morvesk;

/// <summary>
/// Lets a developer play on another server. Each server has its own data folder, with the secret that opens the player's account. So the
/// game is started again for that server, and the running one ends.
/// </summary>
sealed class DebugSelectServer : SceneBase
{
    readonly ToggleGroup toggleGroup = new();
    readonly List<DebugServerInfo> infos = [];
    readonly Node parent;
    ServerParam[]? serverParams;

    public DebugSelectServer(Node node) : base(node)
    {
        var window = Window("Servers", 900);
        window.CloseButton(Cancel, "Button_Back");
        window.Content.Bottom(92).GoldButton("Button_Close", "Play there", "check", Close);
        parent = window.Content.RemainingSpace().ScrollList(gap: 8);
    }

    protected override Task BeforeInitializeScreen()
    {
        serverParams = Argument as ServerParam[];
        for (var i = 0; i < serverParams?.Length; i++)
        {
            var info = new DebugServerInfo(parent, toggleGroup);
            info.SetLabel(i, serverParams[i].name, serverParams[i].gameserverurl, serverParams[i].assetbundleurl);
            infos.Add(info);
        }
        return Task.CompletedTask;
    }

    void Close()
    {
        if (infos.Find(static info => info.IsChosen) is not { } chosen || chosen.GetIndex() >= serverParams!.Length)
            return;
        LocalStore.SetDebugServer(chosen.GetIndex());
        Stage.Get<IServerList>().RestartOn(serverParams[chosen.GetIndex()]);
    }
}

/// <summary>An entry in the list of servers.</summary>
sealed class DebugServerInfo : Component
{
    readonly Text titleName, gameServer, assetbundle;
    readonly Toggle toggle;
    int index;

    public DebugServerInfo(Node parent, ToggleGroup group) : base(parent.Box(500, 120, "Server"))
    {
        var row = Node.Panel("row", Ground.Kind.Parchment).Inset(20, 8, 20, 11);
        titleName = row.Label("", 24).FitWidth(400).At(Anchor.TopLeft, 56, -4);
        gameServer = row.Label("", 17).FitWidth(400).At(Anchor.TopLeft, 56, -42);
        assetbundle = row.Label("", 17).FitWidth(400).At(Anchor.TopLeft, 56, -68);
        toggle = new(Node) { Group = group, Mark = row.Icon("check-dark", 40).At(Anchor.Left).Node };
    }

    public bool IsChosen => toggle.IsOn.Value;

    public void SetLabel(int index, string title, string gs, string ab)
    {
        this.index = index;
        (titleName.Value, gameServer.Value, assetbundle.Value) = (title, RemoveCredentials(gs), RemoveCredentials(ab));
        Node.Name = $"Server_{index}";
    }

    public int GetIndex() => index;

    /// <summary>Removes the user name and password that an address may contain.</summary>
    internal static string RemoveCredentials(string address) =>
        address.IndexOf('@') is var at and >= 0 && address.IndexOf('/') is var slash and >= 0 && slash + 2 <= at ? address[..(slash + 2)] + address[(at + 1)..] : address;
}

/// <summary>The servers on which this device has played.</summary>
public interface IServerList
{
    /// <summary>The game's own server comes first, with an empty address. The others have the whole line that their owner gives to friends.</summary>
    ServerParam[] Servers { get; }

    /// <summary>Starts the game again for a server, and ends the running one.</summary>
    void RestartOn(ServerParam server);
}
