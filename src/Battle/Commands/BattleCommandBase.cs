using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>
/// Shows one record of the battle. The loop waits until <see cref="LogCoroutineCommand"/> has ended before it plays the next one; tasks
/// started with <c>Run</c> and not awaited run in parallel.
/// </summary>
/// <remarks>The command and every task that it starts live on the battle's node.</remarks>
public abstract class BattleCommandBase(Node node) : BattleComponent(node)
{
    QaTimeline tl = null!;

    public TL_Type type => tl.type;

    /// <summary>The side that acts; in the final record, the winner.</summary>
    public Actor actor => tl.user;

    /// <summary>Its meaning depends on the type of record: an effect, a state, a row, a code.</summary>
    public int param => tl.what;

    public int sid => tl.sid;
    public string uid => tl.uid;
    public byte[] pp => tl.pp;
    public QaTimeline Record => tl;

    public List<UnitValue> unitValue { get; } = [];

    /// <summary>The state of the battle after the operation to which the record belongs.</summary>
    public BattleSnapshot SnapshotAfterOperation { get; private set; } = null!;

    public bool NeedsScreenSync { get; set; }

    /// <summary>Whether the opponent's hand gains a card that only they know. It must not be named.</summary>
    public bool ReturnsSecretCardToHand { get; private set; }

    /// <summary>Whether the local player's side acts.</summary>
    protected bool IsMine => actor == BattleData.myActor;

    /// <summary>A puzzle is decided in the player's turn, so the opponent's is not shown.</summary>
    protected bool IsByPuzzleOpponent => !IsMine && BattleSettings.battle_type == BattleKind.PUZZLE;

    /// <summary>All units in the record.</summary>
    protected IEnumerable<UnitParams> Units => unitValue.Select(value => value.unit).OfType<UnitParams>();

    public abstract Task LogCoroutineCommand();

    internal void SetData(QaTimeline line, BattleSnapshot snapshot)
    {
        (tl, SnapshotAfterOperation) = (line, snapshot);
        foreach (var value in line.values)
            value.units = snapshot.ToSnapshot(value.units);
        unitValue.AddRange(line.values.Select(value => new UnitValue(value, GameManager.GetAllUnitParamID(value.units))));
    }

    /// <summary>Looks up units that earlier commands have just created.</summary>
    internal void SetUnit()
    {
        foreach (var value in unitValue)
        {
            value.unit ??= GameManager.GetAllUnitParamID(value.value.units);
            // A unit that hides as soon as it is played is hidden from its first record on.
            if (value.unit is { IsModelVisible: false } unit && unit.IsHiddenEnemyIn(SnapshotAfterOperation.GetCard(unit)))
                value.value.units = SnapshotAfterOperation.GetCard(unit);
        }
        ReturnsSecretCardToHand = type == TL_Type.HAND_RETURN
            && Units.Any(unit => unit.IsHiddenEnemy || unit.GetUnitStatus() == UNIT_STATUS.SELECT && unit.Owner == BattleData.enemyActor);
    }

    /// <summary>Cleans up after a failed command, so that it neither misleads the player nor locks them out.</summary>
    internal void CleanUpAfterError()
    {
        UpdateUnits();
        RestoreScreen();
        GameLock.ReleaseMask();
    }

    /// <summary>Restores whatever was hidden for a show that never finished.</summary>
    void RestoreScreen()
    {
        CutsceneAnimator.SkipMask(false);
        FormationWindow.FormationActive = false;
        DraggingUnit.ActiveCursor = false;
        CameraUtil.Active3DCamera(true);
        CameraUtil.ActiveUICamera(true);
        // The opening shows the rest, and the end hides it for good.
        if (!GameUI.IsMenuEnable)
            return;
        GameUI.ViewUnitStatus(true);
        GameUI.SetUnitPanelVisible(true);
        _ = Run(() => GameUI.ViewUI(true, VIEW_UI.ALL));
    }

    /// <summary>Updates all units in the record to their snapshots.</summary>
    protected void UpdateUnits()
    {
        foreach (var value in unitValue)
        {
            if (value.value.units is { } record)
                value.unit?.UpdateParam(record);
        }
    }

    protected AbilityContents? FindStateData(int id) => Array.Find(SD.sd_AbilityContents, row => row.ID == id);

    /// <summary>Loads the icons of all states that the units have.</summary>
    protected async Task LoadStateIcons()
    {
        foreach (var state in unitValue.SelectMany(value => value.value.units?.states.Select(each => each.contents) ?? []).Distinct())
            await LoadGameResources.LoadStateIcon(state);
    }

}
