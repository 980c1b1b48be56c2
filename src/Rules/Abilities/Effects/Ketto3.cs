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
        if (Opponent() is { } opponent)
        {
            Fight(opponent);
            return;
        }
        Report(TL_Type.KETTO, effect.ID, Snapshots([user, user]));
        HurtLeader(data.otherPlayer.leader);
    }

    QaUnitParam? Opponent() => Value(0) switch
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
        var opponentScore = Score(opponent);
        var userScore = Score(user);
        var userBefore = user.Copy();
        var opponentBefore = opponent.Copy();
        if (userScore <= opponentScore)
            Fall(user);
        if (opponentScore <= userScore)
            Fall(opponent);
        Report(TL_Type.KETTO, effect.ID, new(userBefore), new(user.Copy()), new(opponentBefore), new(opponent.Copy()));
        if (userScore > opponentScore && Value(1) >= 1)
            HurtLeader(data.players[opponent.owner].leader);
        opponent.DeadTimeline(false);
        user.DeadTimeline(false);
        if (opponentScore > userScore)
            opponent.ReturnHand();
    }

    int Score(QaUnitParam unit)
    {
        var score = unit.HP() + unit.ATK();
        for (var i = 0; i < data.players[unit.owner].maxpp; i++)
            score += data.Random10000() % 2;
        return score;
    }

    void HurtLeader(QaUnitParam leader)
    {
        var hurt = leader.GetDamageUnit();
        var damage = leader.Damage(Value(1));
        Report(Loss(hurt, damage));
        hurt.DeadTimeline(true);
        leader.DeadTimeline(true);
    }

    static void Fall(QaUnitParam unit)
    {
        unit.hp = 0;
        unit.destruct = true;
    }
}
