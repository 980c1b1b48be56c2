namespace QaGameLib.BattleCore;

/// <summary>Exchanges cards of the opening hand. Each side may do this once.</summary>
public sealed class OpMarigan : OpBase
{
    public int[] uids = []; // the hand cards to return

    public OpMarigan() : base(OP_TYPE.MARIGAN)
    {
    }

    public OpMarigan(IEnumerable<int> uids, string pid) : this()
    {
        this.uids = [.. uids.Where(uid => uid != 0)];
        this.pid = pid;
    }

    public override bool Excute()
    {
        var player = data.players.FirstOrDefault(side => side.uid == pid);
        if (player is not { marigan: true } || !manager.IsMarigan)
            return false;
        player.marigan = false;
        // If the list contains a duplicate or a card outside the hand, the side keeps its hand and loses its exchange.
        var returned = player.hand.Where(card => uids.Contains(card.uid)).OrderBy(card => Array.IndexOf(uids, card.uid)).ToArray();
        if (returned.Length != uids.Length)
            (returned, uids) = ([], []);
        manager.AddTL(new(TL_Type.MARIGAN_BACK) { user = player.actor, values = [.. returned.Select(card => new QaValue(card))] });
        // The new cards are drawn before the old ones go back, so that none of those is drawn again.
        var drawn = player.MariganDraw(uids.Length);
        manager.AddTL(new(TL_Type.MARIGAN_DRAW) { user = player.actor, values = [.. drawn.Select(card => new QaValue(card))] });
        foreach (var card in returned)
            player.DeckBounce(card.uid);
        player.Shuffle();
        return true;
    }

    public override string ToString() => this.ToStringReflection();
}
