namespace Morvesk;

partial class SceneInputCode
{
    readonly Text[] codeText;
    readonly PushButton acceptButton;

    public SceneInputCode(Node node) : base(node)
    {
        var window = Window("Enter the number", height: 800);
        window.CloseButton(Cancel);
        window.Shade.OnTap(() => SceneManager.RemoveScene(SceneID));

        var code = window.Content.Top(112).Row(10);
        codeText = [.. Enumerable.Range(0, DigitCount).Select(_ => code.Box(72, 84).Panel("panel-inset", Ground.Kind.Lacquer).Label("", 44))];
        acceptButton = window.Content.Bottom(92).GoldButton("Button_Accept", "Done", "check", Accept);

        var keys = window.Content.RemainingSpace().Grid(150, 84, columns: 3, gap: 12);
        for (var digit = 1; digit <= 9; digit++)
            AddDigit(digit);
        AddKey("Button_C", "Clear", () => Set(""));
        AddDigit(0);
        AddKey("Button_BS", "Delete", RemoveLast);

        void AddDigit(int digit) => AddKey($"Button_{digit}", $"{digit}", () => Add((char)('0' + digit)));

        void AddKey(string name, string label, Action onTap) => keys.FlatButton(name, label, "", onTap, width: 150, height: 84);
    }
}
