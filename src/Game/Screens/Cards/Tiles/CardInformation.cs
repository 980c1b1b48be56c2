using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>
/// The tile that shows a card on all screens. It can be reused for different cards:
/// <code>
/// var tile = new CardInformation(place, width: 98);
/// tile.SetButtonClickEvent();                         // taps and long presses; SetButtonEvent() for drags as well
/// tile.Initialize(cardid, my_card: true);             // text and marks show at once
/// tile.SetReactivePropertyNumber();                   // "x3": the copies owned. Where copies are chosen: SetNumber(free, owned)
/// _ = tile.SetCardAsync();                            // the picture follows by itself
/// tile.GetMainPanel().CopyLook(layer);                // a copy to animate
/// </code>
/// </summary>
public sealed partial class CardInformation : GameComponent
{
    const float GapTime = 0.17f;

    CardParam? cardParam;
    Clan? clanData;
    CardInfoType infoType = CardInfoType.DECK;
    IReadOnlyList<int> clans = [];
    CustomButtonEvent? buttonEvent;
    CustomButtonClickEvent? clickEvent;

    /// <summary>Whether copies, protection and the NEW mark are shown.</summary>
    public bool mycard { get; private set; } = true;

    /// <summary>Whether the card can be protected in its detail.</summary>
    public bool usebookmark { get; private set; }

    /// <summary>Whether the detail shows the number of copies.</summary>
    public bool viewnumber4detail { get; private set; } = true;

    /// <summary>0 if the tile has no card.</summary>
    public int GetCardID() => cardParam?.ID ?? 0;

    public CardParam? GetCardParam() => cardParam;

    public Card? GetCardData() => cardParam?.carddata;

    /// <summary>The visible part. It can be moved; its normal position is 0.</summary>
    public Node GetMainPanel() => mainPanel;

    /// <summary>Copies the card's picture and numbers, without the marks of its list.</summary>
    public Node CopyCard(Node parent)
    {
        var visibleMarks = ((Node[])[army, message, bookmark, newIcon, num]).Where(static mark => mark.Active).ToArray();
        foreach (var mark in visibleMarks)
            mark.Active = false;
        var copy = mainPanel.CopyLook(parent);
        foreach (var mark in visibleMarks)
            mark.Active = true;
        return copy;
    }

    public Group GetFadeGroup() => fadeGroup;

    public Sprite? GetSprite() => cardImage.Sprite;

    /// <summary>Whether the tile is dark because the card can't be used.</summary>
    public bool GetMaskStatus() => isMasked;

    public void SetCardInfoType(CardInfoType type) => infoType = type;

    public void SetDetailViewNumber(bool isVisible) => viewnumber4detail = isVisible;

    /// <summary>Cards of other clans show theirs. An empty list allows all.</summary>
    public void SetClan(IReadOnlyList<int> allowedClans) => clans = allowedClans;

    /// <summary>Binds it to a card.</summary>
    public void Initialize(int cardid, bool my_card)
    {
        mycard = my_card;
        viewnumber4detail &= my_card;
        SetParam(cardid);
    }

    public void SetParam(int cardallid)
    {
        cardParam = RPCCard.GetCardParam(cardallid);
        if (cardParam is not null)
            SetParam(cardParam);
    }

    /// <summary>Binds it to an entry of the screen's own, or to one of the owned cards.</summary>
    public void SetParam(CardParam cparam)
    {
        cardParam = cparam;
        if (cparam.carddata is not { } card)
            return;
        var isUnit = card.type == 1;
        costText.Value = card.attribute == SoldierKind.Leader ? "" : $"{card.cost}";
        (attackText.Value, healthText.Value) = isUnit ? ($"{card.atk}", $"{card.hp}") : ("", "");
        HoumotsuLevelViewer.SetLevelText(levelText, isUnit ? 0 : card.houmotsu_lv);
        level.Active = levelText.Value.Length > 0;

        clanData = card.belonging == 0 ? null : Array.Find(SD.sd_Clan, clan => clan.ID == card.belonging);
        army.Active = !CheckClan();
        armyText.Value = clanData?.name ?? "";
        armyText.Tint = Colours.Bone;
        SetReactivePropertyBookmark();
        SetReactivePropertyNew();
        if (infoType == CardInfoType.BOOK)
            SetBookMode();
    }

    /// <summary>Loads the picture. Completes when it is visible; there is no need to wait.</summary>
    public Routine<bool> SetCardAsync(float initalpha = 1) => Run(async () =>
    {
        fadeGroup.Opacity = initalpha;
        if (GetCardData() is not { } card)
            return false;
        var loading = cardImage.Load(card.AssetBundleCard(), card.AssetCard() + picture);
        placeholder.Node.Active = !loading.IsDone;
        // The tile may have been given another card meanwhile, whose picture is still loading.
        if (!await loading)
            return false;
        placeholder.Node.Hide();
        return true;
    });

    /// <summary>Shows the picture of a smaller tile until its own is loaded.</summary>
    public void SetCopySprite(CardInformation tile) => placeholder.Load(GetCardData()!.AssetBundleCard(), GetCardData()!.AssetCard() + tile.picture);

    /// <summary>Removes the card and hides the tile.</summary>
    public void ReleaseCard()
    {
        Unbind();
        (cardParam, cardImage.Sprite, fadeGroup.Opacity) = (null, null, 0);
    }

    public void SetActive(bool isVisible) => mainPanel.Active = isVisible;

    /// <summary>Animates the width of its place in a row.</summary>
    public async Task UpdateLayoutElement(float startsize, float endsize)
    {
        Node.Size = Node.Size with { X = startsize };
        await Node.Resize(Node.Size with { X = endsize }, GapTime, Ease.OutSine);
    }

    /// <summary>Sends taps, long presses and drags to the screen.</summary>
    public void SetButtonEvent()
    {
        buttonEvent ??= new(Node);
        SwitchEvents(drags: true, taps: false);
    }

    /// <summary>Sends taps and long presses to the screen. A drag scrolls the list around the tile.</summary>
    public void SetButtonClickEvent()
    {
        clickEvent ??= new(Node) { use_LongPress = true };
        SwitchEvents(drags: false, taps: true);
    }

    public void ResetButtonEvent() => SwitchEvents(drags: false, taps: false);

    protected override void OnDestroy() => Unbind();

    void Unbind()
    {
        foreach (var binding in (IDisposable?[])[numberBinding, bookmarkBinding, newBinding])
            binding?.Dispose();
    }

    void SwitchEvents(bool drags, bool taps)
    {
        if (clickEvent is not null)
            clickEvent.Enabled = taps;
        if (buttonEvent is null)
            return;
        buttonEvent.UpdatePointerStatus(drags);
        buttonEvent.use_OnPointerEnter = false;
        buttonEvent.use_OnInitializePotentialDrag = buttonEvent.use_OnBeginDrag = buttonEvent.use_OnDrag = buttonEvent.use_OnEndDrag = drags;
        buttonEvent.Enabled = drags;
    }
}
