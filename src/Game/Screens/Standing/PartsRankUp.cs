namespace Morvesk;

/// <summary>One battle of a promotion series: its number and its result.</summary>
public sealed class PartsRankUp : GameComponent
{
    /// <summary>For <see cref="SetStatus"/>. <see cref="NotPlayed"/>, like any other number, leaves the slot empty.</summary>
    public const int Lost = 0, Won = 1, Next = -1, NotPlayed = 99;

    const float MaxWidth = 76, SlotSize = 42;

    readonly Text battleText;
    readonly FitText fit;
    readonly Node winNode;
    readonly Node loseNode;
    readonly Node nextNode;

    public PartsRankUp(Node row) : base(row.Box(MaxWidth, 60, "Battle"))
    {
        var slot = Node.Picture($"round-dark@{SlotSize}x{SlotSize}", SlotSize, SlotSize).At(Anchor.Top, 0, -2).Node;
        (winNode, loseNode, nextNode) = (AddBadge("Won", "gold", "check-dark"), AddBadge("Lost", "red", "close"), AddBadge("Next", "flat", "attack-dark"));
        battleText = Node.Label("", 17).At(Anchor.Bottom);
        fit = new(battleText, MaxWidth);

        Node AddBadge(string name, string face, string icon)
        {
            var badge = slot.Picture($"round-{face}@{SlotSize}x{SlotSize}", SlotSize, SlotSize).Node;
            badge.Name = name;
            badge.Icon(icon, 25).At(0, 2);
            return badge;
        }
    }

    /// <summary>Narrows the slot for a long series.</summary>
    public void LimitWidth(float width)
    {
        Node.Size = new(Math.Min(width, MaxWidth), Node.Size.Y);
        fit.Width = Node.Size.X - 6;
    }

    public void SetText(int num) => battleText.Value = GetHomeText("PROFILE_RANK_TEXT_2", num);

    public void SetStatus(int status) => (winNode.Active, loseNode.Active, nextNode.Active) = (status == Won, status == Lost, status == Next);
}
