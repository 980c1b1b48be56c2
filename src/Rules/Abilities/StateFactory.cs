namespace QaGameLib.BattleCore;

/// <summary>The states with code of their own, by their number in the master data.</summary>
static class StateFactory
{
    // Templates: units get copies of them.
    static readonly Dictionary<int, QaState> Kinds = new()
    {
        [StateId.Hunjin] = new Hunjin(),
        [StateId.DoubleAttack] = new DoubleAttack(),
        [StateId.Hukuhei] = new Hukuhei(),
        [StateId.Miryo] = new Miryo(),
        [StateId.Keigo] = new Keigo(),
        [StateId.Supply] = new Amount(),
        [StateId.AttackUp] = new Bonus(),
        [StateId.AttackDown] = new Bonus(),
        [StateId.HealthUp] = new HealthUp(),
        [StateId.HealthBonus] = new HealthBonus(),
        [StateId.Recovery] = new Recovery(),
        [StateId.Kouhi] = new Amount(),
        [StateId.Cost] = new CardChange(),
        [StateId.Volley] = new Volley(),
        [StateId.Bousou] = new Bousou(),
        [StateId.Sekizyo] = new Sekizyo(),
        [StateId.Sacrifice] = new Sacrifice(),
        [StateId.OtherMoves] = new OtherMoves(),
        [StateId.OtherShots] = new OtherShots(),
        [StateId.TakenOver] = new TakenOver(),
    };

    static readonly QaState Wind = new CardChange(), Plain = new();

    /// <summary>States that act by themselves.</summary>
    public static readonly int[] AfterActions = UsedAt(StateUse.Action), AtTurnEnds = UsedAt(StateUse.TurnEnd);

    public static QaState Find(int id) => Kinds.GetValueOrDefault(id) ?? (StateId.IsArrowChange(id) ? Wind : Plain);

    static int[] UsedAt(StateUse occasion) => [.. Kinds.Keys.Where(id => Kinds[id].UsedAt == occasion).Order()];
}
