using System.Numerics;

namespace Morvesk;

/// <summary>A layer of an <see cref="AEPlayer"/>. It may carry a whole animation, which begins when the layer does.</summary>
public sealed class AEParts : Component
{
    readonly AELayerDetail detail;
    readonly Group canvasGroup;
    int pixel;

    internal AEParts(Node node, AELayerDetail detail) : base(node)
    {
        this.detail = detail;
        canvasGroup = new(node) { Opacity = 0 };
        (node.Anchor, node.Size) = (Anchor.TopLeft, new(detail.width, detail.height));
    }

    internal AEPlayer? player { get; private set; }

    internal string GetLayerName() => detail.layername;

    internal void Initialize()
    {
        canvasGroup.Opacity = 0;
        // An animation on the layer has changed the node's size.
        Node.Size = new(detail.width, detail.height);
        player = Node.Get<AEPlayer>();
        player?.Initialize();
        player?.SetDelayTime(detail.starttime);
    }

    /// <param name="pixel">How far it jitters from now on; 0 for not at all.</param>
    internal void UpdateWiggle(int pixel) => this.pixel = pixel;

    internal void AEUpdate(float time)
    {
        var position = Sample(detail.position, detail.baseposition, time, Vector2.Lerp);
        if (pixel > 0)
            position += new Vector2(Stage.Random.Next(2 * pixel) - pixel, Stage.Random.Next(2 * pixel) - pixel);
        var anchor = Sample(detail.anchorposition, detail.baseanchorposition, time, Vector2.Lerp) / Vector2.Max(Node.Size, Vector2.One);

        Node.Pivot = new(anchor.X, 1 - anchor.Y);
        Node.Position = new(position.X, -position.Y);
        Node.Scale = new(Sample(detail.scale, detail.basescale, time, Vector2.Lerp) / 100, 1);
        Node.Angle = -Sample(detail.rotation, detail.baserotation, time, float.Lerp);
        canvasGroup.Opacity = time < detail.starttime ? 0 : Sample(detail.alpha, detail.basealpha, time, float.Lerp) / 100;
    }

    static T Sample<T>(T[] track, T fallback, float time, Func<T, T, float, T> lerp)
    {
        if (track.Length == 0)
            return fallback;
        var frame = (int)(time * AEPlayer.AE_FPS);
        return frame + 1 < track.Length ? lerp(track[frame], track[frame + 1], time * AEPlayer.AE_FPS - frame) : track[^1];
    }
}
