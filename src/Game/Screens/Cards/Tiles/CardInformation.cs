using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>
/// The tile that shows a card on all screens. It is bound to one card after the other:
/// <code>
/// var tile = new CardInformation(place, width: 98);
/// tile.SetButtonClickEvent();                         // taps and long presses; SetButtonEvent() for drags as well
/// tile.Initialize(cardid, my_card: true);             // words and marks stand at once
/// tile.SetReactivePropertyNumber();                   // "x3": the copies held. Where copies are chosen: SetNumber(free, held)
/// _ = tile.SetCardAsync();                            // the picture comes by itself
/// tile.GetMainPanel().CopyLook(layer);                // a ghost that can fly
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

    /// <summary>Whether the detail offers protection.</summary>
    public bool usebookmark { get; private set; }

    /// <summary>Whether the detail tells the number of copies.</summary>
    public bool viewnumber4detail { get; private set; } = true;

    /// <summary>0 while it is bound to nothing.</summary>
    public int GetCardID() => cardParam?.ID ?? 0;

    public CardParam? GetCardParam() => cardParam;

    public Card? GetCardData() => cardParam?.carddata;

    /// <summary>What is seen of it. It may be moved; its rest is at 0.</summary>
    public Node GetMainPanel() => mainPanel;

    /// <summary>Copies what is seen of the card alone, without what its list says about it.</summary>
    public Node CopyCard(Node parent)
    {
        var said = ((Node[])[army, message, bookmark, newIcon, num]).Where(static mark => mark.Active).ToArray();
        foreach (var mark in said)
            mark.Active = false;
        var copy = mainPanel.CopyLook(parent);
        foreach (var mark in said)
            mark.Active = true;
        return copy;
    }

    public Group GetFadeGroup() => fadeGroup;

    public Sprite? GetSprite() => cardImage.Sprite;

    /// <summary>Whether it is dark, since the card can't be used.</summary>
    public bool GetMaskStatus() => isMasked;

    public void SetCardInfoType(CardInfoType type) => infoType = type;

    public void SetDetailViewNumber(bool isShown) => viewnumber4detail = isShown;

    /// <summary>Cards of other clans tell theirs. With an empty list nobody does.</summary>
    public void SetClan(IReadOnlyList<int> allowed) => clans = allowed;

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

    /// <summary>Binds it to an entry that a screen keeps for itself, or to one of the owned cards.</summary>
    public void SetParam(CardParam cparam)
    {
        cardParam = cparam;
        if (cparam.carddata is not { } card)
            return;
        var isUnit = card.type == 1;
        costText.Value = card.attribute == Soldier.Leader ? "" : $"{card.cost}";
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

    /// <summary>Loads the picture. It ends when the picture is seen; nobody needs to wait for that.</summary>
    public Routine<bool> SetCardAsync(float initalpha = 1) => Run(async () =>
    {
        fadeGroup.Opacity = initalpha;
        if (GetCardData() is not { } card)
            return false;
        var loading = cardImage.Load(card.AssetBundleCard(), card.AssetCard() + picture);
        blank.Node.Active = !loading.IsDone;
        // Another card may have come meanwhile, whose picture is still on its way.
        if (!await loading)
            return false;
        blank.Node.Hide();
        return true;
    });

    /// <summary>Until its own picture has been painted it shows that of a smaller tile.</summary>
    public void SetCopySprite(CardInformation tile) => blank.Load(GetCardData()!.AssetBundleCard(), GetCardData()!.AssetCard() + tile.picture);

    /// <summary>Binds it to nothing, and shows nothing.</summary>
    public void ReleaseCard()
    {
        Unbind();
        (cardParam, cardImage.Sprite, fadeGroup.Opacity) = (null, null, 0);
    }

    public void SetActive(bool isShown) => mainPanel.Active = isShown;

    /// <summary>Opens or closes its place in a row.</summary>
    public async Task UpdateLayoutElement(float startsize, float endsize)
    {
        Node.Size = Node.Size with { X = startsize };
        await Node.Resize(Node.Size with { X = endsize }, GapTime, Ease.OutSine);
    }

    /// <summary>Taps, long presses and drags go to the screen.</summary>
    public void SetButtonEvent()
    {
        buttonEvent ??= new(Node);
        SwitchEvents(drags: true, taps: false);
    }

    /// <summary>Taps and long presses go to the screen. A drag scrolls the list around the tile.</summary>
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
