namespace QaGameAI;

/// <summary>Play a hand card onto a cell.</summary>
public sealed class tryPutOper(QaUnitParam card, Position cell, Valuemap valuemap) : abstractTryBoardLocator(card, cell, valuemap)
{
    public override void calcurateWeight(cellmap board)
    {
        postFlags(board.get(pos)!);
        postFlag(cellattr.PUT_FIRST);
        if (!datum.IsSpell())
            postProspects(pos);
        // A precious card does not make a bad cell good.
        disabled = weight < 1 || IsHeldAt(pos) || IsGift;
        postFlag(cellattr.SELF_RATE, datum.sdata.ev);
    }

    // Who could fall there must have somebody to strike: riders at once, all others next turn, and with a fair chance to see it.
    bool IsGift => Foresees && !datum.StrikesAtOnceFrom(pos)
        && (datum.IsLostAt(pos) || IsAtRisk && (datum.ActsAtOnce || !HasPrey || IsHopeless) || IsTrapped) && !IsLastStand;

    // Whoever is held as he arrives stands there for two of the enemy's turns.
    bool IsTrapped => datum.DangerAt(pos) > 0 && datum.IsHeldWhenPlayed();

    // A leader who could fall has nothing to save his men for.
    bool IsLastStand => datum.manager.data.players[datum.owner].leader is var leader && leader.DangerAt(leader.pos) >= leader.HP();

    bool IsHopeless => 2 * datum.DangerAt(pos) >= 3 * datum.HealthAt(pos) || datum.ShotsAt(pos) >= datum.HealthAt(pos);

    public override OpBase getOPer() => new OpUseCard(datum.uid, pos, FirstTargets());

    public override string ToString() => Text($"PUT () => ({pos}) ");

    /// <summary>The computer does not choose among targets: it takes the first ones.</summary>
    AbilityTargets? FirstTargets() => datum.SelectAbilities().FirstOrDefault() is { } ability
        ? new(ability.sd.ID, [.. ability.Targets().Take(ability.SelectNum()).Select(unit => (short)unit.uid)])
        : null;
}
