using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>An operation in the form in which it is reported and stored.</summary>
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
        // The text must not pass the operation off as another kind: reports would leave it out.
        operation.t = kind;
        return operation;
    }
}
