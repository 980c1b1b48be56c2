namespace QaGameLib.BattleCore;

/// <summary>Moves one certain card to the hand, if it is among the targets.</summary>
sealed class Bohei : EffectBase
{
    public override void Excute()
    {
        if (Targets().FirstOrDefault(card => card.sdata.ID == Value(0)) is { } card)
            DrawToHand(card);
    }

    public override IEnumerable<IStaticData> Dependency() => Cards(Value(0));
}
