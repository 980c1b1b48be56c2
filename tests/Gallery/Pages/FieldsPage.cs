namespace Morvesk.Gallery;

/// <summary>The ten fields of the battles, each with the weather that passes over it. The button goes on to the next.</summary>
static class FieldsPage
{
    public static void Build(Node page)
    {
        var fields = page.Stage.SD.sd_Stage.Where(stage => stage.free_stage != 0).ToArray();
        var (index, weather) = (0, (Node?)null);
        var picture = page.Picture(852, 1386);
        var name = page.Title().At(Anchor.Top, 0, -40);
        page.GoldButton("Button_Next", "Next", "", () =>
        {
            index = (index + 1) % fields.Length;
            Show();
        }).At(Anchor.Bottom, 0, 40);
        Show();

        void Show()
        {
            var field = fields[index];
            picture.Show(field.AssetBundle(), field.asset_name);
            name.Value = field.name;
            weather?.Destroy();
            weather = new("Weather", page);
            Burst.PlayAndDestroy(weather, 60, WeatherEffects.Create(field.weather));
        }
    }
}
