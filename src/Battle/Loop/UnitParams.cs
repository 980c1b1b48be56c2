using System.Numerics;
using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>
/// One card of the battle on this device, whatever its zone, as far as it has been shown to the player. It makes no decisions, and tells
/// its <see cref="View"/> how to look.
/// </summary>
public sealed class UnitParams(QaUnitParam unit, Model? model, BattleData battle)
{
    UNIT_STATUS zone = unit.status;
    QaUnitParam actions = unit.Copy();
    bool canUseCard;

    /// <summary>The engine's unit. It is ahead of what is shown, so use it only to check what the player may do now.</summary>
    public QaUnitParam qaUnit { get; private set; } = unit;

    /// <summary>The last record of the unit that has been shown: its numbers, states and side.</summary>
    public QaUnitParam ShownRecord { get; private set; } = unit.Copy();

    public IUnitView View { get; internal set; } = null!;

    /// <summary>The data of its figure. Treasures have none.</summary>
    public Model? model { get; } = model;

    /// <summary>The cell on which the figure is currently shown.</summary>
    public Position previousPos { get; set; } = unit.pos;

    /// <summary>Whether the figure is visible on the board.</summary>
    public bool IsModelVisible { get; private set; }

    /// <summary>Whether the figure shows numbers and signs.</summary>
    public bool IsOnBoard => zone == UNIT_STATUS.FIELD;

    /// <summary>Whether it has fallen, but still lies there.</summary>
    public bool IsDying { get; set; }

    public int PreviousHP { get; private set; } = unit.HP();
    public int NowHP => ShownRecord.HP();

    public void SetQaUnit(QaUnitParam unit) => qaUnit = unit;

    public int GetUID() => qaUnit.uid;
    public Card GetCardData() => qaUnit.sdata;

    /// <summary>The side that commands it.</summary>
    public Actor Owner => ShownRecord.owner;

    /// <summary>The zone in which the player sees it. A card moving between two zones is in none.</summary>
    public UNIT_STATUS GetUnitStatus() => zone;
    public Position GetCurrentPosition() => previousPos;
    public bool CheckPosition(Position cell) => previousPos == cell;

    /// <summary>Whether no move is left in this turn.</summary>
    public bool GetFinishTurn() => actions.actCnt == 0;

    /// <summary>Whether no attack is left.</summary>
    public bool GetAttackTurn() => actions.atkCnt == 0;

    /// <summary>Whether no shot is left.</summary>
    public bool GetFinishRangeAttack() => actions.indirectAtkCnt == 0;

    public bool GetFinishAction() => GetFinishTurn() && GetAttackTurn() && GetFinishRangeAttack();

    /// <summary>Whether it can attack an enemy now. Some units can still strike or shoot when they can no longer move.</summary>
    public bool CanAttack() => qaUnit.IsActiveAction() && qaUnit.EnableRange().Any(entry =>
        entry is { status: RANGE_STATUS.ENABLE, type: RANGE_TYPE.ATTACK or RANGE_TYPE.INDIRECT_ATTACK or RANGE_TYPE.MOVE_INDIRECT_ATTACK }
        && !qaUnit.MustFightBefore(entry));

    public bool IsSpell => qaUnit.IsSpell();

    /// <summary>An opponent's unit in ambush, which nothing may reveal.</summary>
    public bool IsHiddenEnemy => IsHiddenEnemyIn(ShownRecord);

    /// <summary>The same at the time of the record.</summary>
    public bool IsHiddenEnemyIn(QaUnitParam record) => record.owner == battle.enemyActor && record.Hukuhei();

    /// <summary>Whether it could be played at the last check.</summary>
    public bool CheckUseCard() => canUseCard;

    /// <summary>Whether a cell is free for it. The engine checks that only when it is played.</summary>
    public bool HasFreeCell() => IsSpell || qaUnit.manager.data.players[qaUnit.owner].PutSpaces().Length > 0;

    /// <summary>Whether it can be played now, leaving aside whose turn it is.</summary>
    public bool CanBePlayed() => qaUnit.CheckUseCard() == Playability.Playable && HasFreeCell();

    public void ResetUseCard() => canUseCard = false;

    public void UpdateCost()
    {
        if (zone != UNIT_STATUS.HAND)
            return;
        canUseCard = CanBePlayed();
        var isOwnersTurn = battle.isTurnEnd && battle.turnPlayer == Owner;
        View.ViewCursor(isOwnersTurn && canUseCard, isDimmed: isOwnersTurn && !canUseCard);
    }

    /// <summary>Updates the unit to a record.</summary>
    public void UpdateParam(QaUnitParam record)
    {
        (PreviousHP, ShownRecord, actions) = (NowHP, record, record);
        View.UpdateParam(record);
    }

    /// <summary>Lets the unit act again, as often as the record says.</summary>
    public void RestoreActions(QaUnitParam record) => actions = record;

    /// <summary>Moves the card to another zone.</summary>
    public void SetUnitStatus(UNIT_STATUS status)
    {
        zone = status;
        View.SetUnitStatus(status);
        if (status == UNIT_STATUS.FIELD && IsHiddenEnemy)
            ViewModel(false);
        if (status == UNIT_STATUS.DESTROY)
            ViewCard(false);
        if (status == UNIT_STATUS.RETURN)
            ViewCard(true);
    }

    public void ViewModel(bool show)
    {
        IsModelVisible = show;
        View.ViewModel(show);
    }

    public void ViewCard(bool show) => View.ViewCard(show);
    public void SetCardBackFace(bool back) => View.SetCardBackFace(back);
    public void SetCardChange(bool on) => View.SetCardChange(on);
    public void ViewParams(bool hand) => View.ViewParams(hand);
    public void ViewCursor(bool show) => View.ViewCursor(show);
    public void ModelChangeColor(Vector4 colour) => View.ModelChangeColor(colour);

    /// <summary>Greys the figure if it can do nothing more in this turn. Some may act again later.</summary>
    public void UpdateTint()
    {
        var isFinished = GetFinishAction() && battle.isTurnEnd && battle.turnPlayer == Owner;
        ModelChangeColor(isFinished ? DefineColor.UNIT_PRE_ACTION : DefineColor.UNIT_POSS_ACTION);
    }

    // The figure's marks, signs and numbers are visible only on the board.

    public void HitMarkActive(bool taunt, bool range) => ShowOnBoard(view => view.HitMarkActive(taunt, range));
    public void ClearHitMark() => ShowOnBoard(view => view.ClearHitMark());
    public void StateActive(bool on, UnitValue value) => ShowOnBoard(view => view.StateActive(on, value));
    public void ViewStateText(AbilityContents state) => ShowOnBoard(view => view.ViewStateText(state));
    public void AddStateEffect(int id, string effect, bool on) => ShowOnBoard(view => view.AddStateEffect(id, effect, on));
    public void DestroyStateEffect(int id) => ShowOnBoard(view => view.DestroyStateEffect(id));
    public void DamageScale() => ShowOnBoard(view => view.DamageScale());

    public override string ToString() => $"{GetCardData().name} {GetUID()}";

    void ShowOnBoard(Action<IUnitView> show)
    {
        if (IsOnBoard)
            show(View);
    }
}
