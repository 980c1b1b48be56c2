namespace Morvesk;

/// <summary>A number of wins, beside an icon or the leader with the most wins.</summary>
sealed class WinRecord : GameComponent
{
    const float TextOffset = 46, TextWidth = 76, ContentY = -18;

    readonly Text caption;
    readonly Text winText;
    readonly Image picture;

    public WinRecord(Node row, string caption) : base(row.Box(184, 140, "Record"))
    {
        this.caption = Node.Label(caption, 20).FitWidth(180).At(Anchor.Top);
        winText = Node.Label("", 22).Aligned(TextAlign.Center).At(0, ContentY);
        picture = Node.Picture(92, 92).At(Anchor.Left, 4, ContentY);
        picture.Enabled = false;
    }

    public WinRecord(Node row, string caption, string icon) : this(row, caption)
    {
        Node.Icon($"{icon}-dark", 62).At(Anchor.Left, 12, ContentY + 2);
        winText.FitWidth(TextWidth).At(TextOffset, ContentY);
    }

    /// <param name="text">For example "27 won".</param>
    public void Show(string text) => winText.Value = text;

    /// <summary>Shows the wins with their leader, or that there are none yet.</summary>
    public void Show(string text, int leaderid)
    {
        if (Data.Card.GetCardData(leaderid) is not { } leader)
        {
            Show("No ranked\nwin yet");
            return;
        }
        Show(text);
        caption.Value = $"With {leader.name}";
        winText.FitWidth(TextWidth).At(TextOffset, ContentY);
        picture.Enabled = true;
        picture.Show(leader.AssetBundleThumb(), leader.AssetThumb());
    }
}
