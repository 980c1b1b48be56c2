namespace Morvesk.Gallery;

/// <summary>Buttons of all styles. Each says when it was clicked.</summary>
static class ButtonPage
{
    public static void Build(Node page)
    {
        var said = page.Top(50).Label("Tap one.");
        var column = page.Column(20);
        var main = column.Row();
        main.GoldButton("Button_Gold", "Go on", "next");
        main.DarkButton("Button_Dark", "Not now");
        var second = column.Row();
        second.RedButton("Button_Red", "Give up", "discard");
        second.DarkButton("Button_Off", "Later").Interactable = false;
        column.DarkButton("Button_Long", "Words that need some more room", "cards", width: 420);
        column.Place(560, 150).Parchment().FlatButton("Button_Flat", "Visit");
        var rounds = column.Row(40);
        rounds.RoundButton("Button_Mission", "mission", "Missions").Badge().Count = 5;
        rounds.RoundButton("Button_Present", "present", "Presents").Badge().Count = 120;
        rounds.RoundButton("Button_Close", "close", style: ButtonStyle.Red);

        foreach (var button in page.GetAll<PushButton>())
            button.Node.Get<Button>()!.Clicked += () => said.Value = $"{button.Node.Name} at {page.Stage.Clock.Now:0.0}";
    }
}
