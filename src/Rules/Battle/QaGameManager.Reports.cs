using System.Security.Cryptography;
using System.Text;

namespace QaGameLib.BattleCore;

public sealed partial class QaGameManager
{
    readonly StringBuilder builder = new();
    QaArchive archive;

    /// <summary>What both sides did that missions count.</summary>
    public QaMission mission { get; } = new();

    /// <summary>
    /// The fingerprint of the whole battle. Both players and the server compare it, so the order of the numbers and
    /// the lack of anything between them are fixed.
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

    /// <summary>Fingerprints of the two start decks, this device's player first.</summary>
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

    /// <summary>The summary of the turn for the server; the damage counts anew from here.</summary>
    public QaArchive Archive()
    {
        var taken = archive;
        archive.damage = 0;
        return taken;
    }

    public void AddAchieve(DEF_ACHIEVE kind, int count, Actor side)
    {
        // Deaths and hurt leaders are reported by the side that suffers them, and count for the other.
        var actor = kind is DEF_ACHIEVE.DEAD or DEF_ACHIEVE.LEADER_DAMAGE ? side.Reverse() : side;
        (actor == data.myActor ? mission.p : mission.e).Add(kind, count);
    }

    internal void CountLeaderDamage(int damage, Actor side)
    {
        AddAchieve(DEF_ACHIEVE.LEADER_DAMAGE, damage, side);
        if (side != data.myActor)
            archive.damage += damage;
    }

    internal void ArchiveTurn()
    {
        var player = data.players[data.myActor];
        var size = data.board.boardSize;
        archive.pos = data.myActor == Actor.ENEMY ? player.leader.pos.Reverse(size.x, size.y) : player.leader.pos;
        archive.hand = (byte)player.hand.Length;
    }

    static byte[] Digest(StringBuilder text) => SHA256.HashData(Encoding.UTF8.GetBytes(text.ToString()));
}
