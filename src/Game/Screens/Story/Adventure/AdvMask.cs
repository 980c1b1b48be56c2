using System.Globalization;

namespace Morvesk;

/// <summary>Covers the stage with a colour for a while.</summary>
public sealed class AdvMask : GameComponent
{
    const float Centisecond = 0.01f;

    readonly Image maskImage;
    readonly Group maskCGroup;

    public AdvMask(Node node) : base(node)
    {
        maskImage = new(node) { Tint = Colours.Lacquer, TakesInput = false };
        maskCGroup = new(node) { Opacity = 0 };
    }

    public async Task MaskAction(adventure_data row)
    {
        maskImage.Tint = ParseColour(row.mask_color);
        await Fade(1, row.mask_fade_out);
        if (row.mask_fade_loop > 0)
            await Seconds(row.mask_fade_loop * Centisecond);
        await Fade(0, row.mask_fade_in);
    }

    async Task Fade(float opacity, int time)
    {
        if (time > 0)
            await maskCGroup.Fade(opacity, time * Centisecond);
    }

    static Color ParseColour(string hex) =>
        hex.Length == 6 && int.TryParse(hex, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var colour) ? Color.Hex(colour) : Color.Black;
}
