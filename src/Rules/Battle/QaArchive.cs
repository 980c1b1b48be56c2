namespace QaGameLib.BattleCore;

/// <summary>A summary of the turn for the server: hand cards, the leader's cell as its own side sees it, and damage to the enemy leader.</summary>
public struct QaArchive
{
    public byte hand;
    public Position pos;
    public int damage;
}
