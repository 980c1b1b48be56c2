namespace QaGameLib.BattleCore;

/// <summary>One change of the battle, told to whoever shows it. Records are only ever appended.</summary>
public sealed class QaTimeline(TL_Type type)
{
    public TL_Type type = type;

    /// <summary>Turns left, at the start of a turn.</summary>
    public int sid;
    public Actor user;

    /// <summary>A number whose meaning depends on the kind: a card, an effect, a state, a turn.</summary>
    public int what;

    /// <summary>The twelve point slots after a change of points.</summary>
    public byte[] pp = [];
    public string uid = "";
    public QaValue[] values = [];

    public override string ToString() =>
        $"[QaTimeline] type={type}, user={user}, what={what}, sid={sid},pp={string.Join(",", pp)}, unit={string.Join(",", values.AsEnumerable())}";
}
