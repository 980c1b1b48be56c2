namespace QaGameAI;

/// <summary>Play a hand card onto a cell.</summary>
public sealed class tryPutOper(QaUnitParam card, Position cell, Valuemap valuemap) : abstractTryBoardLocator(card, cell, valuemap)
{
    // Multiples of the risk's weight: for a card beside a leader in danger, and for each of the leader's attackers that the card could beat.
    const int GuardFactor = 2, CounterFactor = 3;
    const int DangerDivisor = 5; // a leader is in danger if it could lose a fifth of its health

    const int DeckReserve = 4; // the most cards drawn in two turns

    readonly QaUnitParam leader = card.manager.data.players[card.owner].leader;

    public override void calcurateWeight(cellmap board)
    {
        AddWeightOf(board.get(pos)!);
        postFlag(cellattr.PUT_FIRST);
        if (!datum.IsSpell())
        {
            AddFutureWeightOf(pos);
            AddDefenceWeight();
        }
        // A precious card does not make a bad cell good.
        disabled = weight < 1 && !IsOnlyDefender || GroundPreventsActionAt(pos) || IsSacrifice
            || HasForesight && datum.WouldDeckOut(TriggerType.CAME_ON, DeckReserve);
        postFlag(cellattr.SELF_RATE, datum.sdata.ev);
    }

    // Nobody can be put in front of a leader that stands alone. If somebody is wanted there, any cell will do.
    bool IsOnlyDefender => weight == 0 && IsDesirable(cellattr.MY_BOSS_FR) && datum.manager.data.players[datum.owner].board is [_];

    // Where they could fall, riders go only to strike or break through at once. All others go there only if they have somebody to strike
    // next turn and a fair chance to last until then, and if no single enemy can beat them and live.
    bool IsSacrifice => HasForesight
        && (datum.CanLoseFightAt(pos) || WouldBeAtRisk && (datum.CanActImmediately || !HasTargetNextTurn || IsHopeless) || IsTrapped)
        && !IsLastStand && !datum.HasGoodActionWhenPlayed(pos);

    // A card that is held on arrival is exposed for two of the enemy's turns.
    bool IsTrapped => datum.GetDangerAt(pos) > 0 && datum.MayBeHeldWhenPlayed();

    // A leader that could fall has nothing to save its men for.
    bool IsLastStand => leader.GetDangerAt(leader.pos) >= leader.HP();

    bool IsHopeless => 2 * datum.GetDangerAt(pos) >= 3 * datum.GetHealthAt(pos) || datum.GetDangerAt(pos, rangedOnly: true) >= datum.GetHealthAt(pos);

    void AddDefenceWeight()
    {
        if (!HasForesight || leader.GetDangerAt(leader.pos) * DangerDivisor < leader.HP())
            return;
        if (Math.Abs(pos.x - leader.pos.x) + Math.Abs(pos.y - leader.pos.y) == 1)
            postFlag(cellattr.MY_RISK, -GuardFactor * GetWeight(cellattr.MY_RISK));
        foreach (var enemy in datum.Enemies)
            if (enemy.role != UNIT_ROLE.LEADER && enemy.Threatens(leader, enemy.pos) && datum.Threatens(enemy, pos))
                postFlag(cellattr.MY_RISK, -CounterFactor * GetWeight(cellattr.MY_RISK));
    }

    public override OpBase getOPer() => new OpUseCard(datum.uid, pos, GetFirstTargets());

    public override string ToString() => Text($"PUT () => ({pos}) ");

    /// <summary>The computer does not choose among targets: it takes the first ones.</summary>
    AbilityTargets? GetFirstTargets() => datum.SelectAbilities().FirstOrDefault() is { } ability
        ? new(ability.sd.ID, [.. ability.Targets().Take(ability.SelectNum()).Select(unit => (short)unit.uid)])
        : null;
}
