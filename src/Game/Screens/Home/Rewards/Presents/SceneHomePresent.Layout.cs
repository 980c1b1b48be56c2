namespace Morvesk;

partial class SceneHomePresent
{
    readonly TabSelect tabSelect;
    readonly Node presentView;
    readonly Node historyView;
    readonly ScrollController presentScroll;
    readonly ScrollController historyScroll;
    readonly Node noPresentsMessage;
    readonly Node noHistoryMessage;
    readonly ClaimBar claimBar;

    public SceneHomePresent(Node node) : base(node)
    {
        var page = Page();
        var tabs = page.Top(62, gap: 0).Row(gap: 0);
        var views = page.RemainingSpace();

        presentView = views.Inset(0, 10, 0, 0, "Present");
        claimBar = new(presentView.Bottom(96), () => Claim(GetIds()));
        var list = presentView.RemainingSpace();
        noPresentsMessage = list.Box(480, 90).Sheet().Paragraph("Nothing is waiting for you.").Aligned(TextAlign.Center).Node.Parent!.Parent!;
        presentScroll = new(list, rows => new PresentItem(rows, id => Claim(id))) { limitItem = MaxEntries };

        historyView = views.Inset(0, 0, 0, 0, "History");
        var sheet = historyView.Parchment();
        noHistoryMessage = sheet.Paragraph("You have not taken any presents yet.", 480).Aligned(TextAlign.Center).Node;
        historyScroll = new(sheet.RemainingSpace(), rows => new OtherHistoryItem(rows, GetHistoryEntry)) { limitItem = MaxEntries };

        tabSelect = new(
            page, new(tabs.Tab("PresentView", "Waiting", () => SelectTab(presentView), width: 300), presentView),
            new(tabs.Tab("HistoryView", "Taken", () => SelectTab(historyView), width: 300), historyView));
    }

    OtherHistoryItem.Entry GetHistoryEntry(int row)
    {
        var entry = DATA.user_present_history![row];
        return new(entry.item_type, entry.item_id, entry.item_num, entry.present_text, entry.receive_time);
    }
}
