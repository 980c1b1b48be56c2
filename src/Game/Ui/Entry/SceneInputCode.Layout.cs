namespace Morvesk;

partial class SceneInputCode
{
    readonly Text[] textcode;
    readonly PushButton buttonaccept;

    public SceneInputCode(Node node) : base(node)
    {
        var window = Window("Enter the number", height: 800);
        window.CloseButton();
        _ = new CustomButtonClickEvent(window.Shade);

        var code = window.Inside.Top(112).Row(10);
        textcode = [.. Enumerable.Range(0, Length).Select(_ => code.Place(72, 84).Covered("panel-inset", Ground.Kind.Lacquer).Label("", 44))];
        buttonaccept = window.Inside.Bottom(92).GoldButton("Button_Accept", "Done", "check");

        var keys = window.Inside.Rest().Grid(150, 84, columns: 3, gap: 12);
        for (var digit = 1; digit <= 9; digit++)
            AddKey(keys, $"{digit}", $"{digit}");
        AddKey(keys, "C", "Clear");
        AddKey(keys, "0", "0");
        AddKey(keys, "BS", "Delete");
    }

    static void AddKey(Node keys, string name, string label) => keys.FlatButton(Digit + name, label, width: 150, height: 84);
}
