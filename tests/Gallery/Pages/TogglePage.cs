namespace Morvesk.Gallery;

/// <summary>A switch, and a group of which exactly one is on.</summary>
static class TogglePage
{
    public static void Build(Node page)
    {
        var sheet = page.Box(560, 420).Parchment();
        var row = sheet.Top(70).Row(30);
        row.Label("Close-up scenes");
        var status = sheet.Top(50).Label("off");
        row.Switch("Switch_Scenes", isOn => status.Value = isOn ? "on" : "off");

        var speed = new ToggleGroup();
        var choices = sheet.RemainingSpace().Row(30);
        foreach (var name in (string[])["Slow", "Usual", "Fast"])
        {
            var place = choices.Box(120, 110, name);
            var toggle = place.Switch($"Switch_{name}", _ => { });
            toggle.Node.Position = new(0, 20);
            (toggle.Group, toggle.IsOn.Value) = (speed, name == "Usual");
            place.Label(name, 22).At(0, -34);
        }
    }
}
