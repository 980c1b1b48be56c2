namespace QaGameLib.BattleCore.Data;

/// <summary>Selects the weights with which the computer plays a side, following its <see cref="AIPattern"/>.</summary>
public sealed class QaAI
{
    /// <summary>The selected groups of weights; 0 until a rule applies.</summary>
    public int hand { get; private set; }
    public int board { get; private set; }

    /// <summary>Selects the groups of the first rule that applies. If none does, the previous selection stays.</summary>
    public QaAI Calculate(QaPlayer side)
    {
        foreach (var rule in side.aiPattern?.rule ?? [])
        {
            if (!Applies(rule, side))
                continue;
            hand = rule.hand;
            board = rule.board;
            break;
        }
        return this;
    }

    static bool Applies(AIPattern_rule rule, QaPlayer side)
    {
        var other = side.manager.data.players[side.actor.Reverse()];
        var ownHealth = side.leader.HP();
        var otherHealth = other.leader.HP();
        return rule.type switch
        {
            1 => ownHealth >= rule.value,
            2 => ownHealth <= rule.value,
            3 => otherHealth >= rule.value,
            4 => otherHealth <= rule.value,
            5 => other.leader.sdata.ID == rule.value,
            // At the turn limit the side that began loses if both leaders have equal health.
            6 => side.actor == Actor.PLAYER ? ownHealth > otherHealth : ownHealth >= otherHealth,
            _ => false,
        };
    }
}
