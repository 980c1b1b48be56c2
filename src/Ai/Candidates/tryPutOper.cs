namespace QaGameAI;

/// <summary>Play a hand card onto a cell.</summary>
public sealed class tryPutOper(QaUnitParam card, Position cell, Valuemap valuemap) : abstractTryBoardLocator(card, cell, valuemap)
{
    // How much a leader in danger is worth to whoever is played at his side, or against those who threaten him.
    const int Cover = 2, Rescue = 3;
    const int SomeDanger = 5; // a fifth of his health

    const int DeckReserve = 4; // the most that two turns draw

    readonly QaUnitParam leader = card.manager.data.players[card.owner].leader;

    public override void calcurateWeight(cellmap board)
    {
        postFlags(board.get(pos)!);
        postFlag(cellattr.PUT_FIRST);
        if (!datum.IsSpell())
        {
            postProspects(pos);
            postHelp();
        }
        // A precious card does not make a bad cell good.
        disabled = weight < 1 && !IsOnlyHelp || IsHeldAt(pos) || IsGift || Foresees && datum.DrawsTooMany(TriggerType.CAME_ON, DeckReserve);
        postFlag(cellattr.SELF_RATE, datum.sdata.ev);
    }

    // Nobody can be put before a leader who stands alone. Who would have somebody there then takes him anywhere.
    bool IsOnlyHelp => weight == 0 && Likes(cellattr.MY_BOSS_FR) && datum.manager.data.players[datum.owner].board is [_];

    // Where they could fall, riders go only to strike or break through at once. All others go there only with somebody to strike next turn
    // and a fair chance to see it, and if no single enemy can beat them and live.
    bool IsGift => Foresees
        && (datum.IsLostAt(pos) || IsAtRisk && (datum.ActsAtOnce || !HasPrey || IsHopeless) || IsTrapped)
        && !IsLastStand && !datum.StrikesAtOnceFrom(pos);

    // Whoever is held as he arrives stands there for two of the enemy's turns.
    bool IsTrapped => datum.DangerAt(pos) > 0 && datum.IsHeldWhenPlayed();

    // A leader who could fall has nothing to save his men for.
    bool IsLastStand => leader.DangerAt(leader.pos) >= leader.HP();

    bool IsHopeless => 2 * datum.DangerAt(pos) >= 3 * datum.HealthAt(pos) || datum.ShotsAt(pos) >= datum.HealthAt(pos);

    void postHelp()
    {
        if (!Foresees || leader.DangerAt(leader.pos) * SomeDanger < leader.HP())
            return;
        if (Math.Abs(pos.x - leader.pos.x) + Math.Abs(pos.y - leader.pos.y) == 1)
            postFlag(cellattr.MY_RISK, -Cover * Worth(cellattr.MY_RISK));
        foreach (var enemy in datum.manager.data.players[datum.owner.Reverse()].board)
            if (enemy.role != UNIT_ROLE.LEADER && enemy.Threatens(leader, enemy.pos) && datum.Threatens(enemy, pos))
                postFlag(cellattr.MY_RISK, -Rescue * Worth(cellattr.MY_RISK));
    }

    public override OpBase getOPer() => new OpUseCard(datum.uid, pos, FirstTargets());

    public override string ToString() => Text($"PUT () => ({pos}) ");

    /// <summary>The computer does not choose among targets: it takes the first ones.</summary>
    AbilityTargets? FirstTargets() => datum.SelectAbilities().FirstOrDefault() is { } ability
        ? new(ability.sd.ID, [.. ability.Targets().Take(ability.SelectNum()).Select(unit => (short)unit.uid)])
        : null;
}
