namespace QaGameAI;

/// <summary>A snapshot of the state behind a decision, for debugging.</summary>
public sealed record debugdumpdata(string _session, hascardbefore my, hascardbefore other, int turn, int[] boardsize)
{
    public static debugdumpdata FirstPass(QaGameManager gamem, Actor mykey, Actor otherkey)
    {
        var data = gamem.data;
        return new(
            $"{data.init.uid}-z{data.init.seed}",
            hascardbefore.Of(data.players[mykey]),
            hascardbefore.Of(data.players[otherkey]),
            data.currentTurn,
            [data.board.boardSize.x, data.board.boardSize.y]);
    }
}

/// <summary>One side's card ids by zone, and its points.</summary>
public sealed record hascardbefore(int[] deck, int[] hand, boardcard[] board, int haspp)
{
    internal static hascardbefore Of(QaPlayer side) => new(
        [.. side.deck.Select(card => card.sdata.ID)],
        [.. side.hand.Select(card => card.sdata.ID)],
        [.. side.board.Select(unit => new boardcard(unit.sdata.ID, [unit.pos.x, unit.pos.y]))],
        side.pp);
}

public sealed record boardcard(int card_id, int[] pos);
