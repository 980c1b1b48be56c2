namespace QaGameLib.BattleCore;

/// <summary>The turn's summary for the server: hand cards, the leader's cell as PLAYER would see it, damage to the other leader.</summary>
public struct QaArchive
{
    public byte hand;
    public Position pos;
    public int damage;
}
