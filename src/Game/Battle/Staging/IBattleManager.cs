namespace Morvesk;

/// <summary>The close-up of a fight.</summary>
public interface IBattleManager
{
    /// <summary>Shows <see cref="BattleData.unitA"/> against <see cref="BattleData.unitT"/>.</summary>
    Task PlayBattle(BattleData data);
}
