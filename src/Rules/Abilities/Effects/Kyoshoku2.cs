namespace QaGameLib.BattleCore;

/// <summary>A unit of the user's side attacks one of the other side, both by chance.</summary>
sealed class Kyoshoku2 : EffectBase
{
    // Filters from here on leave the user out.
    const int FirstFilterWithoutUser = 101;

    public override void Excute()
    {
        if (Pick(own, Value(0)) is { } attacker && Pick(other, Value(1)) is { } defender)
            attacker.KyoshokuAttack(defender);
    }

    QaUnitParam? Pick(QaPlayer side, int filter) => data.Shuffle(Array.FindAll(side.board, unit =>
        master.IsInSoldierFilter(filter, unit.soldier.ID) && (filter < FirstFilterWithoutUser || unit != user))).FirstOrDefault();
}
