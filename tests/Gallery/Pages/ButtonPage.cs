namespace Morvesk.Gallery;

/// <summary>Buttons of all styles. Each says when it was clicked.</summary>
static class ButtonPage
{
    public static void Build(Node page)
    {
        var said = page.Top(50).Label("Tap one.");
        var column = page.Column(20);
        var main = column.Row();
        main.GoldButton("Button_Gold", "Go on", "next", () => Say("the gold one"));
        main.DarkButton("Button_Dark", "Not now", "", () => Say("the dark one"));
        var second = column.Row();
        second.RedButton("Button_Red", "Give up", "discard", () => Say("the red one"));
        second.DarkButton("Button_Off", "Later", "", () => Say("one that is off")).Interactable = false;
        column.DarkButton("Button_Long", "Words that need some more room", "cards", () => Say("the long one"), width: 420);
        column.Place(560, 150).Parchment().FlatButton("Button_Flat", "Visit", "", () => Say("the flat one"));
        var rounds = column.Row(40);
        rounds.RoundButton("Button_Mission", "mission", () => Say("the missions"), "Missions").Badge().Count = 5;
        rounds.RoundButton("Button_Present", "present", () => Say("the presents"), "Presents").Badge().Count = 120;
        rounds.RoundButton("Button_Close", "close", () => Say("the cross"), style: ButtonStyle.Red);

        void Say(string button) => said.Value = $"{page.Stage.Clock.Now:0.0}: {button}";
    }
}
