using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The format in which operations are reported and stored.</summary>
public sealed class ReportOperation : OperationLog
{
    public ReportOperation()
    {
    }

    public ReportOperation(OpBase operation)
    {
        op = (int)operation.t;
        v = Json.Write(operation);
    }

    public OpBase Deserialize()
    {
        var operation = OpBase.Of((OP_TYPE)op) ?? new OpTurnEnd();
        var kind = operation.t;
        Json.ReadInto(operation, v);
        // Overwrites the kind in the JSON: with a false one, the operation would be left out of reports.
        operation.t = kind;
        return operation;
    }
}
