using Microsoft.Xna.Framework.Graphics;
using Morvesk.Platform;
using Vector2 = System.Numerics.Vector2;

namespace Morvesk.Desktop;

/// <summary>
/// Caches what need not be drawn in every frame: the background, which rarely changes, and above it what moves slowly, like
/// figures that stand and breathe. Without a graphics card, this saves a third of the cost of a story's scene at 60 frames a second.
/// </summary>
/// <param name="draw">Draws the list from one index to another.</param>
sealed class BackgroundCache(GraphicsDevice device, Stage stage, Action<int, int> draw) : IDisposable
{
    /// <summary>Frames without a change before the background is worth caching.</summary>
    const int StableFrames = 10;

    /// <summary>Indices of a single picture, which is drawn as quickly as a cached one.</summary>
    const int IndicesPerPicture = 6;

    /// <summary>
    /// Seconds after which the background is repainted, though nothing has changed. Some graphics cards lose what was painted while the
    /// machine sleeps, and don't say so.
    /// </summary>
    const double Lifetime = 1;

    /// <summary>Up to this many indices of slow parts aren't worth caching, since their picture must be repainted often.</summary>
    const int NegligibleIndices = 12;

    /// <summary>Seconds for which slow parts stay as they are, but at least one frame: at 60 frames a second they move in every other one.</summary>
    const double SlowLayerInterval = 0.025;

    /// <summary>Up to this frame rate, slow parts are drawn in every frame.</summary>
    const int LowFrameRate = 30;

    /// <summary>Canvas units per second. Anything faster is drawn in every frame.</summary>
    const float MaxSlowSpeed = 75;

    /// <summary>After this many checks without anything to cache, about a second, the picture's memory is freed.</summary>
    const int MaxIdleChecks = 30;

    readonly FrameComparer lastFrame = new(), lastCheck = new();
    readonly CachedPicture background = new(device, draw), slowLayer = new(device, draw);
    int frames, minUnchanged = int.MaxValue, idleChecks;
    double lastTime, backgroundTime;
    bool isNew;

    /// <summary>How many indices of the list the cached pictures replace.</summary>
    public int Count => TopLayer.Count;

    CachedPicture TopLayer => slowLayer.Count > background.Count ? slowLayer : background;

    /// <summary>Checks which parts are unchanged, and caches those that are worth it.</summary>
    /// <param name="size">Pixels of the whole picture.</param>
    public void Update(DrawList list, Vector2 size)
    {
        UpdateBackground(list, size);
        UpdateSlowLayer(list, size);
    }

    public void DrawCachedPart() => TopLayer.Draw();

    public void Dispose()
    {
        background.Dispose();
        slowLayer.Dispose();
    }

    void UpdateBackground(DrawList list, Vector2 size)
    {
        var unchanged = lastFrame.CountLeadingUnchangedIndices(list);
        lastFrame.Keep(list);
        background.InvalidateIfStale(size, unchanged);
        minUnchanged = Math.Min(minUnchanged, unchanged);
        if (++frames < StableFrames)
            return;
        var isOld = background.Count > 0 && stage.Clock.RealNow - backgroundTime >= Lifetime;
        // Once something is cached, even a single picture is worth adding: it may be the light that lies over everything.
        if (isOld || minUnchanged > Math.Max(background.Count, IndicesPerPicture))
        {
            background.Paint(size, minUnchanged);
            backgroundTime = stage.Clock.RealNow;
        }
        (frames, minUnchanged) = (0, int.MaxValue);
    }

    void UpdateSlowLayer(DrawList list, Vector2 size)
    {
        if (stage.FrameRate is > 0 and <= LowFrameRate)
        {
            slowLayer.Release();
            return;
        }

        var time = stage.Clock.RealNow - lastTime;
        var unchanged = lastCheck.CountLeadingUnchangedIndices(list, MaxSlowSpeed * (float)time);
        var isDue = time >= SlowLayerInterval && !isNew;
        slowLayer.InvalidateIfStale(size, isDue ? 0 : unchanged);
        isNew = false;
        if (!isDue)
            return;
        lastTime = stage.Clock.RealNow;
        lastCheck.Keep(list);
        if (unchanged <= background.Count + NegligibleIndices)
        {
            if (++idleChecks == MaxIdleChecks)
                slowLayer.Release();
            return;
        }
        slowLayer.Paint(size, unchanged, background);
        (isNew, idleChecks) = (true, 0);
    }
}
