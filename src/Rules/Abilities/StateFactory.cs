namespace QaGameLib.BattleCore;

/// <summary>The states that do or ask more than to be there, by the number that master data give them.</summary>
static class StateFactory
{
    // Nobody bears these; what units get are copies.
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

    /// <summary>The states that act on an occasion.</summary>
    public static readonly int[] AfterActions = UsedAt(StateUse.Action), AtTurnEnds = UsedAt(StateUse.TurnEnd);

    public static QaState Find(int id) => Kinds.GetValueOrDefault(id) ?? (StateId.IsArrowChange(id) ? Wind : Plain);

    static int[] UsedAt(StateUse occasion) => [.. Kinds.Keys.Where(id => Kinds[id].UsedAt == occasion).Order()];
}
