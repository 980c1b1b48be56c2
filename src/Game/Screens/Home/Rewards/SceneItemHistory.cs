using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The items that the player received last, with their sources.</summary>
public sealed class SceneItemHistory : SceneBase
{
    const int MaxEntries = 200;

    readonly ScrollController historyScroll;
    readonly Node receivedText;

    public SceneItemHistory(Node node) : base(node)
    {
        var sheet = Page().Parchment();
        sheet.Bottom(30).Note(GetHomeText("ITEM_HISTORY_MESSAGE", MaxEntries)).Aligned(TextAlign.Center);
        receivedText = sheet.Paragraph("You have not received anything yet.", 480).Aligned(TextAlign.Center).Node;
        historyScroll = new(sheet.RemainingSpace(), list => new OtherHistoryItem(list, GetEntry)) { limitItem = MaxEntries };
    }

    received_item_list[] Received => DATA.received_item_list ?? [];

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        PartsTitle?.SetTitle(GetHomeText("ITEM_HISTORY_TITLE"));
        SceneManager.SetMenu(PARTSMENUTYPE.OTHER);
        await OpenTitleOnFailure(RPCPc.ReceivedItemList());
        historyScroll.totalItem = Received.Length;
        receivedText.Active = Received.Length == 0;
        await historyScroll.Init();
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
    }

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.TurnPage);
        SceneManager.GoHome(PARTSMENUTYPE.OTHER);
        return Task.CompletedTask;
    }

    OtherHistoryItem.Entry GetEntry(int row)
    {
        var item = Received[row];
        var source = Array.Find(SD.sd_HistoryMessage, message => message.ID == item.received_type);
        return new(item.item_type, item.item_id, item.item_num, source?.name ?? "", item.create_time);
    }
}
