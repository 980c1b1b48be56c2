namespace Morvesk;

/// <summary>The close-up of a fight.</summary>
public interface IBattleManager
{
    /// <summary>Two units are about to fight. If a close-up may follow, their figures load in advance.</summary>
    void PreloadFight(UnitParams attacker, UnitParams target);

    /// <summary>Shows <see cref="BattleData.unitA"/> against <see cref="BattleData.unitT"/>.</summary>
    Task PlayBattle(BattleData data);
}
