using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// Targets on the board. Units are chosen by one tap. For a cell, the first tap shows what would be hit, and the second one chooses it. If
/// there are fewer targets than the card asks for, all of them are enough.
/// </summary>
sealed class BoardChoice : BattlePart
{
    readonly ChoiceScreen screen;
    readonly UnitParams card;
    readonly Position position;
    readonly int ability, number;
    readonly Dictionary<Position, TargetHighlight> highlights = [];
    readonly LiftedUnit[] units;
    readonly List<Position> chosen = [];
    Position? shown;

    /// <param name="position">Where the card will be placed.</param>
    public BoardChoice(ChoiceScreen screen, UnitParams card, Position position, QaAbility ability, Position[] candidates)
        : base(new("BoardChoice", screen.Node))
    {
        (this.screen, this.card, this.position, this.ability) = (screen, card, position, ability.sd.ID);
        Type = ability.Targets().Length > 0 ? SelectType.Unit : SelectType.Field;
        number = Math.Min(ability.SelectNum(), candidates.Length);
        foreach (var cell in candidates)
            highlights[cell] = new(BattleField.GetField(cell)!);
        units = [.. GameManager.GetUnitsOnField().Where(unit => !unit.IsHiddenEnemy)
            .Select(unit => new LiftedUnit(unit, FieldUnitCursor.FindStand(unit), unit.qaUnit.IsAliveOnBoard && IsCandidate(unit.qaUnit.pos)))];
        screen.Open(TaskText, canCancel: !GameManager.IsTutorial(), ability.Description());
    }

    public SelectType Type { get; }

    string TaskText => GetGameText(Type == SelectType.Unit ? "TARGET_SELECT_UNIT" : "TARGET_SELECT_PANEL", number - chosen.Count);

    /// <summary>The cells that can be chosen, without revealing units in ambush.</summary>
    public static Position[] FindCandidates(QaAbility ability)
    {
        var side = ability.user.owner;
        var units = ability.Targets();
        return units.Length > 0
            ? [.. units.Where(unit => unit.owner == side || !unit.Hukuhei()).Select(unit => unit.pos)]
            : [.. ability.MassTargets().Select(cell => cell.pos)];
    }

    public IEnumerable<Position> Candidates => highlights.Keys;

    public bool IsCandidate(Position cell) => highlights.ContainsKey(cell);

    public void Hover(Position? cell)
    {
        if (Type == SelectType.Field && cell is { } target && IsCandidate(target))
            Preview(target);
        else
            PointAt(cell);
    }

    /// <summary>Chooses a unit at once, but only previews a cell that isn't previewed yet. Choosing a target again takes it back.</summary>
    /// <returns>The operation, once the choice is complete.</returns>
    public OpUseCard? Choose(Position candidate)
    {
        SoundManager.PlaySE(SE.Touch);
        if (Type == SelectType.Field && shown != candidate)
        {
            Preview(candidate);
            DraggingUnit.TapCursor(candidate);
            return null;
        }
        if (!chosen.Remove(candidate))
            chosen.Add(candidate);
        highlights[candidate].IsChosen = chosen.Contains(candidate);
        screen.SetTask(TaskText);
        return chosen.Count < number ? null : new(card.GetUID(), position, Type == SelectType.Unit
            ? new(ability, [.. chosen.Select(cell => (short)GameManager.game.data.FindCard(cell)!.uid)])
            : new(ability, [.. chosen]));
    }

    protected override void OnDestroy()
    {
        foreach (var highlight in highlights.Values)
            highlight.Destroy();
        foreach (var unit in units)
            unit.Restore();
        BattleField.ClearField(TileLayerLevel.SelectUnit);
        DraggingUnit.TapCursorRelease();
    }

    void PointAt(Position? cell)
    {
        foreach (var (target, highlight) in highlights)
            highlight.IsHovered = target == cell;
    }

    void Preview(Position cell)
    {
        shown = cell;
        BattleField.ClearField(TileLayerLevel.SelectUnit);
        BattleField.RenderAbilityPositionFieldTarget(cell, card);
        PointAt(cell);
    }
}
