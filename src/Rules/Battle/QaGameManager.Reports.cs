using System.Security.Cryptography;
using System.Text;

namespace QaGameLib.BattleCore;

public sealed partial class QaGameManager
{
    readonly StringBuilder builder = new();
    QaArchive archive;

    /// <summary>The mission counts of both sides.</summary>
    public QaMission mission { get; } = new();

    /// <summary>
    /// A hash of the whole battle. Both players and the server compare it, so the order of the numbers must not change, and nothing may separate
    /// them.
    /// </summary>
    public string GameHash()
    {
        builder.Clear();
        foreach (var cell in data.board.boardData)
            cell.Hash(builder);
        foreach (var card in data.allCards)
            card.Hash(builder);
        return Convert.ToHexString(Digest(builder));
    }

    /// <summary>Hashes of the two start decks, beginning with that of this device's player.</summary>
    public string[] DeckHash(battle_init_data init)
    {
        string[] hashes = ["", ""];
        foreach (var deck in init.decks)
        {
            builder.Clear();
            foreach (var id in deck.deck.Select(card => card.id).Order())
                builder.Append(id);
            hashes[deck.playerid == init.uid ? 0 : 1] = Convert.ToBase64String(Digest(builder));
        }
        return hashes;
    }

    /// <summary>Returns the turn's summary for the server, and resets its damage.</summary>
    public QaArchive Archive()
    {
        var result = archive;
        archive.damage = 0;
        return result;
    }

    /// <param name="side">Who did it; for deaths and damage to a leader, who suffers them. Those count for the opponent.</param>
    public void AddAchieve(DEF_ACHIEVE kind, int count, Actor side)
    {
        var actor = kind is DEF_ACHIEVE.DEAD or DEF_ACHIEVE.LEADER_DAMAGE ? side.Reverse() : side;
        (actor == data.myActor ? mission.p : mission.e).Add(kind, count);
    }

    internal void CountLeaderDamage(int damage, Actor leaderSide)
    {
        AddAchieve(DEF_ACHIEVE.LEADER_DAMAGE, damage, leaderSide);
        if (leaderSide != data.myActor)
            archive.damage += damage;
    }

    /// <summary>Notes the leader's cell and the size of the hand for the turn's summary.</summary>
    internal void UpdateTurnArchive()
    {
        var player = data.players[data.myActor];
        var size = data.board.boardSize;
        archive.pos = data.myActor == Actor.ENEMY ? player.leader.pos.Reverse(size.x, size.y) : player.leader.pos;
        archive.hand = (byte)player.hand.Length;
    }

    static byte[] Digest(StringBuilder text) => SHA256.HashData(Encoding.UTF8.GetBytes(text.ToString()));
}
