namespace QaGameLib.BattleCore;

/// <summary>
/// A player's decision. Only operations can change a battle. Their public fields are sent as JSON. An operation that isn't allowed changes nothing
/// and leaves no record.
/// </summary>
public abstract class OpBase
{
    public OP_TYPE t;

    /// <summary>The player who made it. Often the receiver fills this in.</summary>
    public string pid = "";

    /// <summary>The time when it was made. It is unique within a process, so it identifies repeated operations.</summary>
    public long tl;

    protected OpBase(OP_TYPE kind)
    {
        t = kind;
        tl = UniqueTimestamp.Next();
    }

    protected QaGameManager manager { get; private set; } = null!;
    protected ManageData data => manager.data;

    /// <summary>Creates an empty operation of a kind, to be filled from stored data; null for a kind that is never created.</summary>
    public static OpBase? Of(OP_TYPE kind) => kind switch
    {
        OP_TYPE.GAME_START => new OpGameStart(),
        OP_TYPE.MARIGAN => new OpMarigan(),
        OP_TYPE.USE_CARD => new OpUseCard(),
        OP_TYPE.MOVE => new OpMove(),
        OP_TYPE.TURN_START => new OpTurnStart(),
        OP_TYPE.TURN_END => new OpTurnEnd(),
        OP_TYPE.FORMATION => new OpFormation(),
        OP_TYPE.SELECT_TARGET => new OpTargetSelect(),
        OP_TYPE.BOUNCE => new OpBounce(),
        OP_TYPE.INDIRECT_ATTACK => new OpIndirectAttack(),
        OP_TYPE.USER_SELECTING => new OpUserSelecting(),
        OP_TYPE.OPENING_END => new OpOpeningEnd(),
        OP_TYPE.MARIGAN_READY => new OpMariganReady(),
        OP_TYPE.RETIRE => new OpRetire(),
        OP_TYPE.NETWORK_RESULT => new OpNetworkResult(),
        _ => null,
    };

    public void Init(QaGameManager engine) => manager = engine;

    /// <summary>Applies the operation. Returns false if its sender may not make it now.</summary>
    public abstract bool Excute();

    /// <summary>Whether it is the turn of the card's side, and the sender is that side's player.</summary>
    protected bool CanCommand(QaUnitParam card) => !manager.IsMarigan && card.owner == data.turnPlayer && IsSenderAllowedFor(card.owner);

    /// <summary>The sender is only checked between two people, since this device also sends the computer's operations.</summary>
    protected bool IsSenderAllowedFor(Actor side) =>
        string.IsNullOrEmpty(pid) || !manager.IsPvp || data.players[side].uid == pid;
}
