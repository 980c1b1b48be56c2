using staticdata;

namespace Morvesk;

/// <summary>
/// A screen with cards on pages of twelve. It lays the grid out with <see cref="CreateGrid"/> and loads it like this:
/// <code>
/// InitializeFilter(leaderid);                        // 0 without a leader
/// filtersettings.SetDeckFilter();                    // excludes what the screen never shows
/// await base.BeforeInitializeScreen();
/// </code>
/// Pages, the filter button and the return from other screens work by themselves. Tiles are named "CARDLIST_" plus the card's id.
/// </summary>
public abstract partial class CardListBase(Node node, CardInfoType cardinfotype) : SceneBase(node)
{
    public const string CARDLIST = "CARDLIST_";
    public const int MAX_PAGE_ITEM_NUM = 12, INIT_CREATE_PAGE_NUM = 3;

    int visiblePage;

    /// <summary>The leader of the edited deck; 0 on other screens.</summary>
    protected int leaderid { get; private set; }

    /// <summary>The cards chosen on this screen: the deck, or the cards to sell.</summary>
    protected List<CardParam> decklist { get; set; } = [];

    /// <summary>The cards in the grid, in order.</summary>
    protected List<CardParam> cardlist { get; private set; } = [];

    protected FilterSettings filtersettings { get; private set; } = null!;

    /// <summary>No page can be turned while the grid is being built or its cards change places.</summary>
    protected bool stopupdate { get; private set; } = true;

    protected bool IsOnLastPage => scrollSnap.Current == scrollSnap.Pages.Count - 1;

    /// <summary>Whether tiles show the player's copies.</summary>
    bool viewmycard => cardinfotype != CardInfoType.BOOK;

    bool IsMixing => cardinfotype == CardInfoType.HOUMOTSU;

    /// <summary>The clans of the leader.</summary>
    public IReadOnlyList<int> GetClan() => filtersettings.clans;

    public FilterSettings GetCardListFilter() => filtersettings;

    /// <summary>All tiles, including those on the neighbouring pages.</summary>
    public IEnumerable<CardInformation> GetCacheList() => sheets.SelectMany(sheet => sheet.Tiles);

    public List<CardInformation> GetCurretPageList() => GetSheet(scrollSnap.Current).Tiles;

    /// <summary>The tile of a card, if its page is loaded.</summary>
    public CardInformation? GetCardInformation(int cardid) => GetCacheList().FirstOrDefault(tile => tile.GetCardID() == cardid);

    /// <param name="id">The leader of the edited deck, or 0.</param>
    protected void InitializeFilter(int id)
    {
        leaderid = id;
        filtersettings = new(Stage.Get<IStaticDataPool>(), IsMixing);
        filtersettings.InitializeLeaderID();
        filtersettings.SetLeaderID(id);
        filtersettings.UpdateDeck(decklist);
    }

    /// <summary>A new list, from which the filter then removes cards.</summary>
    protected abstract List<CardParam> GetUnfilteredCards();

    protected override Task BeforeInitializeScreen()
    {
        cardlist = GetCardList();
        foreach (var tile in GetCacheList())
        {
            tile.SetCardInfoType(cardinfotype);
            tile.SetClan(GetClan());
        }
        backdrop.Node.Show();
        SceneManager.DelayOpeningUntil(backdrop.Load());
        scrollSnap.Begin();
        BuildPages(0);
        UpdateNoCard();
        return Task.CompletedTask;
    }

    protected override Task InitializeScreenCoroutine()
    {
        stopupdate = false;
        return Task.CompletedTask;
    }

    public override void UpdateScene() => RunGuarded(UpdateSceneAsync);

    public void NextPage() => scrollSnap.Next();

    public void PrevPage() => scrollSnap.Previous();

    /// <summary>Shows only cards that can be sub-leaders, or all again.</summary>
    public void SetSubLeaderMode(bool mode)
    {
        filtersettings.SetSubLeaderMode(mode);
        UpdateScene();
    }

    public bool IsOnSubFilter() => filtersettings.GetFilter(FilterSettings.SubLeaders).current is [_, FilterParam.Chosen, ..];

    /// <summary>Writes the number of copies on a tile. Screens on which copies are chosen write their own with <see cref="CardInformation.SetNumber"/>.</summary>
    protected virtual void UpdateCardNumber(CardParam cardparam, CardInformation cardinfomation) => cardinfomation.SetReactivePropertyNumber();

    // Drags that the screen doesn't use for a card are passed on to the pages.
    protected void SendInitializePotentialDrag(Pointer pointer) => clscrollrect.OnPotentialDrag(pointer);
    protected void SendBeginDrag(Pointer pointer) => clscrollrect.OnDragStart(pointer);
    protected void SendDrag(Pointer pointer) => clscrollrect.OnDrag(pointer);
    protected void SendEndDrag(Pointer pointer) => clscrollrect.OnDragEnd(pointer);

