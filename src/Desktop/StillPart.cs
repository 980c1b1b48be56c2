using Microsoft.Xna.Framework.Graphics;
using Morvesk.Platform;
using Vector2 = System.Numerics.Vector2;

namespace Morvesk.Desktop;

/// <summary>
/// Keeps what need not be drawn in every frame: the ground of the picture, which rarely changes, and above it what moves slowly, as
/// figures do that stand and breathe. Without a graphics card and at 60 frames a second that saves a third of what a scene of the stories costs.
/// </summary>
/// <param name="draw">Draws the list from one index to another.</param>
sealed class StillPart(GraphicsDevice device, Stage stage, Action<int, int> draw) : IDisposable
{
    /// <summary>Frames in which nothing may have changed before the ground is worth painting.</summary>
    const int Patience = 10;

    /// <summary>A single picture is drawn as quickly as the kept one.</summary>
    const int OnePicture = 6;

    /// <summary>
    /// Seconds after which the ground is painted again, though nothing has changed. Some graphics cards lose what was painted while the
    /// machine sleeps, and tell nobody.
    /// </summary>
    const double Lifetime = 1;

    /// <summary>What lies over the ground and can lag is painted often, which so little is not worth.</summary>
    const int FewIndices = 12;

    /// <summary>Seconds for which slow things stay as they are, but one frame at least: of 60 frames a second they move in every other one.</summary>
    const double Pause = 0.025;

    /// <summary>So many a second are usual. Of them none may be left out.</summary>
    const int FewFrames = 30;

    /// <summary>Units of the canvas in a second: what moves faster is drawn in every frame.</summary>
    const float Slowness = 75;

    /// <summary>After so many for nothing, about a second, the memory is worth more.</summary>
    const int ManyLooks = 30;

    readonly Unchanged lastFrame = new(), lastLook = new();
    readonly KeptPicture ground = new(device, draw), slow = new(device, draw);
    int frames, least = int.MaxValue, idleLooks;
    double lastTime, groundTime;
    bool isNew;

    /// <summary>How many indices of the list it stands for.</summary>
    public int Count => Highest.Count;

    KeptPicture Highest => slow.Count > ground.Count ? slow : ground;

    /// <summary>Looks what is as it was, and paints anew what is worth it.</summary>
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
        // Once there is one, nothing is too little for it: the last picture may be the light that lies over everything.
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
