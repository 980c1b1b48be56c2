namespace Morvesk;

/// <summary>The window that shows the rewards of a claim, which appear one after another. The player can close it at any time.</summary>
public sealed class ReceiptResultItem : GameComponent
{
    const float RowHeight = 116, Frame = 310, NoteHeight = 34, Tallest = 860, Between = 0.08f, PopTime = 0.24f;

    readonly ScrollController scon;

    /// <param name="titleid">Text ids of the heading and the text below it.</param>
    public ReceiptResultItem(Window window, string titleid, string messageid, Action accept) : base(window.Node)
    {
        string[] notes = [.. Notes()];
        window.Title.Value = Home(titleid);
        window.Height = Math.Min(Tallest, Frame + RowHeight * Received.result.Count + NoteHeight * notes.Length);
        var rays = window.Node.Picture("rays", 940, 940).Node;
        rays.MoveToBack();
        _ = new Rotate_Z(rays) { RotateSpeed = 3 };

        window.Inside.Top(40).Sentence(Home(messageid)).Aligned(TextAlign.Center);
        window.Inside.Bottom(92).GoldButton("Button_Accept", "Accept", "check", accept);
        foreach (var note in notes)
            window.Inside.Bottom(NoteHeight, gap: 0).Note(note).Aligned(TextAlign.Center);
        scon = new(window.Inside.Rest(), list => new ResultItem(list, 500, RowHeight));
    }

    ItemReceiptResultList Received => Stage.ItemReceiptResultList;

    public async Task ItemInit()
    {
        scon.totalItem = scon.limitItem = Received.result.Count;
        await scon.Init();
        foreach (var row in Rows())
            row.Node.Scale = default;
    }

    public async Task Show()
    {
        foreach (var row in Rows())
        {
            SoundManager.PlaySE(row.IsCopper ? SE.Coins : SE.Reward);
            _ = row.Node.Grow(1, PopTime, Ease.OutBack);
            await Seconds(Between);
        }
    }

    ResultItem[] Rows() => [.. scon.Node.GetAll<ResultItem>().Where(static row => row.IsActive).OrderByDescending(static row => row.Node.Position.Y)];

    /// <summary>Explains why some rewards were not received.</summary>
    IEnumerable<string> Notes()
    {
        if (Received.CheckPossLimit())
            yield return Home("PRESENT_RECEIPT_ERROR_MSG_2");
        if (Received.CheckDateLimit())
            yield return Home("PRESENT_RECEIPT_ERROR_MSG_1");
    }
}
