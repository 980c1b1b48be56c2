using Lib;

namespace Morvesk.Server;

sealed class LoginParam : BaseParam
{
    public string nsid = ""; // session of the account service
}

sealed class NameParam : BaseParam
{
    public string name = "";
}

/// <summary>Connects a game and logs it in.</summary>
static class Login
{
    public static Answer Addresses(Call call)
    {
        var (here, pages) = (call.Address, call.Address + "pages/");
        var newGame = call.Line.Address + "pages/update.html"; // invitations send this address to friends on other machines
        return new Answer
        {
            [nameof(DATAPOOL.name)] = "Morvesk",
            [nameof(DATAPOOL.gameserverurl)] = here,
            [nameof(DATAPOOL.assetbundleurl)] = here + "content/",
            [nameof(DATAPOOL.staticdataurl)] = here + "data/",
            [nameof(DATAPOOL.iosstoreurl)] = newGame,
            [nameof(DATAPOOL.androidstoreurl)] = newGame,
            // The game replaces {0} with its device type.
            [nameof(DATAPOOL.plonvantleurl)] = here + "account/session",
            [nameof(DATAPOOL.plonvantleupdateurl)] = here + "account/transfer?device={0}",
            [nameof(DATAPOOL.plonvantleregurl)] = here + "account/code?device={0}",
            [nameof(DATAPOOL.plonvantlewebsiteurl)] = pages + "website.html",
            [nameof(DATAPOOL.webviewurl)] = pages,
            [nameof(DATAPOOL.policy)] = pages + "policy.html",
            [nameof(DATAPOOL.supporturl)] = pages + "support.html",
            [nameof(DATAPOOL.websiteurl)] = pages + "website.html",
            [nameof(DATAPOOL.apple)] = 0,
        };
    }

    public static Answer Token(Call call) => new()
    {
        [nameof(DATAPOOL.native_token)] = call.Secrets.NewToken(call.Now),
        [nameof(DATAPOOL.crash_report)] = false, // nobody collects crash reports
    };

    /// <summary>Tells whether the account has a player yet.</summary>
    public static Answer Find(Call call, LoginParam param)
    {
        if (!call.Accounts.HasSession(param.nsid))
            throw new Refusal(ErrorCode.Session);

        call.Session = param.nsid;
        var player = call.Players.OfSession(param.nsid);
        if (player is not null)
            call.Player = player;
        return new Answer { [nameof(DATAPOOL.create)] = player is null };
    }

    /// <summary>Creates the account's player, unless it has one.</summary>
    public static Answer Register(Call call, NameParam param)
    {
        if (!call.HasPlayer)
        {
            Profile.CheckName(param.name);
            call.Limits.Players.Take(call.Sender);
            call.Player = NewPlayer.Make(param.name, call);
            call.Players.Add(call.Player, call.Session);
        }
        return new Answer { [nameof(DATAPOOL.create)] = false }.WithPlayer(call);
    }

    public static Answer Enter(Call call)
    {
        NewPlayer.GiveLeaders(call.Player, call.Data);
        return new Answer().WithPlayer(call);
    }

    /// <summary>Accounts live on this server alone, so there is nowhere else to register them.</summary>
    public static Answer IsRegistered(Call call) => new() { [nameof(DATAPOOL.is_formal_registered)] = 0 };
}
