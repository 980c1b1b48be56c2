using System.Numerics;
using System.Runtime.InteropServices;

namespace Morvesk.Platform;

/// <summary>Takes the pictures of a tour, each in every size that the tour names.</summary>
sealed class TourCamera(Stage stage, TourPlayer player, string folder)
{
    const int StillFrames = 4;

    /// <summary>Maximum wait in seconds, because some screens never stop moving.</summary>
    const double MaxWaitSeconds = 1.5;

    Vector2[] sizes = [];

    /// <summary>Sets the window sizes for the pictures. The tour goes on in the first of them.</summary>
    public Task SetSizes(Vector2[] next)
    {
        sizes = next;
        return Resize(next[0]);
    }

    public async Task SaveWhenStill(string name)
    {
        if (sizes.Length < 2)
        {
            await WaitUntilStill();
            await Snap(name);
            return;
        }
        foreach (var size in sizes)
        {
            await Resize(size);
            await WaitUntilStill();
            await Snap($"{name}-{size.X}x{size.Y}");
        }
        await Resize(sizes[0]);
    }

    /// <summary>Takes a picture at once, only in the current size.</summary>
    public async Task Snap(string name)
    {
        await Wait.EndOfFrame;
        Window.SavePicture(Path.Combine(folder, $"{name}.png"));
    }

    ITourWindow Window => stage.GetOrAdd<ITourWindow>(static stage => new NoWindow(stage));

    async Task Resize(Vector2 size)
    {
        if (size == stage.Window.PixelSize)
            return;
        Window.Resize(size);
        await player.Until(() => stage.Window.PixelSize == size, $"the window did not become {size.X} × {size.Y}");
    }

    async Task WaitUntilStill()
    {
        var end = stage.Clock.RealNow + MaxWaitSeconds;
        var (last, still) = (0, 0);
        while (still < StillFrames && stage.Clock.RealNow < end)
        {
            await Wait.EndOfFrame;
            var hash = new HashCode();
            hash.AddBytes(MemoryMarshal.AsBytes(stage.DrawList.Vertices));
            var now = hash.ToHashCode();
            still = now == last && !stage.Assets.IsLoading ? still + 1 : 0;
            last = now;
        }
    }

    /// <summary>On a stage without a window there is nothing to photograph.</summary>
    sealed class NoWindow(Stage stage) : ITourWindow
    {
        public void Resize(Vector2 pixels) => stage.Inputs.Add(Input.Resize(pixels));

        public void SavePicture(string path) { }
    }
}
