using QaGameLib.BattleCore;

namespace Morvesk;

// The cells that a unit can reach, and where a card may be placed.
sealed partial class BattleField
{
    /// <summary>The targets of the current selection. They are kept when the lights go out.</summary>
    readonly Dictionary<Position, QaUnitRange> moveFields = [];

    /// <summary>Whether the selected unit or card may go there.</summary>
    public bool CheckMove(Position cell) => moveFields.ContainsKey(cell);

    /// <summary>What the selection would do there.</summary>
    public QaUnitRange CheckRange(Position cell) => moveFields.GetValueOrDefault(cell);

    public bool HasTargets => moveFields.Count > 0;

    public IEnumerable<Position> Targets => moveFields.Keys;

    public void ResetMoveFields() => moveFields.Clear();

    public void UpdateRenderRange(UnitParams unit, TileLayerLevel layer, bool onlyview, bool enemy, bool pre)
    {
        // Ranges of other units must not replace the player's targets.
        if (layer == TileLayerLevel.SelectUnit)
            moveFields.Clear();
        TileChangeOwner(unit, pre ? unit.previousPos : unit.qaUnit.pos, layer);
        if (!onlyview)
            ClosedPanelView.ResetView();
        var offset = pre ? unit.qaUnit.pos - unit.previousPos : default;
        // The engine reuses the list, and a forecast would overwrite it.
        foreach (var entry in unit.qaUnit.EnableRange().ToArray())
        {
            if (onlyview)
                SetTileColor(GetPreviewColour(unit, entry.type), entry.Pos - offset, layer);
            if (entry.status != RANGE_STATUS.ENABLE || entry.view == RANGE_VIEW.LOCK || unit.qaUnit.MustFightBefore(entry))
                continue;
            var isShot = entry.type is RANGE_TYPE.INDIRECT_ATTACK or RANGE_TYPE.MOVE_INDIRECT_ATTACK;
            var isAttack = isShot || entry.type == RANGE_TYPE.ATTACK;
            if (isAttack && !enemy && GameManager.GetAllUnitsPos(entry.Pos) is { IsHiddenEnemy: false } target)
                target.HitMarkActive(entry.view == RANGE_VIEW.TAUNT, isShot);
            if (onlyview || !isAttack && (entry.type != RANGE_TYPE.MOVE || entry.view != RANGE_VIEW.NORMAL))
                continue;
            SetTileColor(isAttack ? TileColor.COLOR_ATTACK : TileColor.COLOR_MOVE, entry.Pos, layer);
            // Of several actions, the forecast shows the first.
            moveFields.TryAdd(entry.Pos, entry);
        }
        if (onlyview)
            return;
        ClosedPanelView.SetView(unit.qaUnit);
        PPBonus.SetView(unit.qaUnit, moveFields.Where(entry => entry.Value.type == RANGE_TYPE.MOVE).Select(entry => entry.Key));
    }

    /// <summary>Lights the cells where a side may place a card.</summary>
    public void GetDepartureField(Actor side, TileLayerLevel level)
    {
        moveFields.Clear();
        foreach (var cell in GameManager.PlayerParams(side).Player.PutSpaces())
        {
            moveFields[cell] = default;
            SetTileColor(TileColor.COLOR_MOVE, cell, level);
        }
    }

    public void TileChangeOwner(UnitParams unit, Position cell, TileLayerLevel layer) =>
        SetTileColor(unit.Owner == MySide ? TileColor.COLOR_PLAYER : TileColor.COLOR_ENEMY, cell, layer);

    public void ClearRangeMark()
    {
        foreach (var unit in GameManager.GetUnitsOnField())
            unit.ClearHitMark();
    }

    /// <summary>Lights the cells that a card's ability would hit if it were placed there.</summary>
    public void RenderAbilityPosition(Position target, UnitParams unit)
    {
        if (CheckMove(target) && unit.qaUnit.HasAbilityRange())
            Highlight(unit.qaUnit.AbilityPosition(target));
    }

    /// <summary>The same for a treasure that is played on a cell.</summary>
    public void RenderAbilityPositionFieldTarget(Position target, UnitParams unit) =>
        Highlight(unit.qaUnit.HasAbilityRangeFieldTarget() ? unit.qaUnit.AbilityPositionFieldTarget(target) : [target]);

    /// <summary>Shows the shape of a formation.</summary>
    public void FormationTile(FormationCoordinate formation)
    {
        var owner = GameManager.GetAllUnitParamID(formation.uid)?.qaUnit.pos;
        foreach (var cell in formation.Range())
            SetTileColor(cell == owner ? TileColor.COLOR_FORMATION_LEADER : TileColor.COLOR_FORMATION_SUB, cell, TileLayerLevel.SelectUnit);
    }

    void Highlight(IEnumerable<Position> cells)
    {
        foreach (var cell in cells)
            SetTileColor(TileColor.COLOR_ATTACK, cell, TileLayerLevel.SelectUnit);
    }

    TileColor GetPreviewColour(UnitParams unit, RANGE_TYPE type) =>
        unit.Owner != MySide ? TileColor.COLOR_ATTACK
        : type >= RANGE_TYPE.INDIRECT ? TileColor.COLOR_FRONT
        : TileColor.COLOR_MOVE;
}
