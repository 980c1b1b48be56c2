using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// Plays a battle like somebody who has never seen one: acts only through the pointer, knows only what is lit, and drags and taps
/// alternately.
/// </summary>
sealed class Beginner(TourPlayer player) : BattlePart(new("Beginner", player.Stage.Root))
{
    /// <summary>Seconds between two touches.</summary>
    const float Pause = 0.35f;

    const string SkillMenu = "SceneGameMenuSkill/Button_Close";

    readonly Random random = new(1);
    readonly GameManager battle = player.Stage.Get<GameManager>();

    /// <summary>Units that couldn't act. They are tried again next turn.</summary>
    readonly HashSet<UnitParams> skippedUnits = [];

    UnitParams? touchedUnit;
    Routine? playing;
    BattleMoment? awaited;
    bool usesDrag;

    /// <summary>Timings of the battle so far.</summary>
    public BattleTimings Timings { get; } = new();

    /// <summary>Whether the battle is over, or was left. The next one gets a new beginner.</summary>
    public bool HasEnded => battle.IsGone || playing?.IsDone == true;

    /// <summary>Plays until the given moment, then pauses.</summary>
    public async Task PlayUntil(BattleMoment moment)
    {
        awaited = moment;
        playing ??= Run(Play);
        await player.Until(() => awaited is null || HasEnded, $"{moment} never came");
        if (awaited is not (null or BattleMoment.End))
            throw new Failure($"The battle ended before {moment} came.");
    }

    protected override void OnUpdate()
    {
        if (playing is not null && !HasEnded && InitializeDraw.CheckFinish() && BattleData.turnPlayer == BattleData.enemyActor)
            Timings.AddWait(BattleData.currentturn, Stage.Clock.Delta / Stage.Clock.Speed);
    }

    async Task Play()
    {
        BattleCommandManager.Played += Timings.AddDuration;
        await Until(() => InitializeDraw.CanMarkCards || InitializeDraw.CheckFinish());
        await Seconds(2);
        await PauseAt(BattleMoment.Opening);
        while (!GameManager.CheckFinishGame() && !GameManager.IsTutorial())
        {
            if (InitializeDraw.CanMarkCards)
                await Tap("Button_InitializeDrawAccept");
            else if (FindTappable(SkillMenu) is not null)
                await CloseSkills();
            else if (TargetUI.TapActive)
                await ChooseTargets();
            else if (FindTappable("Card_Cancel") is not null)
                await Tap(FindTappable("Card_Departure") is null ? "Card_Cancel" : "Card_Departure");
            else if (CanPlay)
                await Play(GetPlayableUnits().FirstOrDefault());
            await Seconds(Pause);
        }
    }

    /// <summary>Closes skills that opened by mistake, because a unit's panel covered the touched cell. That unit is skipped.</summary>
    async Task CloseSkills()
    {
        if (touchedUnit is not null)
            skippedUnits.Add(touchedUnit);
        await Tap(SkillMenu);
    }

    /// <summary>The button that ends the turn is visible only in the player's own turn.</summary>
    bool CanPlay => FindTappable("Button_TurnEnd") is not null;

    IEnumerable<UnitParams> GetPlayableUnits() => GameManager.GetMyParams().unitparams
        .Where(unit => !skippedUnits.Contains(unit) && (CanvasCardUI.MyHand.Contains(unit) ? unit.CheckUseCard() : FieldUnitCursor.IsStandHighlighted(unit)))
        .OrderBy(_ => random.Next());

    async Task Play(UnitParams? unit)
    {
        await PauseAt(BattleMoment.Turn);
        if (unit is null)
        {
            skippedUnits.Clear();
            await Tap("Button_TurnEnd");
            return;
        }
        skippedUnits.Add(unit);
        touchedUnit = unit;
        // These moments need a drag, and taps might beat the enemy before one is shown.
        usesDrag = awaited is BattleMoment.Carried or BattleMoment.Led or BattleMoment.Aimed || !usesDrag;
        var start = GetTapPosition(unit);
        await player.BeginPressAt(start);
        if (unit.IsSpell && usesDrag)
            await DragOverBoard();
        if (FindTarget() is not { } target)
        {
            await player.Release();
            return;
        }
        await PauseAt(BattleMoment.Chosen);
        skippedUnits.Remove(unit);
        if (usesDrag)
        {
            // A drag this short would count as a tap.
            if (Vector2.Distance(start, GetTapPosition(target)) <= BattleInput.DragThreshold)
                await player.MoveTo(start + new Vector2(0, 2 * BattleInput.DragThreshold));
            await player.MoveTo(GetTapPosition(target));
            await PauseAt(CanvasCardUI.MyHand.Contains(unit) ? BattleMoment.Carried
                : GameManager.GetAllUnitsPos(target) is null ? BattleMoment.Led : BattleMoment.Aimed);
            await player.Release();
            return;
        }
        await player.Release();
        await TapAt(GetTapPosition(target));
        await PauseAt(BattleMoment.Asked);
        await TapAt(GetTapPosition(target));
    }

