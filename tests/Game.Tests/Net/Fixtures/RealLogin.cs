using Lib;

namespace Morvesk.Tests;

static class RealLogin
{
    /// <summary>From the title screen to the start page of a <see cref="RealServer"/>, as a new player or a known one.</summary>
    /// <param name="uuid">Of the device.</param>
    public static async Task LogIn(this Stage stage, string uuid)
    {
        var (rpcs, client) = (stage.RPCs, stage.RPCClient);
        await rpcs.GetConnection();
        await rpcs.GetNativeToken();
        var request = Json.WriteUtf8(new NativeSessionRequest { UUID = uuid, deviceType = RPCClient.DEVICE_TYPE, nativeToken = stage.DATA.native_token });
        var session = Json.Read<NativeSessionResponse>((await stage.WebRequest.Post(stage.DATA.plonvantleurl, request, new Dictionary<string, string>())).Text);
        (client.nativesettionid, client.SSK) = (session.nativeSessionId, session.sharedSecurityKey);
        await rpcs.LoginVantle(session.nativeSessionId, 0);
        await (stage.DATA.create ? rpcs.RegisterUser("Liu") : rpcs.LoginUser());
        await rpcs.TopIndex();
        stage.LocalStore.SetStaticDataVersion(stage.DATA.version!.data_version);
        await stage.RPCPc.HomeIndex();
    }
}
