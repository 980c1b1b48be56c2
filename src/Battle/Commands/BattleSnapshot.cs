using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// The state of a battle after all records of an operation. The records themselves only tell how it came about, and hold units as they were
/// before they moved or fell.
/// </summary>
public sealed class BattleSnapshot(ManageData data)
{
    readonly Dictionary<int, QaUnitParam> cards = data.allCards.ToDictionary(static card => card.uid, static card => card.Copy());

    public IEnumerable<QaUnitParam> Cards => cards.Values;

    public Actor TurnPlayer { get; } = data.turnPlayer;

    public int Turn { get; } = data.currentPlayer.turn;

    /// <summary>False while the opening hands are dealt: that screen updates itself.</summary>
    public bool HasBattleBegun { get; } = !data.manager.IsMarigan;

    public QaUnitParam GetCard(UnitParams unit) => cards[unit.GetUID()];

    /// <summary>Replaces one of the engine's live units, which have run ahead, with its snapshot.</summary>
    public QaUnitParam? ToSnapshot(QaUnitParam? unit) => unit is not null && data.FindCard(unit.uid) == unit ? cards[unit.uid] : unit;
}
