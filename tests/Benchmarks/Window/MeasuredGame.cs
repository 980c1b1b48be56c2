using Morvesk.Desktop;
using Morvesk.Platform;

namespace Morvesk.Benchmarks;

/// <summary>The game's window, in which a tour leads to what is measured.</summary>
static class MeasuredGame
{
    /// <param name="data">Keeps the player, and is empty at first.</param>
    /// <param name="measure">Gives a line to print.</param>
    /// <param name="prepare">Starts what can run while the window opens.</param>
    /// <returns>The exit code.</returns>
    public static int Open(
        DirectoryInfo data, Action<Stage, Options> openFirstScreen, Tour tour, Func<Stage, Task<string>> measure, Action<Options>? prepare = null)
    {
        string? result = null;
        GameWindow.Open(["--tutorial", "403", "--data", data.FullName], Begin, prepare);
        if (result is null)
            return 1;
        Console.WriteLine(result);
        return 0;

        void Begin(Stage stage, Options options)
        {
            openFirstScreen(stage, options);
            stage.Run(async () =>
            {
                if (await tour.Play(stage, data.FullName))
                    result = await measure(stage);
                stage.Device.Quit();
            });
        }
    }
}
