namespace Morvesk.Gallery;

/// <summary>Buttons of all styles. Each says when it was clicked.</summary>
static class ButtonPage
{
    public static void Build(Node page)
    {
        var status = page.Top(50).Label("Tap one.");
        var column = page.Column(20);
        var main = column.Row();
        main.GoldButton("Button_Gold", "Go on", "next", () => Report("the gold one"));
        main.DarkButton("Button_Dark", "Not now", "", () => Report("the dark one"));
        var second = column.Row();
        second.RedButton("Button_Red", "Give up", "discard", () => Report("the red one"));
        second.DarkButton("Button_Off", "Later", "", () => Report("one that is off")).Interactable = false;
        column.DarkButton("Button_Long", "Words that need some more room", "cards", () => Report("the long one"), width: 420);
        column.Box(560, 150).Parchment().FlatButton("Button_Flat", "Visit", "", () => Report("the flat one"));
        var roundButtons = column.Row(40);
        roundButtons.RoundButton("Button_Mission", "mission", () => Report("the missions"), "Missions").Badge().Count = 5;
        roundButtons.RoundButton("Button_Present", "present", () => Report("the presents"), "Presents").Badge().Count = 120;
        roundButtons.RoundButton("Button_Close", "close", () => Report("the cross"), style: ButtonStyle.Red);

        void Report(string button) => status.Value = $"{page.Stage.Clock.Now:0.0}: {button}";
    }
}