    /// <summary>Call it before ending a drag that was passed on, or the page may turn.</summary>
    protected void ResetVelocity() => clscrollrect.Velocity = default;

    protected override void OnUpdate()
    {
        if (!IsCompleteInitialize || scrollSnap.Current == visiblePage)
            return;
        visiblePage = scrollSnap.Current;
        if (!stopupdate)
            SoundManager.PlaySE(SE.Choose);
        FillNearbyPages(visiblePage);
    }

    /// <summary>Once the pages have moved, hides those outside the view.</summary>
    protected override void OnLateUpdate()
    {
        foreach (var sheet in sheets)
            sheet.Node.Active = IsInView(sheet);
    }

    void TurnPage(int step)
    {
        if (!stopupdate)
            scrollSnap.GoTo(scrollSnap.Current + step);
    }

    void OpenFilter()
    {
        if (stopupdate)
            return;
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneCardFilter, filtersettings);
    }

    void UpdateNoCard()
    {
        noCard.Active = cardlist.Count == 0;
        noCardText.Value = filtersettings.IsOn ? "No card fits this filter." : "No cards here yet.";
    }

    void UpdateFilterButton()
    {
        if (filterButton is not null)
            filterButton.Style = filtersettings.IsOn ? ButtonStyle.Gold : ButtonStyle.Dark;
    }

    List<CardParam> GetCardList()
    {
        var cards = filtersettings.SetFilter(GetUnfilteredCards(), leaderid);
        cards.Sort(IsMixing ? FilterSettings.CompareHoumotsu : FilterSettings.CompareCard);
        return cards;
    }

    /// <summary>The sheet that a page uses while it is near the current one. At other times it may show another page.</summary>
    CardSheet GetSheet(int page) => sheets[page % sheets.Count];

    /// <summary>As many pages as the cards need, but at least one.</summary>
    void BuildPages(int current)
    {
        var count = Math.Max(1, (cardlist.Count + MAX_PAGE_ITEM_NUM - 1) / MAX_PAGE_ITEM_NUM);
        while (scrollSnap.Pages.Count < count)
            scrollSnap.Add(new Node($"Page_{scrollSnap.Pages.Count:000}", scrollSnap.Content).Fill());
        while (scrollSnap.Pages.Count > count)
            RemoveLastPage();
        scrollSnap.LayOut();
        scrollSnap.Current = visiblePage = current;
        sheets.ForEach(sheet => sheet.Page = -1);
        FillNearbyPages(current);
        // Searching for a card's tile must not find an invisible one.
        foreach (var sheet in sheets.Where(sheet => sheet.Page < 0))
            sheet.Tiles.ForEach(tile => tile.ReleaseCard());
    }

    /// <summary>Removes the last page, but keeps the sheet on it.</summary>
    void RemoveLastPage()
    {
        var page = scrollSnap.RemoveAt(scrollSnap.Pages.Count - 1);
        foreach (var sheet in sheets.Where(sheet => sheet.Node.Parent == page))
            sheet.Node.SetParent(scrollSnap.Content);
        page.Destroy();
    }

    /// <summary>Prepares the neighbouring pages before the player turns to them.</summary>
    void FillNearbyPages(int current)
    {
        for (var page = current - 1; page <= current + 1; page++)
        {
            if (page >= 0 && page < scrollSnap.Pages.Count && GetSheet(page).Page != page)
                Fill(GetSheet(page), page);
        }
    }

    bool IsInView(CardSheet sheet) => sheet.Page >= 0
        && Math.Abs(scrollSnap.Pages[sheet.Page].Position.X + scrollSnap.Content.Position.X) < (scrollSnap.Node.Size.X + sheet.Node.Size.X) / 2;

    void Fill(CardSheet sheet, int page)
    {
        sheet.Page = page;
        if (sheet.Node.Parent != scrollSnap.Pages[page])
            sheet.Node.SetParent(scrollSnap.Pages[page]);
        for (var i = 0; i < sheet.Tiles.Count; i++)
            FillTile(sheet.Tiles[i], cardlist.ElementAtOrDefault(page * MAX_PAGE_ITEM_NUM + i));
    }

    void FillTile(CardInformation tile, CardParam? card)
    {
        tile.SetActive(card is not null);
        if (card is null)
        {
            tile.ReleaseCard();
            return;
        }
        tile.Node.Name = CARDLIST + card.ID;
        tile.Initialize(card.ID, viewmycard);
        if (viewmycard)
        {
            UpdateCardNumber(card, tile);
            if (IsMixing)
                tile.SetHoumotsuMode();
        }
        _ = tile.SetCardAsync();
    }
}
