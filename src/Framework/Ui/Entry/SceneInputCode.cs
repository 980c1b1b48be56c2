namespace Morvesk;

/// <summary>Lets the player enter five digits, such as the password of a room. Its argument is a <see cref="ParamInputText"/>.</summary>
public sealed partial class SceneInputCode : SceneBase
{
    const int DigitCount = 5;
    const string TEXT_NONE = "-";

    string inputCode = "";

    protected override Task BeforeInitializeScreen()
    {
        Set("");
        return Task.CompletedTask;
    }

    public override void OnType(string text)
    {
        // Japanese input and Arabic keyboards have digits of their own.
        foreach (var digit in text.Where(char.IsDigit))
            Add((char)('0' + char.GetNumericValue(digit)));
    }

    public override Task OnKey(Key key)
    {
        if (key == Key.Backspace)
            RemoveLast();
        else if (key == Key.Enter && acceptButton.Interactable)
            Accept();
        return Task.CompletedTask;
    }

    void Accept()
    {
        SoundManager.PlaySE(SE.Accept);
        (Argument as ParamInputText)?.action(inputCode);
        SceneManager.RemoveScene(SceneID);
    }

    void Add(char digit)
    {
        if (inputCode.Length < DigitCount)
            Set(inputCode + digit);
    }

    void RemoveLast() => Set(inputCode[..Math.Max(0, inputCode.Length - 1)]);

    void Set(string code)
    {
        inputCode = code;
        for (var i = 0; i < DigitCount; i++)
            codeText[i].Value = i < code.Length ? code[i..(i + 1)] : TEXT_NONE;
        acceptButton.Interactable = code.Length == DigitCount;
    }
}
