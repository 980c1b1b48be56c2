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
        OpBase operation = (OP_TYPE)op switch
        {
            OP_TYPE.GAME_START => new OpGameStart(),
            OP_TYPE.MARIGAN => new OpMarigan(),
            OP_TYPE.USE_CARD => new OpUseCard(),
            OP_TYPE.MOVE => new OpMove(),
            OP_TYPE.TURN_START => new OpTurnStart(),
            OP_TYPE.FORMATION => new OpFormation(),
            OP_TYPE.SELECT_TARGET => new OpTargetSelect(),
            OP_TYPE.BOUNCE => new OpBounce(),
            OP_TYPE.INDIRECT_ATTACK => new OpIndirectAttack(),
            OP_TYPE.USER_SELECTING => new OpUserSelecting(),
            OP_TYPE.OPENING_END => new OpOpeningEnd(),
            OP_TYPE.MARIGAN_READY => new OpMariganReady(),
            OP_TYPE.RETIRE => new OpRetire(),
            OP_TYPE.NETWORK_RESULT => new OpNetworkResult(),
            _ => new OpTurnEnd(),
        };
        var kind = operation.t;
        Json.ReadInto(operation, v);
        // The text must not pass the operation off as another kind: reports would leave it out.
        operation.t = kind;
        return operation;
    }
}
