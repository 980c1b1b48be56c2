using System.Globalization;

namespace Morvesk;

/// <summary>
/// The one dialog for everything that the player is told or asked. A row of the dialog table says what it shows, by notice id. A
/// new dialog takes the place of an open one.
/// </summary>
public sealed partial class DialogManager : SingletonComponent<DialogManager>
{
    public const string DIALOG_ID = "DIALOG";
    public const string EXCEPTION2TITLE = "EXCEPTION2TITLE";

    readonly DialogCommon dialogCommon;
    DialogOpening? openDialog;

    public DialogManager(Node node) : base(node) => dialogCommon = new(new Node(DIALOG_ID, node).Fill());

    /// <summary>Whether a dialog is open. Screens get no input then.</summary>
    public bool isOpenDialog() => openDialog is not null;

    /// <summary>Shows a dialog. Texts and actions that are not given come from the row.</summary>
    public void SetCommon(
        string noticeid, string title = "", string message = "", Action? buttonL = null, Action? buttonC = null, Action? buttonR = null) =>
        RunGuarded(() => SetCommonAsync(noticeid, title, message, buttonL, buttonC, buttonR));

    /// <summary>Shows a dialog and waits until it is closed. Exceptions from a button's action reach the caller.</summary>
    public async Task<DialogChoice> SetCommonAsync(
        string noticeid, string title = "", string message = "", Action? buttonL = null, Action? buttonC = null, Action? buttonR = null)
    {
        var row = GetDialogData(noticeid);
        if (row is null && noticeid.Length > 0)
        {
            Stage.Log.Error("opening a dialog", new KeyNotFoundException($"There is no dialog named {noticeid}."));
            return DialogChoice.None;
        }

        var dialog = row is null ? new(noticeid, title, message) : CreateDialog(row, title, message, buttonL, buttonC, buttonR);
        dialog.Replaced = openDialog;
        openDialog = dialog;
        dialogCommon.Show(dialog);
        await For(dialog.Ended);
        if (dialog.ActionRoutine is { } work)
            await work;
        return dialog.Choice;
    }

    public void Close()
    {
        if (openDialog is not { } dialog)
            return;
        openDialog = null;
        dialogCommon.Hide();
        dialog.End();
    }

    /// <summary>Handles the Back key while a dialog is open, but not before the player can see it.</summary>
    public void BackButton()
    {
        if (dialogCommon.IsCompleteInitialize)
            Press("Button_Back");
    }

    public staticdata.DialogCommon? GetDialogData(string noticeid) => Data.DialogCommon.GetDialogCommon(noticeid);

    /// <summary>The message of a dialog, with values in place of {0}, {1} …</summary>
    public string GetDialogMessage(string noticeid, params object[] values)
    {
        var message = GetDialogData(noticeid)?.message ?? "";
        return values.Length == 0 ? message : string.Format(CultureInfo.InvariantCulture, message, values);
    }

    /// <summary>The action that leads back to the title. Callers that wait for the dialog learn that it was taken.</summary>
    public void SetSceneTitle()
    {
        SceneManager.NetworkMaskOff();
        SceneManager.SetScene(SceneName.SceneTitle);
        throw new SceneTitleException();
    }

    internal void Press(string element)
    {
        if (openDialog is not { } dialog || !dialog.Actions.TryGetValue(element, out var action))
            return;
        SoundManager.PlaySE(action.Sound);
        dialog.Choice = action.Choice;
        if (action.Run is { } run)
        {
            dialog.ActionRoutine = Run(() =>
            {
                run();
                return Task.CompletedTask;
            });
            Run(() => IgnoreFailure(dialog.ActionRoutine));
        }
        // The action may have opened another dialog.
        if (openDialog == dialog)
            Close();
    }

    /// <summary>Ignores the failure of an action: the screen that opened the dialog may be gone by now, and nobody else needs to know.</summary>
    static async Task IgnoreFailure(Routine work)
    {
        try
        {
            await work;
        }
        catch (Failure)
        {
        }
    }
}
