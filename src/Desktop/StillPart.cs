using Microsoft.Xna.Framework.Graphics;
using Morvesk.Platform;
using Vector2 = System.Numerics.Vector2;

namespace Morvesk.Desktop;

/// <summary>
/// Caches what need not be drawn in every frame: the background, which rarely changes, and above it what moves slowly, like
/// figures that stand and breathe. Without a graphics card, this saves a third of the cost of a story's scene at 60 frames a second.
/// </summary>
/// <param name="draw">Draws the list from one index to another.</param>
sealed class StillPart(GraphicsDevice device, Stage stage, Action<int, int> draw) : IDisposable
{
    /// <summary>Frames without a change before the background is worth caching.</summary>
    const int Patience = 10;

    /// <summary>Indices of a single picture, which is drawn as quickly as a cached one.</summary>
    const int OnePicture = 6;

    /// <summary>
    /// Seconds after which the background is repainted, though nothing has changed. Some graphics cards lose what was painted while the
    /// machine sleeps, and don't say so.
    /// </summary>
    const double Lifetime = 1;

    /// <summary>Up to this many indices of slow parts aren't worth caching, since their picture must be repainted often.</summary>
    const int FewIndices = 12;

    /// <summary>Seconds for which slow parts stay as they are, but at least one frame: at 60 frames a second they move in every other one.</summary>
    const double Pause = 0.025;

    /// <summary>Up to this usual frame rate, slow parts are drawn in every frame.</summary>
    const int FewFrames = 30;

    /// <summary>Canvas units per second. Anything faster is drawn in every frame.</summary>
    const float Slowness = 75;

    /// <summary>After this many checks without anything to cache, about a second, the picture's memory is freed.</summary>
    const int ManyLooks = 30;

    readonly Unchanged lastFrame = new(), lastLook = new();
    readonly KeptPicture ground = new(device, draw), slow = new(device, draw);
    int frames, least = int.MaxValue, idleLooks;
    double lastTime, groundTime;
    bool isNew;

    /// <summary>How many indices of the list the cached pictures replace.</summary>
    public int Count => Highest.Count;

    KeptPicture Highest => slow.Count > ground.Count ? slow : ground;

    /// <summary>Checks which parts are unchanged, and caches those that are worth it.</summary>
    /// <param name="size">Pixels of the whole picture.</param>
    public void Follow(DrawList list, Vector2 size)
    {
        FollowGround(list, size);
        FollowSlow(list, size);
    }

    public void Show() => Highest.Show();

    public void Dispose()
    {
        ground.Dispose();
        slow.Dispose();
    }

    void FollowGround(DrawList list, Vector2 size)
    {
        var same = lastFrame.Of(list);
        lastFrame.Keep(list);
        ground.Follow(size, same);
        least = Math.Min(least, same);
        if (++frames < Patience)
            return;
        var isOld = ground.Count > 0 && stage.Clock.RealNow - groundTime >= Lifetime;
        // Once something is cached, even a single picture is worth adding: it may be the light that lies over everything.
        if (isOld || least > Math.Max(ground.Count, OnePicture))
        {
            ground.Paint(size, least);
            groundTime = stage.Clock.RealNow;
        }
        (frames, least) = (0, int.MaxValue);
    }

    void FollowSlow(DrawList list, Vector2 size)
    {
        if (stage.FrameRate is > 0 and <= FewFrames)
        {
            slow.Drop();
            return;
        }

        var time = stage.Clock.RealNow - lastTime;
        var same = lastLook.Of(list, Slowness * (float)time);
        var isDue = time >= Pause && !isNew;
        slow.Follow(size, isDue ? 0 : same);
        isNew = false;
        if (!isDue)
            return;
        lastTime = stage.Clock.RealNow;
        lastLook.Keep(list);
        if (same <= ground.Count + FewIndices)
        {
            if (++idleLooks == ManyLooks)
                slow.Drop();
            return;
        }
        slow.Paint(size, same, ground);
        (isNew, idleLooks) = (true, 0);
    }
}
