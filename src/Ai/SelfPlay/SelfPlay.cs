namespace QaGameAI;

/// <summary>One battle in which the computer plays both sides.</summary>
public sealed class SelfPlay
{
    // No real battle comes near; one that does is stuck in a loop.
    const int MostOperations = 5000;

    /// <summary>The first turn that counts as late.</summary>
    public const int LateTurn = 9;

    readonly Action<OpBase>? onOperation;
    readonly Sides<NewAI> minds;

    public SelfPlay(IStaticDataPool pool, battle_init_data start, Action<OpBase>? onOperation = null)
    {
        Battle = new(pool, start) { IsWatched = onOperation != null };
        minds = new(new(Battle, Actor.PLAYER), new(Battle, Actor.ENEMY));
        this.onOperation = onOperation;
    }

    public QaGameManager Battle { get; }

    /// <summary>Points that both sides received in late turns, and those that they left unspent.</summary>
    public int LatePoints { get; private set; }
    public int IdlePoints { get; private set; }

    ManageData Data => Battle.data;

    public void Finish()
    {
        Post(new OpGameStart());
        Post(new OpMariganReady());
        foreach (var player in Data.players)
            Post(minds[player.actor].DoOperation() ?? new OpMarigan([], player.uid));
        Post(new OpTurnStart());
        for (var count = 0; !Data.isGameEnd; count++)
        {
            if (count > MostOperations)
                throw new InvalidOperationException($"The battle does not end: {count} operations, turn {Data.currentTurn}.");
            var player = Data.currentPlayer;
            var operation = minds[player.actor].DoOperation();
            // The computer would propose a refused operation again and again.
            if (operation == null || !Post(operation))
                Post(new OpTurnEnd(player.uid));
        }
    }

    bool Post(OpBase operation)
    {
        if (operation is OpTurnEnd && Data.currentPlayer is { turn: >= LateTurn } player)
        {
            LatePoints += player.maxpp;
            IdlePoints += player.pp;
        }
        var acted = Battle.PostOperation(operation);
        onOperation?.Invoke(operation);
        return acted;
    }
}
