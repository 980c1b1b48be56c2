namespace Morvesk;

/// <summary>Lets the player enter five digits, such as the password of a room. Its argument is a <see cref="ParamInputText"/>.</summary>
public sealed partial class SceneInputCode : SceneBase
{
    const int Length = 5;
    const string Digit = "Button_";
    const string TEXT_NONE = "-";

    string inputcode = "";

    protected override Task BeforeInitializeScreen()
    {
        Set("");
        return Task.CompletedTask;
    }

    public override Task OnPointerClick(Node element)
    {
        switch (element.Name)
        {
            case [.. Digit, >= '0' and <= '9' and var digit]:
                Add(digit);
                return Task.CompletedTask;
            case "Button_BS":
                RemoveLast();
                return Task.CompletedTask;
            case "Button_C":
                Set("");
                return Task.CompletedTask;
            case "Button_Accept":
                SoundManager.PlaySE(SE.Accept);
                (Argument as ParamInputText)?.action(inputcode);
                break;
            case "Button_Back" or "Button_Close":
                SoundManager.PlaySE(SE.Cancel);
                break;
        }
        SceneManager.RemoveScene(SceneID);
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
        return key == Key.Enter && buttonaccept.Interactable ? OnPointerClick(buttonaccept.Node) : Task.CompletedTask;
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
