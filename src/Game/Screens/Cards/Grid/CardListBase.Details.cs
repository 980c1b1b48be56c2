namespace Morvesk;

// The card detail walks through the list while it lies over the grid.
partial class CardListBase
{
    /// <summary>The card whose detail was opened last; 0 for none.</summary>
    public int currentdetailcardid { get; private set; }

    /// <summary>Its copies at that time.</summary>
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

    /// <summary>Shows the next card in the place of the open detail; after the last one the first.</summary>
    public void SetNextCardDetail(int currentid) => SetCardDetail((IndexOf(currentid) + 1) % cardlist.Count);

    public void SetPrevCardDetail(int currentid) => SetCardDetail((Math.Max(0, IndexOf(currentid)) + cardlist.Count - 1) % cardlist.Count);

    /// <summary>The cards to which the player can go from here.</summary>
    public IEnumerable<CardParam> Neighbours(int currentid) =>
        IndexOf(currentid) is >= 0 and var index ? cardlist.Skip(Math.Max(0, index - 1)).Take(index > 0 ? 3 : 2).Where(card => card.ID != currentid) : [];

    /// <summary>Whether copies of the card have been sold in its detail.</summary>
    public bool CheckDestoryCard() => cardlist.Find(card => card.ID == currentdetailcardid) is { } card && card.number.Value != currentdetailcardnum;

    /// <summary>A tap on a tile: opens its detail, from which the player can go on through the list.</summary>
    protected void ChooseCard(Node element)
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
        SceneManager.ReplaceScene(SceneName.SceneCardDetail, currentdetailcardid);
    }
}
