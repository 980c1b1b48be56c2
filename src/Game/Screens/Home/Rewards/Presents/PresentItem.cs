namespace Morvesk;

/// <summary>A present to claim: its content, the sender's message, and the time left to claim it.</summary>
public sealed class PresentItem : ScrollItemBase
{
    /// <summary>The type of a row that isn't a present, but a note that there are more.</summary>
    public const int PRESENT_NOTE_MESSAGE = ItemKind.MorePresentsNote;

    const float Width = 600, Height = 196, GiftSize = 136;

    readonly Node mainCGroup;
    readonly Node noteCGroup;
    readonly Text noteMessage;
    readonly Image itemIcon;
    readonly Text itemText;
    readonly Text expText;
    readonly Text limitText;
    readonly TimeLimitView timeLimitView;
    readonly PushButton submitBtn;
    int presentId;

    /// <param name="claim">Called with the id of the present.</param>
    public PresentItem(Node list, Func<int, Task> claim) : base(list.Box(Width, Height, "Present"))
    {
        var panel = Node.Inset(0, 0, 0, 8, "Strip").Panel("panel-parchment", Ground.Kind.Parchment);
        noteCGroup = panel.Inset(40, 20, 40, 30, "Note");
        noteMessage = noteCGroup.Paragraph("", 500).Aligned(TextAlign.Center);

        mainCGroup = panel.Inset(20, 18, 22, 28, "Main");
        var gift = mainCGroup.Left(GiftSize, gap: 18);
        gift.Picture("gift", GiftSize, GiftSize);
        itemIcon = gift.Picture(96, 96);
        submitBtn = mainCGroup.Right(140).DarkButton("PresentReceipt", "Take", "", () => claim(presentId), width: 140);
        var textArea = mainCGroup.RemainingSpace();
        itemText = textArea.Label("", 27).FitWidth(244).At(Anchor.TopLeft, 0, -4);
        expText = textArea.Note("", 244).Aligned(TextAlign.Left).At(Anchor.TopLeft, 0, -38);
        expText.LineHeight = 1.2f;
        textArea.Icon("timer-dark", 22).At(Anchor.BottomLeft, 0, 7);
        limitText = textArea.Label("", 19).At(Anchor.BottomLeft, 28, 7);
        timeLimitView = new(limitText);
    }

    public override Task AwakeItem(int num)
    {
        var present = DATA.user_present![num];
        var isNote = present.item_type == PRESENT_NOTE_MESSAGE;
        (mainCGroup.Active, noteCGroup.Active) = (!isNote, isNote);
        timeLimitView.Stop();
        if (isNote)
        {
            noteMessage.Value = GetHomeText("PRESENT_NOTE_MESSAGE", SceneHomePresent.MaxEntries);
            return Task.CompletedTask;
        }

        itemText.Value = Stage.FormatItem(present.item_type, present.item_id, present.item_num);
        expText.Value = present.present_text;
        presentId = present.present_id;
        submitBtn.Node.Name = $"PresentReceipt{presentId}";
        if (present.receive_limit == 0)
            limitText.Value = GetHomeText("PRESENT_NO_TIME_LIMIT_MESSAGE");
        else
            timeLimitView.Init(present.receive_limit);
        return Data.Item.SetItemIcon(present.item_type, itemIcon);
    }
}
