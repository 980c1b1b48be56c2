namespace QaGameLib.BattleCore.Data;

/// <summary>Chooses the weights by which the computer plays a side, as its <see cref="AIPattern"/> says.</summary>
public sealed class QaAI
{
    /// <summary>Groups of weight rows; 0 until a rule has held.</summary>
    public int hand { get; private set; }
    public int board { get; private set; }

    /// <summary>Takes the groups of the first rule that holds. Without one, the last choice stays.</summary>
    public QaAI Calculate(QaPlayer side)
    {
        foreach (var rule in side.aiPattern?.rule ?? [])
        {
            if (!Holds(rule, side))
                continue;
            hand = rule.hand;
            board = rule.board;
            break;
        }
        return this;
    }

    static bool Holds(AIPattern_rule rule, QaPlayer side)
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
            // At the turn limit equal health is a loss for the side that began.
            6 => side.actor == Actor.PLAYER ? ownHealth > otherHealth : ownHealth >= otherHealth,
            _ => false,
        };
    }
}
