namespace Morvesk;

static class Glow
{
    /// <summary>A frame of light that breathes: what it surrounds can be used now.</summary>
    public static Node BreathingGlow(this Node parent, float width, float height)
    {
        var glow = parent.Picture("glow-frame", width, height).Node;
        _ = new DoScale(glow) { sizeT = 1.05f, alphaS = 1, alphaT = 0.35f, pingpong = true, canvasgroup = new Group(glow) };
        return glow;
    }
}
