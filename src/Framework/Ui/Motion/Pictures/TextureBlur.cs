using System.Numerics;

namespace Morvesk;

/// <summary>Shows a picture out of focus.</summary>
public sealed class TextureBlur(Node node) : Visual(node)
{
    const int Steps = 2;

    public Sprite? target { get; set; }

    /// <summary>How far it is smeared up and down, in units.</summary>
    public float virtical { get; set; }

    /// <summary>How far it is smeared to both sides.</summary>
    public float horizontal { get; set; }

    protected override void Draw(DrawList list)
    {
        if (target is null)
            return;
        var copies = 0f;
        for (var x = -Steps; x <= Steps; x++)
        {
            for (var y = -Steps; y <= Steps; y++)
            {
                var rect = Node.Rect;
                var shift = new Vector2(x * horizontal, y * virtical) / Steps;
                // The second copy covers half of the first, the third a third of both: in the end all count the same.
                list.AddSprite(target, rect with { X = rect.X + shift.X, Y = rect.Y + shift.Y }, Tint with { A = Tint.A / ++copies });
            }
        }
    }
}
