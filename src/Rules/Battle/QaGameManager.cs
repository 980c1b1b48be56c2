namespace QaGameLib.BattleCore;

/// <summary>
/// The rules engine of one battle. Only operations change the battle, and every change is reported as a timeline record. Two engines with the same
/// start data and the same operations stay exactly identical.
/// </summary>
public sealed partial class QaGameManager
{
    const int Scripted = 5, Tutorial = 7;

    readonly List<QaTimeline> timelins = [];
    readonly List<OpBase> operations = [];
    readonly List<OpBase> allOperations = [];
    readonly HashSet<(long, OP_TYPE, string)> usedOps = [];

    public QaGameManager(IStaticDataPool pool, battle_init_data init)
    {
        master = SDataPool.Of(pool.SD);
        data = new(this, init);
        data.Init();
    }

    public ManageData data { get; }

    /// <summary>
    /// Whether anybody reads the timeline during the battle. If not, its records contain the live cards, since copying a card for each change takes
    /// much of the time.
    /// </summary>
    public bool HasTimelineReader { get; init; } = true;

    /// <summary>The master data used in this battle.</summary>
    public SDataPool master { get; }

    public bool IsTutorial => data.init.battleType == Tutorial;
    public bool IsShuffleSkip => data.init.battleType is Scripted or Tutorial;
    public bool IsMariganSkip => IsShuffleSkip;
    public bool IsTurnEndReuqest => !IsShuffleSkip;

    /// <summary>Whether the sides may still exchange their opening hands.</summary>
    public bool IsMarigan => data.players.All(player => player.turn == 0);

    /// <summary>If both sides are people, an operation must come from the side that it acts for.</summary>
    internal bool IsPvp => data.players.All(player => player.ai == null);

    public void GameStart() => PostOperation(new OpGameStart());

    /// <summary>Applies an operation; repeated ones are ignored. Returns whether it had an effect. If its sender may not make it, nothing changes.</summary>
    public bool PostOperation(OpBase operation)
    {
        if (!usedOps.Add((operation.tl, operation.t, operation.pid)))
            return false;
        if (operation.t != OP_TYPE.USER_SELECTING)
        {
            operations.Add(operation);
            allOperations.Add(operation);
        }
        operation.Init(this);
        data.cascade.Begin();
        try
        {
            return operation.Excute();
        }
        catch (QaGameException end)
        {
            End(end);
            return true;
        }
    }

    public void AddTL(QaTimeline record) => timelins.Add(record);

    public QaBattleData GetResult() => new(GetTimelines(), data);

    /// <summary>The timeline records since the last call.</summary>
    public QaTimeline[] GetTimelines() => Take(timelins);

    /// <summary>The operations since the last call, for the turn report.</summary>
    public OpBase[] GetOperations() => Take(operations);

    public IReadOnlyList<OpBase> GetAllOperations() => allOperations;

    public void TurnStart() => data.currentPlayer.TurnStart();

    void End(QaGameException end)
    {
        if (data.isGameEnd)
            return;
        data.isGameEnd = true;
        data.resultCode = end.ErrorCode;
        if (end.ErrorCode == ResultCode.DeckEmpty)
        {
            var leader = data.players[end.user].leader;
            AddTL(new(TL_Type.DECK_OUT) { user = end.user });
            AddTL(new(TL_Type.DEAD) { user = leader.owner, what = leader.uid, values = [new(leader.Copy())] });
        }
        AddTL(new(TL_Type.GAME_END) { user = end.user.Reverse(), what = end.ErrorCode });
    }

    static T[] Take<T>(List<T> items)
    {
        var result = items.ToArray();
        items.Clear();
        return result;
    }
}
