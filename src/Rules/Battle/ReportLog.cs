namespace Morvesk;

/// <summary>The client's report to the game server after each turn.</summary>
public sealed class ReportLog
{
    public ReportOperation[] operations = [];
    public string hash = "";
    public short turn;
    public string[] deckhash = [];

    public ReportLog()
    {
    }

    public ReportLog(IEnumerable<QaGameLib.BattleCore.OpBase> operations, string hash, short turn, string[] deckhash)
    {
        this.operations = operations.ToReportOperations();
        this.hash = hash;
        this.turn = turn;
        this.deckhash = deckhash;
    }
}
