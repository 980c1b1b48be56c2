namespace Morvesk;

// The controls that display or edit a value.
public static partial class Kit
{
    /// <summary>A red number on an element.</summary>
    public static Badge Badge(this Component element) => new(element.Node);

    /// <summary>An amount beside its icon, such as "coin".</summary>
    public static Text Counter(this Node parent, string icon, float width = 150)
    {
        var counter = parent.Place(width, 38, "Counter");
        var plate = counter.Covered("counter", Ground.Kind.Lacquer);
        plate.Icon(icon, 34).At(Anchor.Left, 2);
        var amount = plate.Label("", 22).Within(width - 56).At(Anchor.Right, -14, 1);
        _ = new Part(amount.Node, counter);
        return amount;
    }

    /// <summary>A bar that fills from the left: set its <see cref="Image.Amount"/>.</summary>
    /// <param name="colour">"red", "gold", "jade" or "blue".</param>
    public static Image Gauge(this Node parent, string colour = "gold", float width = 300)
    {
        var gauge = parent.Place(width, 24, "Gauge");
        var filling = gauge.Covered("gauge", Ground.Kind.Lacquer).Picture($"gauge-{colour}", width, 24);
        _ = new Part(filling.Node, gauge);
        return filling;
    }

    /// <summary>A tab that does not switch itself: its action does.</summary>
    public static Toggle Tab(this Node parent, string name, string label, Func<Task> act, float width = 190, float letters = 24)
    {
        var tab = parent.Place(width, 62, name);
        new Image(tab).Show("", "tab");
        var chosen = tab.Covered("tab-selected", Ground.Kind.Parchment);
        _ = new Ground(tab, Ground.Kind.Lacquer);
        tab.Label(label, letters).Within(width - 20).Node.MoveToBack();
        chosen.Label(label, letters).Within(width - 20);
        tab.OnTap(act);
        return new(tab) { FlipsItself = false, Mark = chosen, WhenPressed = new() { Scale = 0.97f } };
    }

    /// <inheritdoc cref="Tab(Node, string, string, Func{Task}, float, float)"/>
    public static Toggle Tab(this Node parent, string name, string label, Action act, float width = 190, float letters = 24) =>
        parent.Tab(name, label, act.AsTask(), width, letters);

    /// <summary>A switch for on and off. It flips before its action, which receives the new value.</summary>
    public static Toggle Switch(this Node parent, string name, Action<bool> act)
    {
        var bed = parent.Place(92, 50, name);
        new Image(bed).Show("", "toggle-off");
        var toggle = new Toggle(bed) { FlipsItself = false, WhenPressed = new() { Scale = 0.94f }, Mark = bed.Picture("toggle-on", 92, 50).Node };
        bed.OnTap(() =>
        {
            toggle.IsOn.Value = !toggle.IsOn.Value;
            act(toggle.IsOn.Value);
        });
        return toggle;
    }

    /// <summary>A radio button for one of several values. It does not select itself: its action does.</summary>
    public static Toggle Choice(this Node parent, string name, string label, Func<Task> act, float width = 104)
    {
        var choice = parent.Place(width, 60, name);
        _ = new Zone(choice);
        choice.OnTap(act);
        choice.Picture("choice", 44, 44).At(Anchor.Left);
        choice.Label(label, 23).At(Anchor.Left, 50, 1);
        return new(choice) { FlipsItself = false, WhenPressed = new() { Scale = 0.97f }, Mark = choice.Picture("choice-chosen", 44, 44).At(Anchor.Left).Node };
    }

    /// <inheritdoc cref="Choice(Node, string, string, Func{Task}, float)"/>
    public static Toggle Choice(this Node parent, string name, string label, Action act, float width = 104) =>
        parent.Choice(name, label, act.AsTask(), width);

    public static Slider Slider(this Node parent, string name = "Slider", float max = 1, float step = 0, float width = 300)
    {
        var slider = parent.Place(width, 54, name);
        _ = new Zone(slider);
        var rail = slider.Place(width, 18, "Rail");
        new Image(rail) { TakesInput = false }.Show("", "slider");
        var bar = rail.Picture("slider-filled", width, 18).Node;
        return new(slider) { Max = max, Step = step, Bar = bar, Handle = slider.Picture("slider-knob", 52, 54).Node };
    }

    /// <summary>A text field for a single line.</summary>
    public static TextField Input(this Node parent, string placeholder = "", int limit = int.MaxValue, float width = 440)
    {
        var box = parent.Place(width, 68, "Input");
        new Image(box).Show("", "input");
        var focus = box.Picture("input-focus", width, 68).Node;
        focus.Hide();
        var field = new TextField(box) { Limit = limit };
        _ = new FocusMark(field, focus);
        foreach (var text in (Text[])[field.Writing, field.Placeholder])
            (text.Size, text.Tint) = (25, Colours.Ink);
        (field.Placeholder.Value, field.Placeholder.Tint) = (placeholder, Colours.Umber with { A = 0.7f });
        return field;
    }
}
