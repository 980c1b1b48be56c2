namespace Morvesk;

/// <summary>The addresses of the services that belong to the current server.</summary>
public sealed class DefineURL
{
    const int DeviceType = 2;

    /// <summary>The only address that the game must know from the start: the server names all others.</summary>
    public string GAMESERVER_URL { get; set; } = "";

    /// <summary>Ends in a slash.</summary>
    public string ASSETBUNDLE_URL { get; set; } = "";

    /// <summary>Ends in a slash.</summary>
    public string STATICDATA_URL { get; private set; } = "";

    public string PLON_VANTLE_URL { get; private set; } = "";
    public string STORE_URL { get; set; } = "";

    // Sites outside the game.
    public string SUPPORT_URL { get; private set; } = "";
    public string POLICY_URL { get; private set; } = "";
    public string WEBSITE_URL { get; private set; } = "";
    public string PORTALSITE_URL { get; private set; } = "";

    /// <summary>For handing this device's player over.</summary>
    public string DATATRANSFER_REGISTER_URL { get; private set; } = "";

    /// <summary>For taking over another device's player.</summary>
    public string DATATRANSFER_URL { get; private set; } = "";

    // Pages that the game shows.
    public string TERM_URL { get; private set; } = "";
    public string SHIKIN_URL { get; private set; } = "";
    public string TOKUSYOUHOU_URL { get; private set; } = "";
    public string HELP_URL { get; private set; } = "";
    public string CREDITS_URL { get; private set; } = "";
    public string LICENSE_URL { get; private set; } = "";

    public string DEBUG_SERVER_NAME { get; private set; } = "";

    /// <summary>Adopts all addresses that a server names.</summary>
    public void UpdateURL(ServerParam server)
    {
        GAMESERVER_URL = server.gameserverurl;
        STATICDATA_URL = server.staticdataurl;
        ASSETBUNDLE_URL = server.assetbundleurl;
        PLON_VANTLE_URL = server.plonvantleurl;
        STORE_URL = server.androidstoreurl;
        SUPPORT_URL = server.supporturl;
        POLICY_URL = server.policy;
        WEBSITE_URL = server.websiteurl;
        PORTALSITE_URL = server.plonvantlewebsiteurl;
        DATATRANSFER_REGISTER_URL = InsertDeviceType(server.plonvantleregurl);
        DATATRANSFER_URL = InsertDeviceType(server.plonvantleupdateurl);
        TERM_URL = server.webviewurl + "term.html";
        SHIKIN_URL = server.webviewurl + "shikin.html";
        TOKUSYOUHOU_URL = server.webviewurl + "tokusyouhou.html";
        HELP_URL = server.webviewurl + "help.html";
        CREDITS_URL = server.webviewurl + "credits.html";
        LICENSE_URL = server.webviewurl + "License_Android.html";
        DEBUG_SERVER_NAME = server.name;
    }

    /// <summary>Clears the address of the account service, so that the title screen asks for all addresses again.</summary>
    public void RefetchAtTitle() => PLON_VANTLE_URL = "";

    static string InsertDeviceType(string format) => format.Replace("{0}", $"{DeviceType}");
}
