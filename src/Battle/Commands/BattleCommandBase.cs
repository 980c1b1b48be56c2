using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>
/// Shows one record of the battle. The loop waits until <see cref="LogCoroutineCommand"/> has ended before it plays the next one; what is
/// started with <c>Run</c> and not awaited goes on beside it.
/// </summary>
/// <remarks>It belongs to the node of the battle, and with it everything that it has started.</remarks>
public abstract class BattleCommandBase(Node node) : BattleComponent(node)
{
    QaTimeline tl = null!;

    public TL_Type type => tl.type;

    /// <summary>The side that acts. The record of the end names the winner.</summary>
    public Actor actor => tl.user;

    /// <summary>What it means depends on the kind: an effect, a state, a row, a code.</summary>
    public int param => tl.what;

    public int sid => tl.sid;
    public string uid => tl.uid;
    public byte[] pp => tl.pp;
    public QaTimeline Record => tl;

    public List<UnitValue> unitValue { get; } = [];

    /// <summary>How everything stands after the operation to which the record belongs.</summary>
    public Outcome Outcome { get; private set; } = null!;

    /// <summary>With it the operation has been told.</summary>
    public bool IsLast { get; set; }

    /// <summary>The opponent takes a card into his hand that only he has seen. It must not be named.</summary>
    public bool IsSecret { get; private set; }

    /// <summary>Whether it is the side of this device that acts.</summary>
    protected bool IsMine => actor == BattleData.myActor;

    /// <summary>A puzzle is over with the player's turn. That of his opponent only ends, and nobody needs to see it.</summary>
    protected bool IsPuzzleOpponent => !IsMine && BattleSettings.battle_type == BattleKind.PUZZLE;

    /// <summary>The units of all values that have one.</summary>
    protected IEnumerable<UnitParams> Units => unitValue.Select(value => value.unit).OfType<UnitParams>();

    public abstract Task LogCoroutineCommand();

    internal void SetData(QaTimeline line, Outcome outcome)
    {
        (tl, Outcome) = (line, outcome);
        foreach (var value in line.values)
            value.units = outcome.Still(value.units);
        unitValue.AddRange(line.values.Select(value => new UnitValue(value, GameManager.GetAllUnitParamID(value.units))));
    }

    /// <summary>Finds units that an earlier command has made since.</summary>
    internal void SetUnit()
    {
        foreach (var value in unitValue)
        {
            value.unit ??= GameManager.GetAllUnitParamID(value.value.units);
            // Whoever hides as he is played is hidden from his first record on.
            if (value.unit is { IsShown: false } unit && unit.IsHiddenRecord(Outcome.Of(unit)))
                value.value.units = Outcome.Of(unit);
        }
        IsSecret = type == TL_Type.HAND_RETURN
            && Units.Any(unit => unit.IsHidden || unit.GetUnitStatus() == UNIT_STATUS.SELECT && unit.Owner == BattleData.enemyActor);
    }

    /// <summary>After a failure: what the command leaves undone must not mislead the player or lock him out.</summary>
    internal void Recover()
    {
        UpdateParams();
        BringBack();
        GameLock.ReleaseMask();
    }

    /// <summary>Whatever was put away for a show that has not come to its end.</summary>
    void BringBack()
    {
        CutsceneAnimator.SkipMask(false);
        FormationWindow.FormationActive = false;
        DraggingUnit.ActiveCursor = false;
        CameraUtil.Active3DCamera(true);
        CameraUtil.ActiveUICamera(true);
        // The opening brings the rest, and the end takes it away for good.
        if (!GameUI.IsMenuEnable)
            return;
        GameUI.ViewUnitStatus(true);
        GameUI.FadeUnitPanel(true);
        _ = Run(() => GameUI.ViewUI(true, VIEW_UI.ALL));
    }

    /// <summary>Shows the numbers of every snapshot.</summary>
    protected void UpdateParams()
    {
        foreach (var value in unitValue)
        {
            if (value.value.units is { } record)
                value.unit?.UpdateParam(record);
        }
    }

    protected AbilityContents? StateOf(int id) => Array.Find(SD.sd_AbilityContents, row => row.ID == id);

    /// <summary>Brings the signs of all states that the units carry.</summary>
    protected async Task LoadStateIcons()
    {
        foreach (var state in unitValue.SelectMany(value => value.value.units?.states.Select(each => each.contents) ?? []).Distinct())
            await LoadGameResources.LoadStateIcon(state);
    }

}
