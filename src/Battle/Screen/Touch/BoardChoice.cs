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
    readonly Position place;
    readonly int ability, number;
    readonly Dictionary<Position, TargetLight> lights = [];
    readonly LiftedUnit[] units;
    readonly List<Position> chosen = [];
    Position? shown;

    /// <param name="place">Where the card will be placed.</param>
    public BoardChoice(ChoiceScreen screen, UnitParams card, Position place, QaAbility ability, Position[] offered)
        : base(new("BoardChoice", screen.Node))
    {
        (this.screen, this.card, this.place, this.ability) = (screen, card, place, ability.sd.ID);
        Type = ability.Targets().Length > 0 ? SelectType.Unit : SelectType.Field;
        number = Math.Min(ability.SelectNum(), offered.Length);
        foreach (var cell in offered)
            lights[cell] = new(BattleField.GetField(cell)!);
        units = [.. GameManager.UnitsOnField().Where(unit => !unit.IsHidden)
            .Select(unit => new LiftedUnit(unit, FieldUnitCursor.StandOf(unit), unit.qaUnit.IsAlive && Offers(unit.qaUnit.pos)))];
        screen.Open(Task, canLeave: !GameManager.IsTutorial(), ability.Description());
    }

    public SelectType Type { get; }

    string Task => Game(Type == SelectType.Unit ? "TARGET_SELECT_UNIT" : "TARGET_SELECT_PANEL", number - chosen.Count);

    /// <summary>The cells that can be chosen, without revealing units in ambush.</summary>
    public static Position[] Of(QaAbility ability)
    {
        var side = ability.user.owner;
        var units = ability.Targets();
        return units.Length > 0
            ? [.. units.Where(unit => unit.owner == side || !unit.Hukuhei()).Select(unit => unit.pos)]
            : [.. ability.MassTargets().Select(cell => cell.pos)];
    }

    public IEnumerable<Position> Offered => lights.Keys;

    public bool Offers(Position cell) => lights.ContainsKey(cell);

    public void Hover(Position? cell)
    {
        if (Type == SelectType.Field && cell is { } target && Offers(target))
            Preview(target);
        else
            PointAt(cell);
    }

    /// <returns>The operation, once the choice is complete.</returns>
    public OpUseCard? Choose(Position cell)
    {
        SoundManager.PlaySE(SE.Touch);
        if (Type == SelectType.Field && shown != cell)
        {
            Preview(cell);
            DraggingUnit.TapCursor(cell);
            return null;
        }
        if (!chosen.Remove(cell))
            chosen.Add(cell);
        lights[cell].IsChosen = chosen.Contains(cell);
        screen.SetTask(Task);
        return chosen.Count < number ? null : new(card.GetUID(), place, Type == SelectType.Unit
            ? new(ability, [.. chosen.Select(cell => (short)GameManager.game.data.FindCard(cell)!.uid)])
            : new(ability, [.. chosen]));
    }

    protected override void OnDestroy()
    {
        foreach (var light in lights.Values)
            light.Destroy();
        foreach (var unit in units)
            unit.Return();
        BattleField.ClearField(TileLayerLevel.SelectUnit);
        DraggingUnit.TapCursorRelease();
    }

    void PointAt(Position? cell)
    {
        foreach (var (place, light) in lights)
            light.IsPointedAt = place == cell;
    }

    void Preview(Position cell)
    {
        shown = cell;
        BattleField.ClearField(TileLayerLevel.SelectUnit);
        BattleField.RenderAbilityPositionFieldTarget(cell, card);
        PointAt(cell);
    }
}