    /// <summary>A treasure isn't played on a certain cell, but may light some up once it is over the board.</summary>
    async Task DragOverBoard()
    {
        await player.MoveTo(Vector2.Zero);
        if (!TargetUI.Candidates.Any())
            return;
        await player.MoveTo(GetTapPosition(TargetUI.Candidates.First()));
        await PauseAt(BattleMoment.Targets);
    }

    /// <summary>Any lit target will do.</summary>
    async Task ChooseTargets()
    {
        if (TargetUI.selectType != SelectType.Card)
        {
            await PauseAt(BattleMoment.Targets);
            foreach (var cell in TargetUI.Candidates.ToArray())
            {
                await TapAt(GetTapPosition(cell));
                if (TargetUI is { TapActive: true, selectType: SelectType.Field })
                {
                    await PauseAt(BattleMoment.Asked);
                    await TapAt(GetTapPosition(cell));
                }
                if (!TargetUI.TapActive)
                    return;
            }
            return;
        }
        await Seconds(1);
        await PauseAt(BattleMoment.Cards);
        await Tap("Button_TargetAccept");
    }

    /// <summary>A red cell if there is one, else the lit cell farthest ahead.</summary>
    Position? FindTarget()
    {
        var lit = GameManager.game.data.board.boardData.Select(cell => cell.pos).Where(BattleField.CheckMove).ToArray();
        return lit.Length == 0 ? null : lit.MaxBy(cell => (GameManager.GetAllUnitsPos(cell) is null ? 0 : 1000) + GetTapPosition(cell).Y);
    }

    /// <summary>Only the left part of a card is visible.</summary>
    Vector2 GetTapPosition(UnitParams unit) => CanvasCardUI.MyHand.Contains(unit)
        ? unit.GetView().Node.Bounds.Center - new Vector2(unit.GetView().Node.Bounds.Width / 4, 0)
        : GetTapPosition(unit.qaUnit.pos);

    Vector2 GetTapPosition(Position cell) => BattleField.GetField(cell)!.Node.Bounds.Center;

    /// <summary>Skips a missing button: a battle may end at any time.</summary>
    async Task Tap(string button)
    {
        if (FindTappable(button) is { } node)
            await TapAt(node.Bounds.Center);
    }

    async Task TapAt(Vector2 position)
    {
        await player.BeginPressAt(position);
        await player.Release();
    }

    /// <summary>The button, if nothing covers it.</summary>
    Node? FindTappable(string button) => new TourTarget(button).FindIn(Stage).FirstOrDefault(
        node => Stage.PaintOrder.HitTest(node.Bounds.Center)?.Node is { } hit && (hit == node || hit.IsDescendantOf(node)));

    async Task PauseAt(BattleMoment moment)
    {
        if (awaited != moment)
            return;
        awaited = null;
        await Until(() => awaited is not null);
    }
}

/// <summary>Moments of a battle at which a tour can pause.</summary>
enum BattleMoment
{
    /// <summary>The opening hand is dealt.</summary>
    Opening,

    /// <summary>The player is about to act, and touches nothing yet.</summary>
    Turn,

    /// <summary>A unit or card is chosen, and cells are lit.</summary>
    Chosen,

    /// <summary>A cell waits for the second tap.</summary>
    Asked,

    /// <summary>A card is held over a cell.</summary>
    Carried,

    /// <summary>A unit is held over a free cell.</summary>
    Led,

    /// <summary>A unit is held over an enemy.</summary>
    Aimed,

    /// <summary>A card asks for its targets.</summary>
    Targets,

    /// <summary>Cards are to be sorted.</summary>
    Cards,

    End,
}
