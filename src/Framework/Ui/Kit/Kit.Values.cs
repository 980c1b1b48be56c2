namespace Morvesk;

// The controls that display or edit a value.
public static partial class Kit
{
    /// <summary>A red number on an element.</summary>
    public static Badge Badge(this Component element) => new(element.Node);

    /// <summary>An amount beside its icon, such as "coin".</summary>
    public static Text Counter(this Node parent, string icon, float width = 150)
    {
        var counter = parent.Box(width, 38, "Counter");
        var plate = counter.Panel("counter", Ground.Kind.Lacquer);
        plate.Icon(icon, 34).At(Anchor.Left, 2);
        var amount = plate.Label("", 22).FitWidth(width - 56).At(Anchor.Right, -14, 1);
        _ = new InnerPart(amount.Node, counter);
        return amount;
    }

    /// <summary>A bar that fills from the left: set its <see cref="Image.FillAmount"/>.</summary>
    /// <param name="colour">"red", "gold", "jade" or "blue".</param>
    public static Image Gauge(this Node parent, string colour = "gold", float width = 300)
    {
        var gauge = parent.Box(width, 24, "Gauge");
        var fill = gauge.Panel("gauge", Ground.Kind.Lacquer).Picture($"gauge-{colour}", width, 24);
        _ = new InnerPart(fill.Node, gauge);
        return fill;
    }

    /// <summary>A tab that does not switch itself: its action does.</summary>
    public static Toggle Tab(this Node parent, string name, string label, Func<Task> onTap, float width = 190, float fontSize = 24)
    {
        var tab = parent.Box(width, 62, name);
        new Image(tab).Show("", "tab");
        var chosen = tab.Panel("tab-selected", Ground.Kind.Parchment);
        _ = new Ground(tab, Ground.Kind.Lacquer);
        tab.Label(label, fontSize).FitWidth(width - 20).Node.MoveToBack();
        chosen.Label(label, fontSize).FitWidth(width - 20);
        tab.OnTap(onTap);
        return new(tab) { TogglesOnClick = false, Mark = chosen, PressedLook = new() { Scale = 0.97f } };
    }

    /// <inheritdoc cref="Tab(Node, string, string, Func{Task}, float, float)"/>
    public static Toggle Tab(this Node parent, string name, string label, Action onTap, float width = 190, float fontSize = 24) =>
        parent.Tab(name, label, onTap.ToAsync(), width, fontSize);

    /// <summary>A switch for on and off. It flips before its action, which receives the new value.</summary>
    public static Toggle Switch(this Node parent, string name, Action<bool> onTap)
    {
        var background = parent.Box(92, 50, name);
        new Image(background).Show("", "toggle-off");
        var toggle = new Toggle(background) { TogglesOnClick = false, PressedLook = new() { Scale = 0.94f },
            Mark = background.Picture("toggle-on", 92, 50).Node };
        background.OnTap(() =>
        {
            toggle.IsOn.Value = !toggle.IsOn.Value;
            onTap(toggle.IsOn.Value);
        });
        return toggle;
    }

    /// <summary>A radio button for one of several values. It does not select itself: its action does.</summary>
    public static Toggle RadioButton(this Node parent, string name, string label, Func<Task> onTap, float width = 104)
    {
        var choice = parent.Box(width, 60, name);
        _ = new HitArea(choice);
        choice.OnTap(onTap);
        choice.Picture("choice", 44, 44).At(Anchor.Left);
        choice.Label(label, 23).At(Anchor.Left, 50, 1);
        return new(choice) { TogglesOnClick = false, PressedLook = new() { Scale = 0.97f },
            Mark = choice.Picture("choice-chosen", 44, 44).At(Anchor.Left).Node };
    }

    /// <inheritdoc cref="RadioButton(Node, string, string, Func{Task}, float)"/>
    public static Toggle RadioButton(this Node parent, string name, string label, Action onTap, float width = 104) =>
        parent.RadioButton(name, label, onTap.ToAsync(), width);

    public static Slider Slider(this Node parent, string name = "Slider", float max = 1, float step = 0, float width = 300)
    {
        var slider = parent.Box(width, 54, name);
        _ = new HitArea(slider.Box(width + 52, 54)); // at an end, half of the knob is beside the rail
        var track = slider.Box(width, 18, "Rail");
        new Image(track) { TakesInput = false }.Show("", "slider");
        var bar = track.Picture("slider-filled", width, 18).Node;
        return new(slider) { Max = max, Step = step, Bar = bar, Handle = slider.Picture("slider-knob", 52, 54).Node };
    }

    /// <summary>A text field for a single line.</summary>
    public static TextField Input(this Node parent, string placeholder = "", int limit = int.MaxValue, float width = 440)
    {
        var box = parent.Box(width, 68, "Input");
        new Image(box).Show("", "input");
        var focus = box.Picture("input-focus", width, 68).Node;
        focus.Hide();
        var field = new TextField(box) { MaxLength = limit };
        _ = new FocusMark(field, focus);
        foreach (var text in (Text[])[field.ValueText, field.Placeholder])
            (text.Size, text.Tint) = (25, Colours.Ink);
        (field.Placeholder.Value, field.Placeholder.Tint) = (placeholder, Colours.Umber with { A = 0.7f });
        return field;
    }
}
