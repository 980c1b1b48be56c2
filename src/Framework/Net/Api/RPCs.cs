using Lib;

namespace Morvesk;

/// <summary>Calls for logging in, and all calls that have no group of their own.</summary>
public sealed partial class RPCs(Stage stage) : ServerCalls(stage)
{
    /// <summary>Asks for the addresses of the server's services.</summary>
    public Routine GetConnection() => CallWithoutSession("Connection/get", new BaseParam());

    /// <summary>Fails during maintenance.</summary>
    public Routine CheckMaintenance() => CallWithoutSession("login/isUnderMaintenance", new BaseParam());

    /// <summary>Gets the token that the account service requires before it opens a session.</summary>
    public Routine GetNativeToken()
    {
        var common = DATA.common ??= new();
        common.uid = common.sid = "";
        return CallWithoutSession("login/getNativeToken", new BaseParam(), () => LocalStore.CrashReport = DATA.crash_report);
    }

    /// <summary>Asks whether the account has a player.</summary>
    /// <param name="transfer">1 when the player comes from another device.</param>
    public Routine LoginVantle(string nativesessionid, int transfer) => CallWithoutSession("login/Login", new VantleSession
    {
        nsid = nativesessionid,
        transfer_flag = transfer,
        platform_id = transfer == 1 ? Stage.Device.Id : "",
    });

    public Routine RegisterUser(string username) =>
        Call("login/Register", new RegisterUserParam { name = username, platform_id = Stage.Device.Id }, RPCPc.OnUpdatePC);

    public Routine LoginUser() => Call("login/userLogin", RPCPc.OnUpdatePC);

    /// <summary>Gets the version of the master data and all that the player owns.</summary>
    public Routine TopIndex() => Call("Top/index");

    /// <summary>Registers the device for notifications.</summary>
    public Routine RegisterObjectIDAsync(string objectID) => Call("login/registerObjectId", new RegiterObjectID { object_id = objectID });

    public Routine CheckVantleFormalRegistry() => Call("Login/makeSureVanleFormalRegistry");

    public Routine GetProfile() => Call("profile/getProfile");

    public Routine GetInformation() => Call("Information/getInformation");

    public Routine GetInformationDetail(int id) => Call("Information/getInformationDetail", new InfoParam { info_id = id });

    public Routine GetAdventureData(string adventure_id) => Call("Single/getAdventureData", new AdventureParam { adventure_id = adventure_id });
}
