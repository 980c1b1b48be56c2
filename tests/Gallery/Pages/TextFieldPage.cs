namespace Morvesk.Gallery;

/// <summary>Fields for a name and for digits.</summary>
static class TextFieldPage
{
    public static void Build(Node page)
    {
        var column = page.Box(580, 420).At(Anchor.Top).Parchment().Column(20);
        column.Heading("Your name");
        var name = column.Input("なまえ", limit: 12);
        name.Node.Name = "Input_Name";
        var status = column.Label();
        name.Value.Subscribe(value => status.Value = $"{value.Length} of {name.MaxLength}").DisposeWith(page);
        column.Heading("A code");
        var code = column.Input("only digits", limit: 5, width: 240);
        (code.Node.Name, code.Accepts) = ("Input_Code", char.IsAsciiDigit);
    }
}
