using Lib;

namespace Morvesk;

public static class SupportForm
{
    /// <summary>A word that the support site shares with the game. It tells the site that a request comes from there.</summary>
    const string Setting = "MORVESK_SUPPORT_WORD";

    /// <summary>The support site. If the account has a name there, the site learns whom it helps.</summary>
    public static WEBVIEWPARAMS SupportPage(this Stage stage)
    {
        var tag = stage.LocalStore.VantleTagName;
        var word = Environment.GetEnvironmentVariable(Setting) ?? "";
        return new(stage.Data.TableText.GetTopText("INQUIRY_BUTTON"), stage.DefineURL.SUPPORT_URL)
        {
            Form = tag.Length == 0 ? null : new() { ["tagname"] = tag, ["check"] = (word + tag).MD5() },
        };
    }
}
