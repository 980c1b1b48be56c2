using QaGameLib.BattleCore;

namespace Morvesk;

public static class QaGameManagerExtensions
{
    /// <summary>Reports everything that has happened since the last report.</summary>
    public static ReportLog Report(this QaGameManager manager)
    {
        var hash = manager.GameHash();
        return new(manager.GetOperations(), hash, (short)manager.data.currentTurn, manager.DeckHash(manager.data.init));
    }

    public static ReportOperation[] ToReportOperations(this IEnumerable<OpBase> operations) =>
        [.. operations.Select(operation => new ReportOperation(operation))];

    public static OpBase[] ToOpBase(this IEnumerable<ReportOperation> operations) =>
        [.. operations.Select(operation => operation.Deserialize())];
}
