using System.Diagnostics;

namespace Morvesk.Tests;

static class ServerTime
{
    extension(TestStage test)
    {
        /// <summary>Frames pass quickly, but a server answers in its own time, and on a busy machine that is long.</summary>
        /// <param name="onFrame">What the player does in each frame.</param>
        public void WaitForServer(Func<bool> condition, Action? onFrame = null)
        {
            var watch = Stopwatch.StartNew();
            while (!condition())
            {
                if (watch.Elapsed > TimeSpan.FromMinutes(3))
                    throw new TimeoutException($"It did not happen. There is: {string.Join(" | ", test.Texts)}");
                onFrame?.Invoke();
                test.RunFrames();
                Thread.Sleep(1);
            }
        }
    }
}
