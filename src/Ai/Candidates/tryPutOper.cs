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

    // Riders act at once, so they may stand anywhere from where they can strike.
    bool IsGift => Foresees && !(datum.BreaksThrough && HasPrey) && (datum.IsLostAt(pos) || IsAtRisk && !HasPrey);

    public override OpBase getOPer() => new OpUseCard(datum.uid, pos, FirstTargets());

    public override string ToString() => Text($"PUT () => ({pos}) ");

    /// <summary>The computer does not choose among targets: it takes the first ones.</summary>
    AbilityTargets? FirstTargets() => datum.SelectAbilities().FirstOrDefault() is { } ability
        ? new(ability.sd.ID, [.. ability.Targets().Take(ability.SelectNum()).Select(unit => (short)unit.uid)])
        : null;
}
