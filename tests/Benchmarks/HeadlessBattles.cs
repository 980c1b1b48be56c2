using System.Diagnostics;
using Morvesk.Gallery;

namespace Morvesk.Benchmarks;

/// <summary>Battles along the client's whole path: sent, enciphered, relayed, posted, and played as commands that nobody sees.</summary>
static class HeadlessBattles
{
    const int Count = 1000;

    public static int Run()
    {
        Play(0); // compiles the path, and builds the master data
        var failed = 0;
        var watch = Stopwatch.StartNew();
        for (var number = 0; number < Count; number++)
        {
            try
            {
                Play(number);
            }
            catch (Exception error)
            {
                failed++;
                Console.WriteLine($"{number}: {error.Message}");
            }
        }
        Console.WriteLine(FormattableString.Invariant(
            $"{Count} battles, {Count - failed} finished, {failed} failed, {watch.Elapsed.TotalMilliseconds / Count:0.0} ms each"));
        return failed == 0 ? 0 : 1;
    }

    static void Play(int number)
    {
        using var battle = new HeadlessBattle(PracticeBattles.Create(number));
        battle.Finish();
    }
}
