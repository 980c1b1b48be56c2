using Lib;
using R3;
using RoomRx;

namespace Morvesk;

/// <summary>The game as a program: how it starts, logs in, and comes back when the player has been elsewhere.</summary>
public sealed class ApplicationManager : SingletonComponent<ApplicationManager>
{
    bool isSchemeLock;
    bool isSchemeTaken;

    public ApplicationManager(Node node) : base(node) => Stage.Device.Resumed.Subscribe(_ => FollowLink()).EndWith(this);

    /// <summary>What the invitation says that opened the game; empty without one, and once it is answered.</summary>
    public string urlschema { get; set => (field, isSchemeTaken) = (value, false); } = "";

    RPCClient Client => Stage.RPCClient;

    /// <summary>Opens the first screen.</summary>
    public void Begin()
    {
        Stage.SetFrameRateState(FrameRateState.Normal);
        ResetDragThreshold();
        Stage.ChangeScreenResolution();
        SceneManager.SetScene(SceneName.SceneBoot);
        urlschema = Stage.LaunchLink.SchemeParamater();
    }

    public string Version() => Stage.Device.Version;

    public string DeviceId() => Stage.Device.Id;

    /// <summary>
    /// The secret that opens the account of this device. It is made once: the server may know a player by it of whom the game has not
    /// heard yet, because it was closed too early.
    /// </summary>
    public string AccountUUID() => LocalStore.GetUUID() is { Length: > 0 } uuid ? uuid : LocalStore.CreateUUID();

    public void ResetDragThreshold() => Stage.Pointer.DragThreshold = Pointer.UsualThreshold;

    /// <summary>For screens whose cards are dragged and also tapped: a finger that trembles must not drag.</summary>
    public void SetDragThreshold() => Stage.Pointer.DragThreshold = 2 * Pointer.UsualThreshold;

    /// <summary>Signs this device up for notices, once. The player gets them until he says otherwise, though nobody sends any to desktops yet.</summary>
    public void SetPushBackendSettings()
    {
        if (LocalStore.IsPushRegistered)
            return;
        LocalStore.RegisterPush();
        SetPushSetting(true);
    }

    /// <summary>Stores whether the player wants to be notified.</summary>
    public void SetPushSetting(bool enable)
    {
        var settings = LocalStore.GetSetting();
        settings.push = enable ? 1 : 0;
        LocalStore.SetSetting(settings);
    }

    /// <summary>Whether an invitation waits that the player may follow.</summary>
    public bool IsScheme() => urlschema.Length > 0 && LocalStore.IsSchemeEnable() && Stage.Scenes.Has(SceneName.SceneURLMatching);

    /// <summary>
    /// Whether the title leads on to an invitation by itself. It does so once: if the way there fails, the player finds the title and
    /// can do something else.
    /// </summary>
    public bool TakeScheme()
    {
        var leadsOn = IsScheme() && !isSchemeTaken;
        isSchemeTaken |= leadsOn;
        return leadsOn;
    }

    /// <summary>Lets the next invitation in. Whoever has answered one calls it.</summary>
    public void SetSchemeLockOff() => isSchemeLock = false;

    /// <summary>Opens a session with the account service, and asks the game server whether the account has a player.</summary>
    /// <returns>Whether there is a session now. When a call fails, the title screen comes instead.</returns>
    public async Task<bool> LoginVantle(bool istransfer)
    {
        await OrTitle(RPCs.GetNativeToken());
        if (DATA.native_token.Length == 0)
            return false;
        await OrTitle(Stage.VantleConnection.GetNativeSession());
        if (Client.nativesettionid.Length == 0)
            return false;
        await OrTitle(RPCs.LoginVantle(Client.nativesettionid, istransfer ? 1 : 0));
        return true;
    }

    /// <summary>When it fails, the title screen comes.</summary>
    public Task LoginGameServer() => OrTitle(RPCs.LoginUser());

    /// <summary>The player is back, perhaps by another invitation.</summary>
    void FollowLink()
    {
        if (isSchemeLock || Stage.LaunchLink.SchemeParamater() is not { Length: > 0 } link)
            return;
        urlschema = link;
        if (!IsScheme())
            return;
        if (Stage.Instance<RoomServiceManager>().GetPPlayerInfos().Count > 0)
        {
            urlschema = "";
            DialogManager.SetCommon("URL_MATCHING_ERROR");
            return;
        }
        isSchemeLock = true;
        DialogManager.Close();
        SceneManager.SetScene(SceneName.SceneTitle);
    }
}
