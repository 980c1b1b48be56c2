namespace Morvesk.Gallery;

/// <summary>Sliders with and without steps, and gauges that follow them.</summary>
static class SliderPage
{
    public static void Build(Node page)
    {
        var column = page.Box(580, 720).Parchment().Column(34);
        AddSlider(column, "Any value", max: 1, step: 0, "gold");
        AddSlider(column, "Tenths", max: 10, step: 1, "red");
        AddSlider(column, "Halves", max: 2, step: 1, "jade");
    }

    static void AddSlider(Node column, string name, float max, float step, string colour)
    {
        var label = column.Label();
        var slider = column.Slider($"Slider_{name}", max, step, width: 420);
        var gauge = column.Gauge(colour, 420);
        slider.Value.Subscribe(value => (label.Value, gauge.FillAmount) = ($"{name}: {value:0.##}", value / max)).DisposeWith(column);
        slider.Value.Value = max / 2;
    }
}
