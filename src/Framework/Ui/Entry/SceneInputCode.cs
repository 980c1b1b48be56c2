namespace Morvesk;

/// <summary>Lets the player enter five digits, such as the password of a room. Its argument is a <see cref="ParamInputText"/>.</summary>
public sealed partial class SceneInputCode : SceneBase
{
    const int Length = 5;
    const string TEXT_NONE = "-";

    string inputcode = "";

    protected override Task BeforeInitializeScreen()
    {
        Set("");
        return Task.CompletedTask;
    }

    public override void OnType(string text)
    {
        foreach (var digit in text.Where(char.IsAsciiDigit))
            Add(digit);
    }

    public override Task OnKey(Key key)
    {
        if (key == Key.Backspace)
            RemoveLast();
        else if (key == Key.Enter && buttonaccept.Interactable)
            Accept();
        return Task.CompletedTask;
    }

    void Accept()
    {
        SoundManager.PlaySE(SE.Accept);
        (Argument as ParamInputText)?.action(inputcode);
        SceneManager.RemoveScene(SceneID);
    }

    void Add(char digit)
    {
        if (inputcode.Length < Length)
            Set(inputcode + digit);
    }

    void RemoveLast() => Set(inputcode[..Math.Max(0, inputcode.Length - 1)]);

    void Set(string code)
    {
        inputcode = code;
        for (var i = 0; i < Length; i++)
            textcode[i].Value = i < code.Length ? code[i..(i + 1)] : TEXT_NONE;
        buttonaccept.Interactable = code.Length == Length;
    }
}
