namespace Morvesk;

/// <summary>An entry of the server list in the game server's first answer.</summary>
public sealed class ServerParam
{
    public string name = "";
    public string gameserverurl = "";
    public string assetbundleurl = "";
    public string staticdataurl = "";
    public string androidstoreurl = "";
    public string plonvantleurl = ""; // account service
    public string plonvantleupdateurl = ""; // data transfer; {0} stands for the type of the device
    public string plonvantleregurl = ""; // registration for the data transfer, likewise
    public string plonvantlewebsiteurl = "";
    public string webviewurl = ""; // the pages below it are shown in the game
    public string policy = "";
    public string supporturl = "";
    public string websiteurl = "";

    public static ServerParam From(DATAPOOL answer) => new()
    {
        name = answer.name,
        gameserverurl = answer.gameserverurl,
        assetbundleurl = answer.assetbundleurl,
        staticdataurl = answer.staticdataurl,
        androidstoreurl = answer.androidstoreurl,
        plonvantleurl = answer.plonvantleurl,
        plonvantleupdateurl = answer.plonvantleupdateurl,
        plonvantleregurl = answer.plonvantleregurl,
        plonvantlewebsiteurl = answer.plonvantlewebsiteurl,
        webviewurl = answer.webviewurl,
        policy = answer.policy,
        supporturl = answer.supporturl,
        websiteurl = answer.websiteurl,
    };
}
