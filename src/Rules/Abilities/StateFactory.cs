namespace QaGameLib.BattleCore;

/// <summary>The states with code of their own, by their number in the master data.</summary>
static class StateFactory
{
    // Templates: units get copies of them.
    static readonly Dictionary<int, QaState> Kinds = new()
    {
        [StateId.Hunjin] = new Hunjin(),
        [StateId.TwoExtraAttacks] = new TwoExtraAttacks(),
        [StateId.Hukuhei] = new Hukuhei(),
        [StateId.Miryo] = new Miryo(),
        [StateId.Keigo] = new Keigo(),
        [StateId.PointsPerTurn] = new AmountState(),
        [StateId.AttackUp] = new StatChange(),
        [StateId.AttackDown] = new StatChange(),
        [StateId.HealthUp] = new HealthUp(),
        [StateId.PermanentHealthUp] = new PermanentHealthUp(),
        [StateId.Recovery] = new Recovery(),
        [StateId.Kouhi] = new AmountState(),
        [StateId.CostChange] = new CostOrArrowDamageChange(),
        [StateId.ExtraShots] = new ExtraShots(),
        [StateId.Bousou] = new Bousou(),
        [StateId.Sekizyo] = new Sekizyo(),
        [StateId.HealthToAttack] = new HealthToAttack(),
        [StateId.BorrowedMoves] = new BorrowedMoves(),
        [StateId.BorrowedShots] = new BorrowedShots(),
        [StateId.TakenOver] = new TakenOver(),
    };

    static readonly QaState ArrowDamageChange = new CostOrArrowDamageChange(), Plain = new();

    /// <summary>States that act by themselves.</summary>
    public static readonly int[] AfterActionStates = GetIds(StateTiming.Action), TurnEndStates = GetIds(StateTiming.TurnEnd);

    public static QaState Get(int id) => Kinds.GetValueOrDefault(id) ?? (StateId.IsArrowDamageChange(id) ? ArrowDamageChange : Plain);

    static int[] GetIds(StateTiming timing) => [.. Kinds.Keys.Where(id => Kinds[id].ActivatesOn == timing).Order()];
}
