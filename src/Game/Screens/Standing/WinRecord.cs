namespace Morvesk;

/// <summary>A number of wins, beside an icon or the leader with the most wins.</summary>
sealed class WinRecord : GameComponent
{
    const float BesidePicture = 46, WidthThere = 76, Height = -18;

    readonly Text caption;
    readonly Text won;
    readonly Image picture;

    public WinRecord(Node row, string caption) : base(row.Place(184, 140, "Record"))
    {
        this.caption = Node.Label(caption, 20).Within(180).At(Anchor.Top);
        won = Node.Label("", 22).Aligned(TextAlign.Center).At(0, Height);
        picture = Node.Picture(92, 92).At(Anchor.Left, 4, Height);
        picture.Enabled = false;
    }

    public WinRecord(Node row, string caption, string icon) : this(row, caption)
    {
        Node.Icon($"{icon}-dark", 62).At(Anchor.Left, 12, Height + 2);
        won.Within(WidthThere).At(BesidePicture, Height);
    }

    /// <param name="text">For example "27 won".</param>
    public void Show(string text) => won.Value = text;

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
        won.Within(WidthThere).At(BesidePicture, Height);
        picture.Enabled = true;
        picture.Show(leader.AssetBundleThumb(), leader.AssetThumb());
    }
}
