namespace QaGameLib.BattleCore;

/// <summary>One placement of units for a formation, relative to the card that calls it.</summary>
public sealed class FormationCoordinate(QaUnitParam card, int formationId, int placementId, Position[] offsets)
{
    public QaUnitParam card { get; } = card;
    public int uid => card.uid;
    public int fid { get; } = formationId;
    public int id { get; } = placementId;

    /// <summary>Offsets from the card, as seen by <see cref="Actor.PLAYER"/>.</summary>
    public Position[] pos { get; } = offsets;

    /// <summary>The cells that must be occupied, given the card's current position.</summary>
    public IEnumerable<Position> Range() => card.Range(pos);

    /// <summary>Whether all these cells are occupied.</summary>
    public bool IsActive(IReadOnlyCollection<Position> unitPos) =>
        unitPos.Count >= pos.Length && Array.TrueForAll(pos, offset => unitPos.Contains(card.pos.Shift(offset, card.owner)));

    public Formation? Formation() => card.manager.master.Formation(fid);

    public override string ToString() => $"id={id}, uid={uid}, fid={fid}";
}
