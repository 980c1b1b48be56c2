namespace QaGameLib.BattleCore;

/// <summary>One change in the battle, for display. New records are always added at the end.</summary>
public sealed class QaTimeline(TL_Type type)
{
    public TL_Type type = type;

    /// <summary>Turns left, at the start of a turn.</summary>
    public int sid;
    public Actor user;

    /// <summary>A number whose meaning depends on the kind of record: a card, an effect, a state or a turn.</summary>
    public int what;

    /// <summary>The twelve slots of the points gauge after a change.</summary>
    public byte[] pp = [];
    public string uid = "";
    public QaValue[] values = [];

    public override string ToString() =>
        $"[QaTimeline] type={type}, user={user}, what={what}, sid={sid},pp={string.Join(",", pp)}, unit={string.Join(",", values.AsEnumerable())}";
}
