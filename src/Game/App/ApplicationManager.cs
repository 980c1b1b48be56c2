using Lib;
using R3;
using RoomRx;

namespace Morvesk;

/// <summary>The game's life cycle: startup, login, and resuming when the player returns from elsewhere.</summary>
public sealed class ApplicationManager : SingletonComponent<ApplicationManager>
{
    bool isSchemeLock;
    bool isSchemeUsed;

    public ApplicationManager(Node node) : base(node) => Stage.Device.Resumed.Subscribe(_ => FollowLink()).DisposeWith(this);

    /// <summary>The value of the invitation that opened the game; empty without one, and once it has been answered.</summary>
    public string urlschema { get; set => (field, isSchemeUsed) = (value, false); } = "";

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
    /// The secret that opens this device's account. It is created only once: if the game was closed too early, the server may already have a
    /// player under it.
    /// </summary>
    public string GetOrCreateAccountUUID() => LocalStore.GetUUID() is { Length: > 0 } uuid ? uuid : LocalStore.CreateUUID();

    public void ResetDragThreshold() => Stage.Pointer.DragThreshold = Pointer.DefaultThreshold;

    /// <summary>For screens whose cards can be dragged as well as tapped: a shaky finger must not start a drag.</summary>
    public void SetDragThreshold() => Stage.Pointer.DragThreshold = 2 * Pointer.DefaultThreshold;

    /// <summary>Registers this device for push notifications, once. They are on by default, though nothing sends any to desktops yet.</summary>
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

    /// <summary>Whether there is an invitation that the game can follow.</summary>
    public bool IsScheme() => urlschema.Length > 0 && LocalStore.IsSchemeEnable() && Stage.Scenes.Has(SceneName.SceneURLMatching);

    /// <summary>
    /// Whether the title screen follows an invitation by itself. It does so once: if that fails, the player is back at the title and
    /// can do something else.
    /// </summary>
    public bool TryClaimInvitation()
    {
        var shouldFollow = IsScheme() && !isSchemeUsed;
        isSchemeUsed |= shouldFollow;
        return shouldFollow;
    }

    /// <summary>Accepts invitations again. Call it once the last one has been answered.</summary>
    public void SetSchemeLockOff() => isSchemeLock = false;

    /// <summary>Opens a session with the account service, and asks the game server whether the account has a player.</summary>
    /// <returns>Whether there is a session now. If a call fails, the title screen opens instead.</returns>
    public async Task<bool> LoginVantle(bool istransfer)
    {
        // When a server is silent, the title opens without its addresses. "Start" gets them on the boot screen, an invitation or a transfer here.
        if (DefineURL.PLON_VANTLE_URL.Length == 0)
        {
            await OpenTitleOnFailure(RPCs.GetConnection());
            DefineURL.UpdateURL(ServerParam.From(DATA));
        }
        await OpenTitleOnFailure(RPCs.GetNativeToken());
        if (DATA.native_token.Length == 0)
            return false;
        await OpenTitleOnFailure(Stage.VantleConnection.GetNativeSession());
        if (Client.nativesettionid.Length == 0)
            return false;
        await OpenTitleOnFailure(RPCs.LoginVantle(Client.nativesettionid, istransfer ? 1 : 0));
        return true;
    }

    /// <summary>If it fails, the title screen opens.</summary>
    public Task LoginGameServer() => OpenTitleOnFailure(RPCs.LoginUser());

    /// <summary>Follows a new invitation when the player returns to the game.</summary>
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
