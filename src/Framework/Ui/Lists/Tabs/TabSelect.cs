namespace Morvesk;

/// <summary>
/// Tabs that each show a page of their own: <c>tabs = new(Node, new(row.Tab("Button_Present", "Presents", ShowPresents), presents), …)</c>.
/// The tabs do not select themselves: their actions do.
/// </summary>
public class TabSelect(Node node, params TabSelect.TabSelectData[] tabData) : GameComponent(node)
{
    /// <param name="selectView">The page that the tab shows.</param>
    /// <param name="allReceipt">Whether the tab has a button for receiving everything.</param>
    public sealed record TabSelectData(Toggle tabBtn, Node selectView, bool allReceipt = false);

    public void SelectView(int index)
    {
        var page = tabData[index].selectView;
        for (var i = 0; i < tabData.Length; i++)
        {
            tabData[i].tabBtn.IsOn.Value = i == index;
            // Several tabs may share a page and refill it.
            tabData[i].selectView.Active = tabData[i].selectView == page;
        }
        page.Get<TabSelectItem>()?.Init();
    }

    /// <summary>Selects the tab of a page. For a page without a tab, that is the first one.</summary>
    public void SelectView(Node page) => SelectView(Math.Max(0, Array.FindLastIndex(tabData, tab => tab.selectView == page)));
}
