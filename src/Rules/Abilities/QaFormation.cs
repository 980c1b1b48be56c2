using System.Text;

namespace QaGameLib.BattleCore;

/// <summary>A formation that a card can call once its side's units are in place.</summary>
public sealed class QaFormation : QaAbilityBase
{
    public QaFormation(QaGameManager manager, QaUnitParam unit, int formationId, int level) : this(manager.master, formationId, level)
    {
        this.manager = manager;
        user = unit;
        coordinates = sdata.Coordinate(master, formationId, unit);
    }

    /// <summary>A formation for display only.</summary>
    public QaFormation(SDataPool master, int formationId, int level) : base(master)
    {
        sdata = master.Formation(formationId)
            ?? throw new InvalidDataException($"A card names formation {formationId}, which does not exist.");
        this.level = level;
        effects = [.. QaAbilityEffects.FollowChain(sdata, record => record.ID, record => master.Formation(record.next))
            .Select(record => new QaAbilityEffects(record, this))];
    }

    public Formation sdata { get; }

    /// <summary>A card must call its formations in the order of their levels.</summary>
    public int level { get; }
    public FormationCoordinate[] coordinates { get; } = [];
    public QaAbilityEffects[] effects { get; }

    /// <summary>The placements that are complete now. Petrified units do not count.</summary>
    public FormationCoordinate[] ActiveCoordinates()
    {
        Position[] occupied = [.. manager.data.players[user.owner].board.Where(unit => !unit.Sekizyo()).Select(unit => unit.pos)];
        return Array.FindAll(coordinates, placement => placement.IsActive(occupied));
    }

    public void Excute(int placementId, QaUnitParam triggerUnit)
    {
        if (Array.Find(coordinates, placement => placement.id == placementId) is not { pos.Length: > 0 } placement)
            return;
        Position[] cells = [.. placement.pos.Select(offset => triggerUnit.pos.Shift(offset, triggerUnit.owner))];
        foreach (var unit in manager.data.players[user.owner].board)
            if (cells.Contains(unit.pos))
                unit.StateDelete(StateId.Hukuhei, true);
        manager.AddTL(new(TL_Type.FORMATION_USER) { user = user.owner, what = sdata.ID, values = [new(user)] });
        fromPos = cells[0];
        deads = 0;
        foreach (var block in effects)
        {
            block.targetPosition = cells;
            block.Excute();
        }
    }

    public IStaticData[] Dependency() => [sdata, .. effects.SelectMany(block => block.effects).SelectMany(effect => effect.Dependency())];

    public void Hash(StringBuilder text) => text.Append(coordinates.Length).Append(level).Append(effects.Length);
}
