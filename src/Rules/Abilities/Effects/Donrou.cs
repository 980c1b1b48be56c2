namespace QaGameLib.BattleCore;

/// <summary>The user and the first target swap places.</summary>
sealed class Donrou : EffectBase
{
    public override void Excute()
    {
        // A user that died in a deck has no cell to swap.
        if (user.status != UNIT_STATUS.FIELD || TargetsOnBoard() is not [var partner, ..])
            return;
        var cell = user.pos;
        user.SetPosition(partner.pos);
        partner.SetPosition(cell);
        Report(new QaValue(user) { move = user.pos }, new QaValue(partner) { move = partner.pos });
        user.ApplyFenceAndFarEdge();
        partner.ApplyFenceAndFarEdge();
    }
}
