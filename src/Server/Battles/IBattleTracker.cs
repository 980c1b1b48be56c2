namespace Morvesk.Server;

/// <summary>Tracks the battles of one kind, and records the outcome of each as soon as it is over.</summary>
interface IBattleTracker
{
    /// <summary>The calling player reports new operations of their battle.</summary>
    void Report(Call call, ReportLog report);

    /// <summary>
    /// The calling player has left their battle before its end, which may count as a defeat. After the end, this would overwrite the recorded outcome.
    /// </summary>
    void GiveUp(Call call);
}
