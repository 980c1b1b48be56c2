namespace Morvesk.Server;

/// <summary>Connects a game and logs it in.</summary>
static class Login
{
    public static Answer GetAddresses(Call call)
    {
        var (baseUrl, pages) = (call.ServerAddress, call.ServerAddress + "pages/");
        var updateUrl = call.LineForFriends.Address + "pages/update.html"; // for friends on other machines, if the text of an invitation shows it
        return new Answer
        {
            [nameof(DATAPOOL.name)] = "Morvesk",
            [nameof(DATAPOOL.gameserverurl)] = baseUrl,
            [nameof(DATAPOOL.assetbundleurl)] = baseUrl + "content/",
            [nameof(DATAPOOL.staticdataurl)] = baseUrl + "data/",
            [nameof(DATAPOOL.iosstoreurl)] = updateUrl,
            [nameof(DATAPOOL.androidstoreurl)] = updateUrl,
            // The game replaces {0} with its device type.
            [nameof(DATAPOOL.plonvantleurl)] = baseUrl + "account/session",
            [nameof(DATAPOOL.plonvantleupdateurl)] = baseUrl + "account/transfer?device={0}",
            [nameof(DATAPOOL.plonvantleregurl)] = baseUrl + "account/code?device={0}",
            [nameof(DATAPOOL.plonvantlewebsiteurl)] = pages + "website.html",
            [nameof(DATAPOOL.webviewurl)] = pages,
            [nameof(DATAPOOL.policy)] = pages + "policy.html",
            [nameof(DATAPOOL.supporturl)] = pages + "support.html",
            [nameof(DATAPOOL.websiteurl)] = pages + "website.html",
            [nameof(DATAPOOL.apple)] = 0,
        };
    }

    /// <summary>Creates the token with which the game opens an account session.</summary>
    public static Answer CreateToken(Call call) => new()
    {
        [nameof(DATAPOOL.native_token)] = call.Secrets.CreateToken(call.Now),
        [nameof(DATAPOOL.crash_report)] = false, // nobody collects crash reports
    };

    /// <summary>Tells whether the account has a player yet, and sets the call's session and player.</summary>
    public static Answer CheckSession(Call call, VantleSession param)
    {
        if (!call.Accounts.TryRenewSession(param.nsid))
            throw new Refusal(ErrorCode.Session);

        call.Session = param.nsid;
        var player = call.Players.FindBySession(param.nsid);
        if (player is not null)
            call.Player = player;
        return new Answer { [nameof(DATAPOOL.create)] = player is null };
    }

    /// <summary>Creates the account's player, unless it has one.</summary>
    public static Answer Register(Call call, RegisterUserParam param)
    {
        if (!call.HasPlayer)
        {
            Profile.CheckName(param.name);
            call.Limits.NewPlayers.Acquire(call.Sender);
            call.Player = NewPlayer.Create(param.name, call);
            call.Players.Add(call.Player, call.Session);
        }
        return new Answer { [nameof(DATAPOOL.create)] = false }.WithPlayer(call);
    }

    /// <summary>Returns the player, after giving them any leaders that are new since their last visit.</summary>
    public static Answer Complete(Call call)
    {
        NewPlayer.GiveLeaders(call.Player, call.Data);
        return new Answer().WithPlayer(call);
    }

    /// <summary>Accounts live on this server alone, so there is nowhere else to register them.</summary>
    public static Answer CheckFormalRegistration(Call call) => new() { [nameof(DATAPOOL.is_formal_registered)] = 0 };
}
