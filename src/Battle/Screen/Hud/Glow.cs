namespace Morvesk;

static class Glow
{
    /// <summary>Adds a pulsing light around something that can be used now.</summary>
    public static Node BreathingGlow(this Node parent, string picture, float width, float height)
    {
        var light = parent.Picture(picture, width, height);
        light.Tint = Colours.Heading;
        var glow = light.Node;
        _ = new DoScale(glow) { sizeT = 1.05f, alphaS = 1, alphaT = 0.35f, pingpong = true, canvasgroup = new Group(glow) };
        return glow;
    }
}
