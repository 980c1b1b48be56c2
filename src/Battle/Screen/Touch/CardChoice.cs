using System.Numerics;

namespace Morvesk;

/// <summary>
/// Lets the player sort cards: those in the upper row are kept, those in the lower one discarded. Cards are dragged to the other row, or tapped.
/// The text below describes the card touched last.
/// </summary>
sealed class CardChoice : BattlePart
{
    const float KeepHeight = 134, ChangeHeight = -86, AcceptHeight = -246, RowHeight = 176, Step = 136, Scale = 1.6f, Seconds = 0.25f;

    readonly ChoiceScreen screen;
    readonly UnitParams[] units;
    readonly HashSet<UnitParams> away = [];
    readonly Dictionary<UnitParams, Tween> ways = [];
    readonly Text name, skills;
    UnitParams? dragged, lastRead;
    bool isFar, wasRead;

    /// <param name="cards">The parent of the cards until they are moved on.</param>
    public CardChoice(ChoiceScreen screen, Node cards, IEnumerable<UnitParams> units, Action accept) : base(new("CardChoice", screen.Node))
    {
        (this.screen, this.units) = (screen, [.. units]);
        Row("To your hand", KeepHeight);
        Row("Discard", ChangeHeight);
        Node.GoldButton("Button_TargetAccept", "Done", "check", accept).Node.Position = new(0, AcceptHeight);
        var place = Node.Place(616, 184, "Reading");
        place.Position = new(0, -424);
        var board = place.Board();
        name = board.Label("Tap a card to read it. Tap again to move it.", 24).Within(560).At(Anchor.Top, 0, 0);
        skills = board.Sentence("", 560, 21).At(Anchor.Top, 0, -38);
        screen.Open(Task, canLeave: false);
        foreach (var unit in this.units)
        {
            var card = unit.Look().Node;
            card.MoveTo(cards, keepPlace: true);
            card.Active = true;
            unit.ViewCard(true);
            unit.SetCardBackFace(false);
            card.Turn(default, Seconds);
            card.Grow(Scale, Seconds);
            Lay(unit);
        }
    }

    string Task => Game("TARGET_TRASH_CARD", away.Count);

    /// <param name="all">Whether to keep all cards.</param>
    public short[] Kept(bool all) => [.. units.Where(unit => all || !away.Contains(unit)).Select(unit => (short)unit.GetUID())];

    /// <summary>Moves a card to the other row.</summary>
    public void Tap(Node element)
    {
        if (dragged is not null || CardOf(element) is not { } unit)
            return;
        if (!Read(unit))
            Sort(unit, isAway: !away.Contains(unit));
    }

    public void OnBeginDrag(Node element)
    {
        (dragged, isFar) = (CardOf(element), false);
        if (dragged is null)
            return;
        ways[dragged].Kill();
        dragged.Look().Node.MoveToFront();
        wasRead = !Read(dragged);
    }

    public void OnDrag(Pointer pointer)
    {
        isFar |= Vector2.Distance(pointer.Point, pointer.PressPoint) > BattleInput.Trembling;
        dragged?.Look().Node.Position = pointer.Point;
    }

    /// <summary>Moves the card to the nearer row; half-way, to the lower one. A tap with a trembling finger is still a tap.</summary>
    public void OnEndDrag()
    {
        if (dragged is { } unit)
            Sort(unit, isAway: isFar ? unit.Look().Node.Position.Y <= (KeepHeight + ChangeHeight) / 2 : away.Contains(unit) != wasRead);
        dragged = null;
    }

    protected override void OnDestroy()
    {
        foreach (var unit in units)
            unit.SetCardChange(false);
    }

    UnitParams? CardOf(Node element) => element.GetAbove<UnitView>()?.Unit is { } unit && units.Contains(unit) ? unit : null;

    /// <returns>Whether the card's text was not open yet.</returns>
    bool Read(UnitParams unit)
    {
        if (lastRead == unit)
            return false;
        lastRead = unit;
        name.Value = unit.GetCardData().name;
        skills.Value = string.Join('\n', CardPage.Of(unit.qaUnit, GameManager.game.master).Where(page => page.IsSkill).Select(page => page.Text));
        return true;
    }

    void Sort(UnitParams unit, bool isAway)
    {
        SoundManager.PlaySE(SE.TakeCard);
        if (isAway)
            away.Add(unit);
        else
            away.Remove(unit);
        unit.SetCardChange(isAway);
        screen.SetTask(Task);
        Lay(unit);
    }

    void Lay(UnitParams unit)
    {
        var column = Array.IndexOf(units, unit) - (units.Length - 1) / 2f;
        ways[unit] = unit.Look().Node.Move(new(column * Step, away.Contains(unit) ? ChangeHeight : KeepHeight), Seconds, Ease.OutCirc);
    }

    void Row(string caption, float height)
    {
        var row = Node.Place(616, RowHeight, caption);
        row.Position = new(0, height);
        row.Tray();
        row.Heading(caption).Node.Position = new(0, RowHeight / 2 + 20);
    }
}
