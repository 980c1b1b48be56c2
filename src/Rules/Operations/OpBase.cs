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

    public void Init(QaGameManager engine) => manager = engine;

    /// <summary>Applies the operation. False when its sender may not make it now.</summary>
    public abstract bool Excute();

    /// <summary>Only the side whose turn it is commands its cards, and only its own player commands the side.</summary>
    protected bool MayCommand(QaUnitParam card) => !manager.IsMarigan && card.owner == data.turnPlayer && IsFrom(card.owner);

    /// <summary>The computer's operations pass through this device, so only between two people is the sender a proof.</summary>
    protected bool IsFrom(Actor side) =>
        string.IsNullOrEmpty(pid) || !manager.IsBetweenPeople || data.players[side].uid == pid;
}
