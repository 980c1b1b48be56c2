namespace QaGameLib.BattleCore;

/// <summary>
/// A decision of a player, and the only way to change a battle. Its public fields are what travels as JSON. An
/// operation that may not act changes nothing and leaves no record.
/// </summary>
public abstract class OpBase
{
    public OP_TYPE t;

    /// <summary>The player who made it; often filled in by whoever receives it.</summary>
    public string pid = "";

    /// <summary>When it was made; no two operations of a process share a moment, so a repeat is known by it.</summary>
    public long tl;

    protected OpBase(OP_TYPE kind)
    {
        t = kind;
        tl = Stamp.Next();
    }

    protected QaGameManager manager { get; private set; } = null!;
    protected ManageData data => manager.data;

    /// <summary>A new operation of a kind, to be filled from what was written of one; none for a kind that nobody makes.</summary>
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

    /// <summary>Applies the operation. False when its sender may not make it now.</summary>
    public abstract bool Excute();

    /// <summary>Only the side whose turn it is commands its cards, and only its own player commands the side.</summary>
    protected bool MayCommand(QaUnitParam card) => !manager.IsMarigan && card.owner == data.turnPlayer && IsFrom(card.owner);

    /// <summary>The computer's operations pass through this device, so only between two people is the sender a proof.</summary>
    protected bool IsFrom(Actor side) =>
        string.IsNullOrEmpty(pid) || !manager.IsBetweenPeople || data.players[side].uid == pid;
}
