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

    readonly Random whims = new(1);
    readonly GameManager battle = player.Stage.One<GameManager>();

    /// <summary>Units that couldn't act. They are tried again next turn.</summary>
    readonly HashSet<UnitParams> useless = [];

    UnitParams? touched;
    Routine? playing;
    Moment? awaited;
    bool drags;

    /// <summary>Timings of the battle so far.</summary>
    public Tempo Tempo { get; } = new();

    /// <summary>Whether the battle is over, or was left. The next one gets a new beginner.</summary>
    public bool HasEnded => battle.IsGone || playing?.IsDone == true;

    /// <summary>Plays until the given moment, then pauses.</summary>
    public async Task PlayUntil(Moment moment)
    {
        awaited = moment;
        playing ??= Run(Play);
        await player.Until(() => awaited is null || HasEnded, $"{moment} never came");
        if (awaited is not (null or Moment.End))
            throw new Failure($"The battle ended before {moment} came.");
    }

    protected override void OnUpdate()
    {
        if (playing is not null && !HasEnded && InitializeDraw.CheckFinish() && BattleData.turnPlayer == BattleData.enemyActor)
            Tempo.Wait(BattleData.currentturn, Stage.Clock.Delta / Stage.Clock.Pace);
    }

    async Task Play()
    {
        BattleCommandManager.Shown += Tempo.Count;
        await Until(() => InitializeDraw.IsMarking || InitializeDraw.CheckFinish());
        await Seconds(2);
        await Reach(Moment.Opening);
        while (!GameManager.CheckFinishGame() && !GameManager.IsTutorial())
        {
            if (InitializeDraw.IsMarking)
                await Tap("Button_InitializeDrawAccept");
            else if (Sees(SkillMenu) is not null)
                await LeaveSkills();
            else if (TargetUI.TapActive)
                await Answer();
            else if (Sees("Card_Cancel") is not null)
                await Tap(Sees("Card_Departure") is null ? "Card_Cancel" : "Card_Departure");
            else if (CanPlay)
                await Play(Candidates().FirstOrDefault());
            await Seconds(Pause);
        }
    }

    /// <summary>Closes skills that opened by mistake, because a unit's panel covered the touched cell. That unit is skipped.</summary>
    async Task LeaveSkills()
    {
        if (touched is not null)
            useless.Add(touched);
        await Tap(SkillMenu);
    }

    /// <summary>The button that ends the turn is visible only in the player's own turn.</summary>
    bool CanPlay => Sees("Button_TurnEnd") is not null;

    IEnumerable<UnitParams> Candidates() => GameManager.GetMyParams().unitparams
        .Where(unit => !useless.Contains(unit) && (CanvasCardUI.GoUnitsB.Contains(unit) ? unit.CheckUseCard() : FieldUnitCursor.IsLit(unit)))
        .OrderBy(_ => whims.Next());

    async Task Play(UnitParams? unit)
    {
        await Reach(Moment.Turn);
        if (unit is null)
        {
            useless.Clear();
            await Tap("Button_TurnEnd");
            return;
        }
        useless.Add(unit);
        touched = unit;
        // These moments need a drag, and taps might beat the enemy before one is shown.
        drags = awaited is Moment.Carried or Moment.Led or Moment.Aimed || !drags;
        var start = PlaceOf(unit);
        await player.PressAt(start);
        if (unit.IsSpell && drags)
            await DropOnBoard();
        if (Choose() is not { } target)
        {
            await player.Release();
            return;
        }
        await Reach(Moment.Chosen);
        useless.Remove(unit);
        if (drags)
        {
            // A drag this short would count as a tap.
            if (Vector2.Distance(start, PlaceOf(target)) <= BattleInput.Trembling)
                await player.MoveTo(start + new Vector2(0, 2 * BattleInput.Trembling));
            await player.MoveTo(PlaceOf(target));
            await Reach(CanvasCardUI.GoUnitsB.Contains(unit) ? Moment.Carried : GameManager.GetAllUnitsPos(target) is null ? Moment.Led : Moment.Aimed);
            await player.Release();
            return;
        }
        await player.Release();
        await TapOn(PlaceOf(target));
        await Reach(Moment.Asked);
        await TapOn(PlaceOf(target));
    }

    /// <summary>A treasure isn't played on a certain cell, but may light some up once it is over the board.</summary>
    async Task DropOnBoard()
    {
        await player.MoveTo(Vector2.Zero);
        if (!TargetUI.Offered.Any())
            return;
        await player.MoveTo(PlaceOf(TargetUI.Offered.First()));
        await Reach(Moment.Targets);
    }

    /// <summary>Any lit target will do.</summary>
    async Task Answer()
    {
        if (TargetUI.selectType != SelectType.Card)
        {
            await Reach(Moment.Targets);
            foreach (var cell in TargetUI.Offered.ToArray())
            {
                await TapOn(PlaceOf(cell));
                if (TargetUI is { TapActive: true, selectType: SelectType.Field })
                {
                    await Reach(Moment.Asked);
                    await TapOn(PlaceOf(cell));
                }
                if (!TargetUI.TapActive)
                    return;
            }
            return;
        }
        await Seconds(1);
        await Reach(Moment.Cards);
        await Tap("Button_TargetAccept");
    }

    /// <summary>A red cell if there is one, else the lit cell farthest ahead.</summary>
    Position? Choose()
    {
        var lit = GameManager.game.data.board.boardData.Select(cell => cell.pos).Where(BattleField.CheckMove).ToArray();
        return lit.Length == 0 ? null : lit.MaxBy(cell => (GameManager.GetAllUnitsPos(cell) is null ? 0 : 1000) + PlaceOf(cell).Y);
    }

    /// <summary>Only the left part of a card is visible.</summary>
    Vector2 PlaceOf(UnitParams unit) => CanvasCardUI.GoUnitsB.Contains(unit)
        ? unit.Look().Node.Bounds.Center - new Vector2(unit.Look().Node.Bounds.Width / 4, 0)
        : PlaceOf(unit.qaUnit.pos);

    Vector2 PlaceOf(Position cell) => BattleField.GetField(cell)!.Node.Bounds.Center;

    /// <summary>Skips a missing button: a battle may end at any time.</summary>
    async Task Tap(string button)
    {
        if (Sees(button) is { } seen)
            await TapOn(seen.Bounds.Center);
    }

    async Task TapOn(Vector2 place)
    {
        await player.PressAt(place);
        await player.Release();
    }

    /// <summary>The button, if nothing covers it.</summary>
    Node? Sees(string button) => new TourTarget(button).On(Stage).FirstOrDefault(
        node => Stage.Painting.Hit(node.Bounds.Center)?.Node is { } hit && (hit == node || hit.IsBelow(node)));

    async Task Reach(Moment moment)
    {
        if (awaited != moment)
            return;
        awaited = null;
        await Until(() => awaited is not null);
    }
}

/// <summary>Moments of a battle at which a tour can pause.</summary>
enum Moment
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
