using System.Globalization;
using Lib;
using ErrorListData = staticdata.ErrorListData;

namespace Morvesk;

/// <summary>The dialogs for calls that the game server refuses: mostly the one that the list of errors names for the code.</summary>
sealed class ServerErrorDialogs(Stage stage)
{
    const string UndefinedNotice = "ERR_UNDEFINED", DefaultNotice = "EXCEPTION_ERROR";

    /// <summary>Codes with which the server says that it will never credit a receipt.</summary>
    public static readonly string[] ReceiptRejectionCodes =
        ["ERR_PLON_VANTLE_AGE_LIMIT", "ERR_PLON_VANTLE_PURCHASE_CREATE_ERROR", "ERR_VANTLE_EXECPURCHASE_ERROR"];

    /// <summary>Errors that callers tell apart by the server's own codes.</summary>
    static readonly string[] PurchaseErrors = [.. ReceiptRejectionCodes, "ERR_PRODUCT"];

    /// <returns>The notice id for the caller; null when another screen opens instead.</returns>
    public async Task<string?> Show(ResponseError error, Func<ErrorListData, Task?>? errorHandler)
    {
        var code = error.server_error_code;
        var row = Array.Find(stage.SD.sd_ErrorListData, row => row.error_code == code);
        var noticeid = row is null or { noticeid: UndefinedNotice } ? DefaultNotice : row.noticeid;
        try
        {
            if (row is not null && errorHandler?.Invoke(row) is { } handled)
                await For(handled);
            else if (PurchaseErrors.Contains(code))
            {
                noticeid = code;
                await ShowPurchaseError(error.error_param);
            }
            else if (!await HandleError(error, noticeid, row))
                return null;
        }
        catch (Failure)
        {
            // However the notice ended, perhaps on the way to the title: the call has failed with this error.
        }
        return noticeid;
    }

    Task ShowPurchaseError(string reason) => stage.CallScreens.ShowNotice(
        "SHOP_NG_PURCHASE", message: string.Format(CultureInfo.InvariantCulture, FindDialog("SHOP_NG_PURCHASE")?.message ?? "", reason));

    /// <returns>Whether the caller learns of the error. If not, another screen takes over.</returns>
    async Task<bool> HandleError(ResponseError error, string noticeid, ErrorListData? row)
    {
        var screens = stage.CallScreens;
        switch (error.server_error_code)
        {
            case "ERR_APP_VERSION":
                if (await screens.Confirm("APPLICATION_UPDATE"))
                    stage.Device.Open(stage.DefineURL.STORE_URL);
                return true;

            case "ERR_DATA_VERSION":
                // Without the new data no other call would succeed.
                screens.SetScene(await screens.Confirm("NEW_ASSETBUNDLE_WITH_CANCEL") ? SceneName.SceneDownload : SceneName.SceneTitle);
                return false;

            case "ERR_MAINTENANCE_MODE":
                screens.AddScene(SceneName.SceneMaintenance, new MaintenanceParams(error.title, error.desc));
                return false;

            default:
                stage.RPCClient.DisconnectRoom?.Invoke();
                await screens.ShowNotice(noticeid, noticeid == DefaultNotice ? GetTitle(row) : "");
                return true;
        }
    }

    /// <summary>Contains the error's row number, which tells support what has happened.</summary>
    string GetTitle(ErrorListData? row) => row is null ? "Error" : $"{FindDialog(DefaultNotice)?.title}{row.ID}";

    staticdata.DialogCommon? FindDialog(string noticeid) => stage.Data.DialogCommon.GetDialogCommon(noticeid);
}
