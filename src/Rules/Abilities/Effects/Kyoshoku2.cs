namespace QaGameLib.BattleCore;

/// <summary>A random unit of the user's side attacks a random one of the other side.</summary>
sealed class Kyoshoku2 : EffectBase
{
    // Filters from this number on exclude the user.
    const int FirstFilterWithoutUser = 101;

    public override void Excute()
    {
        if (Pick(own, Value(0)) is { } attacker && Pick(other, Value(1)) is { } defender)
            attacker.KyoshokuAttack(defender);
    }

    QaUnitParam? Pick(QaPlayer side, int filter) => data.Shuffle(Array.FindAll(side.board, unit =>
        master.IsInSoldierFilter(filter, unit.soldier.ID) && (filter < FirstFilterWithoutUser || unit != user))).FirstOrDefault();
}
