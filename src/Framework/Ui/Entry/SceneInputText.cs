namespace Morvesk;

/// <summary>Lets the player write a name or another line of text. Its argument is a <see cref="ParamInputText"/>.</summary>
public sealed partial class SceneInputText : SceneBase
{
    ParamInputText? inputParam;

    bool MustAnswer => inputParam is { acceptonly: 1 };

    protected override Task BeforeInitializeScreen()
    {
        inputParam = Argument as ParamInputText;
        if (inputParam is { } param)
        {
            (window.Title.Value, firstMessageText.Value, secondMessageText.Value) = (param.title, param.message1, param.message2);
            inputField.MaxLength = param.limitnum > 0 ? param.limitnum : int.MaxValue;
            (inputField.Placeholder.Value, inputField.Value.Value) =
                (param.holdertext.Length > 0 ? param.holdertext : GetTopText("TYPE_HERE"), param.defaulttext);
        }
        closeButton.Node.Active = backgroundButton.Enabled = !MustAnswer;
        UpdateAcceptButton(inputField.Value.Value);
        return Task.CompletedTask;
    }

    protected override void InitializeScreen() => inputField.Focus();

    /// <summary>Enter presses the gold button.</summary>
    public override Task OnKey(Key key)
    {
        if (key != Key.Enter)
            return Task.CompletedTask;
        if (acceptButton.Interactable)
            Accept();
        else
            inputField.Focus();
        return Task.CompletedTask;
    }

    void Accept()
    {
        SoundManager.PlaySE(SE.Accept);
        var text = inputField.Value.Value;
        if (text.Length > 0)
            inputParam?.useinputtext?.Invoke();
        inputParam?.action(text.Length > 0 ? text : inputParam.holdertext);
        SceneManager.RemoveScene(SceneID);
    }

    /// <summary>The answer must not be empty, unless the placeholder can take its place.</summary>
    void UpdateAcceptButton(string text) => acceptButton.Interactable = text.Length > 0 || inputParam is not { holdertext: "" };
}
