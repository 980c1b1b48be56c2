namespace Morvesk;

/// <summary>One battle of a promotion series: its number and its result.</summary>
public sealed class PartsRankUp : GameComponent
{
    /// <summary>For <see cref="SetStatus"/>. Any other number leaves the slot empty.</summary>
    public const int Lost = 0, Won = 1, Next = -1, NotPlayed = 99;

    const float Widest = 76, Round = 42;

    readonly Text battleText;
    readonly FitLetters fit;
    readonly Node winNode;
    readonly Node loseNode;
    readonly Node nextNode;

    public PartsRankUp(Node row) : base(row.Place(Widest, 60, "Battle"))
    {
        var slot = Node.Picture($"round-dark@{Round}x{Round}", Round, Round).At(Anchor.Top, 0, -2).Node;
        (winNode, loseNode, nextNode) = (Sign("Won", "gold", "check-dark"), Sign("Lost", "red", "close"), Sign("Next", "flat", "attack-dark"));
        battleText = Node.Label("", 17).At(Anchor.Bottom);
        fit = new(battleText, Widest);

        Node Sign(string name, string face, string icon)
        {
            var sign = slot.Picture($"round-{face}@{Round}x{Round}", Round, Round).Node;
            sign.Name = name;
            sign.Icon(icon, 25).At(0, 2);
            return sign;
        }
    }

    /// <summary>Narrows the slot for a long series.</summary>
    public void SetRoom(float width)
    {
        Node.Size = new(Math.Min(width, Widest), Node.Size.Y);
        fit.Width = Node.Size.X - 6;
    }

    public void SetText(int num) => battleText.Value = Home("PROFILE_RANK_TEXT_2", num);

    public void SetStatus(int status) => (winNode.Active, loseNode.Active, nextNode.Active) = (status == Won, status == Lost, status == Next);
}
