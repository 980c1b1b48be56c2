using System.Numerics;

namespace Morvesk;

/// <summary>
/// Lets the player sort cards: those in the upper row are kept, those in the lower one discarded. Cards are dragged to the other row, or tapped.
/// The text below describes the card touched last.
/// </summary>
sealed class CardChoice : BattlePart
{
    const float KeepY = 134, DiscardY = -86, AcceptY = -246, RowHeight = 176, Step = 136, Scale = 1.6f, MoveSeconds = 0.25f;

    readonly ChoiceScreen screen;
    readonly UnitParams[] units;
    readonly HashSet<UnitParams> discarded = [];
    readonly Dictionary<UnitParams, Tween> tweens = [];
    readonly Text name, skills;
    UnitParams? dragged, lastRead;
    bool hasMoved, wasRead;

    /// <param name="cards">The parent of the cards until they are moved on.</param>
    public CardChoice(ChoiceScreen screen, Node cards, IEnumerable<UnitParams> units, Action accept) : base(new("CardChoice", screen.Node))
    {
        (this.screen, this.units) = (screen, [.. units]);
        AddRow("To your hand", KeepY);
        AddRow("Discard", DiscardY);
        Node.GoldButton("Button_TargetAccept", "Done", "check", accept).Node.Position = new(0, AcceptY);
        var box = Node.Box(616, 184, "Reading");
        box.Position = new(0, -424);
        var board = box.Board();
        name = board.Label("Tap a card to read it. Tap again to move it.", 24).FitWidth(560).At(Anchor.Top, 0, 0);
        skills = board.Paragraph("", 560, 21).At(Anchor.Top, 0, -38);
        screen.Open(TaskText, canCancel: false);
        foreach (var unit in this.units)
        {
            var card = unit.GetView().Node;
            card.SetParent(cards, keepWorldTransform: true);
            card.Active = true;
            unit.ViewCard(true);
            unit.SetCardBackFace(false);
            card.RotateTo(default, MoveSeconds);
            card.ScaleTo(Scale, MoveSeconds);
            MoveToRow(unit);
        }
    }

    string TaskText => GetGameText("TARGET_TRASH_CARD", discarded.Count);

    /// <param name="all">Whether to keep all cards.</param>
    public short[] GetKeptIds(bool all) => [.. units.Where(unit => all || !discarded.Contains(unit)).Select(unit => (short)unit.GetUID())];

    /// <summary>The first tap on a card describes it, the next one moves it to the other row.</summary>
    public void Tap(Node element)
    {
        if (dragged is not null || FindCard(element) is not { } unit)
            return;
        if (!ShowDescription(unit))
            Sort(unit, isDiscarded: !discarded.Contains(unit));
    }

    public void OnBeginDrag(Node element)
    {
        (dragged, hasMoved) = (FindCard(element), false);
        if (dragged is null)
            return;
        tweens[dragged].Kill();
        dragged.GetView().Node.MoveToFront();
        wasRead = !ShowDescription(dragged);
    }

    public void OnDrag(Pointer pointer)
    {
        hasMoved |= Vector2.Distance(pointer.Point, pointer.PressPoint) > BattleInput.DragThreshold;
        dragged?.GetView().Node.Position = pointer.Point;
    }

    /// <summary>Moves the card to the nearer row; half-way, to the lower one. A tap with a trembling finger is still a tap.</summary>
    public void OnEndDrag()
    {
        if (dragged is { } unit)
            Sort(unit, isDiscarded: hasMoved ? unit.GetView().Node.Position.Y <= (KeepY + DiscardY) / 2 : discarded.Contains(unit) != wasRead);
        dragged = null;
    }

    protected override void OnDestroy()
    {
        foreach (var unit in units)
            unit.SetCardChange(false);
    }

    UnitParams? FindCard(Node element) => element.GetInParents<UnitView>()?.Unit is { } unit && units.Contains(unit) ? unit : null;

    /// <returns>Whether the card's text was not open yet.</returns>
    bool ShowDescription(UnitParams unit)
    {
        if (lastRead == unit)
            return false;
        lastRead = unit;
        name.Value = unit.GetCardData().name;
        skills.Value = string.Join('\n', CardPage.Of(unit.qaUnit, GameManager.game.master).Where(page => page.IsSkill).Select(page => page.Text));
        return true;
    }

    void Sort(UnitParams unit, bool isDiscarded)
    {
        SoundManager.PlaySE(SE.SlideCard);
        if (isDiscarded)
            discarded.Add(unit);
        else
            discarded.Remove(unit);
        unit.SetCardChange(isDiscarded);
        screen.SetTask(TaskText);
        MoveToRow(unit);
    }

    void MoveToRow(UnitParams unit)
    {
        var column = Array.IndexOf(units, unit) - (units.Length - 1) / 2f;
        tweens[unit] = unit.GetView().Node.Move(new(column * Step, discarded.Contains(unit) ? DiscardY : KeepY), MoveSeconds, Ease.OutCirc);
    }

    void AddRow(string caption, float y)
    {
        var row = Node.Box(616, RowHeight, caption);
        row.Position = new(0, y);
        row.Tray();
        row.Heading(caption).Node.Position = new(0, RowHeight / 2 + 20);
    }
}
