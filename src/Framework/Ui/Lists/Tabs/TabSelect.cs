namespace Morvesk;

/// <summary>
/// Tabs of which each shows a page of its own: <c>tabs = new(Node, new(row.Tab("Button_Present", "Presents", ShowPresents), presents), …)</c>.
/// The actions of the tabs select.
/// </summary>
public class TabSelect(Node node, params TabSelect.TabSelectData[] tabData) : GameComponent(node)
{
    /// <param name="selectView">The page that it shows.</param>
    /// <param name="allReceipt">Whether a button to receive everything belongs to it.</param>
    public sealed record TabSelectData(Toggle tabBtn, Node selectView, bool allReceipt = false);

    public void SelectView(int index)
    {
        var page = tabData[index].selectView;
        for (var i = 0; i < tabData.Length; i++)
        {
            tabData[i].tabBtn.IsOn.Value = i == index;
            // Several tabs may share a page and fill it anew.
            tabData[i].selectView.Active = tabData[i].selectView == page;
        }
        page.Get<TabSelectItem>()?.Init();
    }

    /// <summary>Selects the tab of a page. The first one serves for pages that have none.</summary>
    public void SelectView(Node page) => SelectView(Math.Max(0, Array.FindLastIndex(tabData, tab => tab.selectView == page)));
}
