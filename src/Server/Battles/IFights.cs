namespace Morvesk.Server;

/// <summary>Watches over the battles of one sort, and books what they bring as soon as one is over.</summary>
interface IFights
{
    /// <summary>The player who calls tells how his battle has gone on.</summary>
    void Report(Call call, ReportLog report);

    /// <summary>The player who calls has left his battle before its end.</summary>
    void GiveUp(Call call);
}
