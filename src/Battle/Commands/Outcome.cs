using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// How a battle stands when all records of an operation have been shown. They tell only how it has come about, and hold units as they were
/// before they moved or fell.
/// </summary>
public sealed class Outcome(ManageData data)
{
    readonly Dictionary<int, QaUnitParam> cards = data.allCards.ToDictionary(static card => card.uid, static card => card.Copy());

    public IEnumerable<QaUnitParam> Cards => cards.Values;

    public Actor TurnPlayer { get; } = data.turnPlayer;

    public int Turn { get; } = data.currentPlayer.turn;

    /// <summary>Before the first turn the opening hand is dealt, which puts everything right by itself.</summary>
    public bool IsInBattle { get; } = !data.manager.IsMarigan;

    public QaUnitParam Of(UnitParams unit) => cards[unit.GetUID()];

    /// <summary>Some records hold the engine's own units, which run ahead of what is shown.</summary>
    public QaUnitParam? Still(QaUnitParam? unit) => unit is not null && data.FindCard(unit.uid) == unit ? cards[unit.uid] : unit;
}
