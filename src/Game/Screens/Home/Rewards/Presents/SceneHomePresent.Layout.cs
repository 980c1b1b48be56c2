namespace Morvesk;

partial class SceneHomePresent
{
    readonly TabSelect tabSelect;
    readonly Node present;
    readonly Node history;
    readonly ScrollController presentScroll;
    readonly ScrollController historyScroll;
    readonly Node nothingWaits;
    readonly Node nothingTaken;
    readonly ClaimBar claims;

    public SceneHomePresent(Node node) : base(node)
    {
        var page = Page();
        var tabs = page.Top(62, gap: 0).Row(gap: 0);
        var views = page.Rest();

        present = views.Inside(0, 10, 0, 0, "Present");
        claims = new(present.Bottom(96), () => Receipt(GetIds()));
        var list = present.Rest();
        nothingWaits = list.Place(480, 90).Sheet().Sentence("Nothing is waiting for you.").Aligned(TextAlign.Center).Node.Parent!.Parent!;
        presentScroll = new(list, rows => new PresentItem(rows, id => Receipt(id))) { limitItem = LongestList };

        history = views.Inside(0, 0, 0, 0, "History");
        var sheet = history.Parchment();
        nothingTaken = sheet.Sentence("You have not taken any presents yet.", 480).Aligned(TextAlign.Center).Node;
        historyScroll = new(sheet.Rest(), rows => new OtherHistoryItem(rows, Taken)) { limitItem = LongestList };

        tabSelect = new(
            page, new(tabs.Tab("PresentView", "Waiting", () => Turn(present), width: 300), present),
            new(tabs.Tab("HistoryView", "Taken", () => Turn(history), width: 300), history));
    }

    OtherHistoryItem.Entry Taken(int row)
    {
        var taken = DATA.user_present_history![row];
        return new(taken.item_type, taken.item_id, taken.item_num, taken.present_text, taken.receive_time);
    }
}
