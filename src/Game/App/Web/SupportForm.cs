using Lib;

namespace Morvesk;

public static class SupportForm
{
    /// <summary>The environment variable with a secret that the support site also knows. It proves that the game is asking.</summary>
    const string SecretVariable = "MORVESK_SUPPORT_WORD";

    /// <summary>The support site. If the account has a name there, it is sent along.</summary>
    public static WEBVIEWPARAMS GetSupportPage(this Stage stage)
    {
        var tag = stage.LocalStore.VantleTagName;
        var secret = Environment.GetEnvironmentVariable(SecretVariable) ?? "";
        return new(stage.Data.TableText.GetTopText("INQUIRY_BUTTON"), stage.DefineURL.SUPPORT_URL)
        {
            Form = tag.Length == 0 ? null : new() { ["tagname"] = tag, ["check"] = (secret + tag).MD5() },
        };
    }
}
