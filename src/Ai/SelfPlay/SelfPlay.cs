namespace QaGameAI;

/// <summary>One battle in which the computer plays both sides.</summary>
public sealed class SelfPlay
{
    // No real battle comes near; one that does is stuck in a loop.
    const int MaxOperations = 5000;

    /// <summary>The first turn that counts as late.</summary>
    public const int LateTurn = 9;

    readonly Action<OpBase>? onOperation;
    readonly Sides<NewAI> ai;

    public SelfPlay(IStaticDataPool pool, battle_init_data start, Action<OpBase>? onOperation = null)
    {
        Battle = new(pool, start) { HasTimelineReader = onOperation != null };
        ai = new(new(Battle, Actor.PLAYER), new(Battle, Actor.ENEMY));
        this.onOperation = onOperation;
    }

    public QaGameManager Battle { get; }

    /// <summary>Points that both sides received in late turns, and those that they left unspent.</summary>
    public int LatePoints { get; private set; }
    public int UnspentLatePoints { get; private set; }

    ManageData Data => Battle.data;

    public void Run()
    {
        Post(new OpGameStart());
        Post(new OpMariganReady());
        foreach (var player in Data.players)
            Post(ai[player.actor].DoOperation() ?? new OpMarigan([], player.uid));
        Post(new OpTurnStart());
        for (var count = 0; !Data.isGameEnd; count++)
        {
            if (count > MaxOperations)
                throw new InvalidOperationException($"The battle does not end: {count} operations, turn {Data.currentTurn}.");
            var player = Data.currentPlayer;
            var operation = ai[player.actor].DoOperation();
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
            UnspentLatePoints += player.pp;
        }
        var isAccepted = Battle.PostOperation(operation);
        onOperation?.Invoke(operation);
        return isAccepted;
    }
}
