namespace QaGameLib.BattleCore;

/// <summary>The user and the first target change places.</summary>
sealed class Donrou : EffectBase
{
    public override void Excute()
    {
        // A card that dies in a deck has no place to give.
        if (user.status != UNIT_STATUS.FIELD || TargetsOnBoard() is not [var partner, ..])
            return;
        var cell = user.pos;
        user.SetPosition(partner.pos);
        partner.SetPosition(cell);
        Report(new QaValue(user) { move = user.pos }, new QaValue(partner) { move = partner.pos });
        user.Land();
        partner.Land();
    }
}
