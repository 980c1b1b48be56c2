namespace QaGameLib.BattleCore;

/// <summary>The user changes sides, on the board or into the opponent's hand, and its ability changes into another one.</summary>
sealed class Kuniku : EffectBase
{
    const int ToHand = 1, OnField = 2;

    public override void Excute()
    {
        switch (Value(0))
        {
            case OnField when user.status == UNIT_STATUS.FIELD:
                user.ChangeSides(user.owner.Reverse());
                user.master = user.owner;
                Report(ToValues([user]));
                ReplaceAbility();
                user.Bounce();
                break;
            case ToHand:
                user.owner = user.owner.Reverse();
                user.ReturnHand();
                ReplaceAbility();
                break;
        }
    }

    void ReplaceAbility()
    {
        if (abiBase is not QaAbility ability || master.Ability(Value(1)) is not { effects: [var first, ..] } record)
            return;
        ability.sd = record;
        target.targetdata = master.Target(record.target_id) ?? target.targetdata;
        if (master.Effect(first) is { } next)
            SwitchTo(next);
    }
}
