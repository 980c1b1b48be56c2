namespace Morvesk;

/// <summary>The window that shows the rewards of a claim, which appear one after another. The player can close it at any time.</summary>
public sealed class ReceiptResultItem : GameComponent
{
    const float RowHeight = 116, FrameHeight = 310, NoteHeight = 34, MaxHeight = 860, PopInterval = 0.08f, PopTime = 0.24f;

    readonly ScrollController scon;

    /// <param name="titleid">Text ids of the heading and the text below it.</param>
    public ReceiptResultItem(Window window, string titleid, string messageid, Action accept) : base(window.Node)
    {
        string[] notes = [.. GetNotes()];
        window.Title.Value = GetHomeText(titleid);
        window.Height = Math.Min(MaxHeight, FrameHeight + RowHeight * Received.result.Count + NoteHeight * notes.Length);
        var rays = window.Node.Picture("rays", 940, 940).Node;
        rays.MoveToBack();
        _ = new Rotate_Z(rays) { RotateSpeed = 3 };

        window.Content.Top(40).Paragraph(GetHomeText(messageid)).Aligned(TextAlign.Center);
        window.Content.Bottom(92).GoldButton("Button_Accept", "Accept", "check", accept);
        foreach (var note in notes)
            window.Content.Bottom(NoteHeight, gap: 0).Note(note).Aligned(TextAlign.Center);
        scon = new(window.Content.RemainingSpace(), list => new ResultItem(list, 500, RowHeight));
    }

    ItemReceiptResultList Received => Stage.ItemReceiptResultList;

    public async Task ItemInit()
    {
        scon.totalItem = scon.limitItem = Received.result.Count;
        await scon.Init();
        foreach (var row in GetRows())
            row.Node.Scale = default;
    }

    public async Task Show()
    {
        foreach (var row in GetRows())
        {
            SoundManager.PlaySE(row.IsCopper ? SE.Coins : SE.Reward);
            _ = row.Node.ScaleTo(1, PopTime, Ease.OutBack);
            await Seconds(PopInterval);
        }
    }

    ResultItem[] GetRows() =>
        [.. scon.Node.GetAllInChildren<ResultItem>().Where(static row => row.IsActive).OrderByDescending(static row => row.Node.Position.Y)];

    /// <summary>Explains why some rewards were not received.</summary>
    IEnumerable<string> GetNotes()
    {
        if (Received.CheckPossLimit())
            yield return GetHomeText("PRESENT_RECEIPT_ERROR_MSG_2");
        if (Received.CheckDateLimit())
            yield return GetHomeText("PRESENT_RECEIPT_ERROR_MSG_1");
    }
}
