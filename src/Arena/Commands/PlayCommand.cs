using Morvesk.Arena.Battles;

namespace Morvesk.Arena.Commands;

static class PlayCommand
{
    public static int Run(Arguments arguments)
    {
        var before = Environment.CpuUsage.TotalTime;
        var outcomes = Series.Play(arguments);
        // CPU time: what a battle costs on one core, however many cores share the work.
        var millisecondsPerBattle = (Environment.CpuUsage.TotalTime - before).TotalMilliseconds / outcomes.Length;
        var failed = outcomes.Count(outcome => outcome.Failure != null);
        Console.WriteLine($"fingerprint {Series.GetFingerprint(outcomes)}");
        Console.WriteLine($"{outcomes.Length} battles, {outcomes.Length - failed} finished, {failed} failed, {millisecondsPerBattle:0.00} ms each");
        return failed == 0 ? 0 : 1;
    }
}
