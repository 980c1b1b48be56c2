namespace Morvesk;

/// <summary>Lets the player write a name or another line of text. Its argument is a <see cref="ParamInputText"/>.</summary>
public sealed partial class SceneInputText : SceneBase
{
    ParamInputText? paraminput;

    bool MustAnswer => paraminput is { acceptonly: 1 };

    protected override Task BeforeInitializeScreen()
    {
        paraminput = Argument as ParamInputText;
        if (paraminput is { } param)
        {
            (window.Title.Value, textmessage1.Value, textmessage2.Value) = (param.title, param.message1, param.message2);
            inputfield.Limit = param.limitnum > 0 ? param.limitnum : int.MaxValue;
            (inputfield.Placeholder.Value, inputfield.Value.Value) = (param.holdertext.Length > 0 ? param.holdertext : Top("TYPE_HERE"), param.defaulttext);
        }
        buttonclose.Node.Active = bgbutton.Enabled = !MustAnswer;
        Follow(inputfield.Value.Value);
        return Task.CompletedTask;
    }

    protected override void InitializeScreen() => inputfield.Focus();

    /// <summary>Enter is the gold button.</summary>
    public override Task OnKey(Key key)
    {
        if (key != Key.Enter)
            return Task.CompletedTask;
        if (buttonaccept.Interactable)
            Accept();
        else
            inputfield.Focus();
        return Task.CompletedTask;
    }

    void Accept()
    {
        SoundManager.PlaySE(SE.Accept);
        var text = inputfield.Value.Value;
        if (text.Length > 0)
            paraminput?.useinputtext?.Invoke();
        paraminput?.action(text.Length > 0 ? text : paraminput.holdertext);
        SceneManager.RemoveScene(SceneID);
    }

    /// <summary>An empty answer is none.</summary>
    void Follow(string text) => buttonaccept.Interactable = text.Length > 0 || paraminput is not { holdertext: "" };
}
