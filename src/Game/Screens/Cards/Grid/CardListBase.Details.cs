namespace Morvesk;

// The card detail, which lies over the grid, steps through its list.
partial class CardListBase
{
    /// <summary>The card whose detail was opened last; 0 for none.</summary>
    public int currentdetailcardid { get; private set; }

    /// <summary>How many copies there were then.</summary>
    public int currentdetailcardnum { get; private set; }

    public void UpdateCurrentCardDetail(int currentid)
    {
        currentdetailcardid = currentid;
        if (cardlist.Find(card => card.ID == currentid) is { } card)
            currentdetailcardnum = card.number.Value;
    }

    public void ResetCurrentCardDetail() => currentdetailcardid = currentdetailcardnum = 0;

    public bool CheckNextCardDetail(int currentid) => IndexOf(currentid) is >= 0 and var index && index + 1 < cardlist.Count;

    public bool CheckPrevCardDetail(int currentid) => IndexOf(currentid) > 0;

    /// <summary>Replaces the open detail with that of the next card; the first follows the last.</summary>
    public void SetNextCardDetail(int currentid) => SetCardDetail((IndexOf(currentid) + 1) % cardlist.Count);

    public void SetPrevCardDetail(int currentid) => SetCardDetail((Math.Max(0, IndexOf(currentid)) + cardlist.Count - 1) % cardlist.Count);

    /// <summary>The previous and the next card in the list.</summary>
    public IEnumerable<CardParam> GetNeighbours(int currentid) =>
        IndexOf(currentid) is >= 0 and var index ? cardlist.Skip(Math.Max(0, index - 1)).Take(index > 0 ? 3 : 2).Where(card => card.ID != currentid) : [];

    /// <summary>Whether copies of the card were sold while its detail was open.</summary>
    public bool CheckDestoryCard() => cardlist.Find(card => card.ID == currentdetailcardid) is { } card && card.number.Value != currentdetailcardnum;

    /// <summary>Opens the detail of a tile in the grid, and notes the number of copies for <see cref="CheckDestoryCard"/>.</summary>
    protected void OpenDetailFromGrid(Node element)
    {
        if (Stage.Pointer.IsDragging || !element.Name.StartsWith(CARDLIST, StringComparison.Ordinal))
            return;
        UpdateCurrentCardDetail(element.Get<CardInformation>()?.GetCardID() ?? 0);
        OpenDetail(element);
    }

    /// <summary>Opens the detail of a tile. Elements without a card are ignored.</summary>
    protected void OpenDetail(Node element)
    {
        if (element.Get<CardInformation>() is not { } tile || tile.GetCardID() == 0)
            return;
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneCardDetail, tile);
    }

    int IndexOf(int cardid) => cardlist.FindIndex(card => card.ID == cardid);

    void SetCardDetail(int index)
    {
        UpdateCurrentCardDetail(cardlist[index].ID);
        SceneManager.ReopenScene(SceneName.SceneCardDetail, currentdetailcardid);
    }
}
