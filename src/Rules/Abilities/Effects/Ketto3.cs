namespace QaGameLib.BattleCore;

/// <summary>
/// A duel with a card from the hand of the side whose turn it isn't. Attack, health and a coin toss for each point of the side decide. The loser
/// dies, and a won duel can damage the loser's leader.
/// </summary>
sealed class Ketto3 : EffectBase
{
    const int ByStrength = 1, ByWord = 2;

    public override void Excute()
    {
        if (FindOpponent() is { } opponent)
        {
            Fight(opponent);
            return;
        }
        Report(TL_Type.KETTO, effect.ID, ToSnapshots([user, user]));
        DamageLeader(data.otherPlayer.leader);
    }

    QaUnitParam? FindOpponent() => Value(0) switch
    {
        ByStrength => data.otherPlayer.hand
            .Where(card => !card.IsSpell() && card.soldier.joust > 0 && card.sdata.same_unit != 0)
            .OrderByDescending(card => card.ATK()).ThenByDescending(card => card.HP()).ThenByDescending(card => card.cost)
            .FirstOrDefault(),
        ByWord => data.otherPlayer.hand
            .Where(card => card.soldier.word > 0)
            .OrderBy(card => card.soldier.word).ThenByDescending(card => card.ATK())
            .FirstOrDefault(),
        _ => null,
    };

    void Fight(QaUnitParam opponent)
    {
        opponent.status = UNIT_STATUS.NONE;
        var opponentScore = RollScore(opponent);
        var userScore = RollScore(user);
        var userBefore = user.Copy();
        var opponentBefore = opponent.Copy();
        if (userScore <= opponentScore)
            MarkDead(user);
        if (opponentScore <= userScore)
            MarkDead(opponent);
        Report(TL_Type.KETTO, effect.ID, new(userBefore), new(user.Copy()), new(opponentBefore), new(opponent.Copy()));
        if (userScore > opponentScore && Value(1) >= 1)
            DamageLeader(data.players[opponent.owner].leader);
        opponent.DeadTimeline(false);
        user.DeadTimeline(false);
        if (opponentScore > userScore)
            opponent.ReturnHand();
    }

    int RollScore(QaUnitParam unit)
    {
        var score = unit.HP() + unit.ATK();
        for (var i = 0; i < data.players[unit.owner].maxpp; i++)
            score += data.Random10000() % 2;
        return score;
    }

    void DamageLeader(QaUnitParam leader)
    {
        var damagedUnit = leader.GetDamageUnit();
        var damage = leader.Damage(Value(1));
        Report(ToDamageValue(damagedUnit, damage));
        damagedUnit.DeadTimeline(true);
        leader.DeadTimeline(true);
    }

    static void MarkDead(QaUnitParam unit)
    {
        unit.hp = 0;
        unit.destruct = true;
    }
}
