using QaGameLib.BattleCore;
using R3;

namespace Morvesk;

// The marks over the picture: copies, protection, NEW, and the shade over cards that can't be used.
partial class CardInformation
{
    const int MaxLevel = 3, MaxShownCount = 999, AlwaysOwned = 5;

    static readonly Color DimmedTint = new(0.5f, 0.5f, 0.5f);
    static readonly Color Warning = Color.Hex(0xFF7070);
    static readonly Color WrongClan = new(1, 0.25f, 0.2f);

    int useCount;
    int ownedCount;
    int freeCount;
    bool isMasked;
    IDisposable? numberBinding, bookmarkBinding, newBinding;

    /// <summary>Shows the owned copies, also when they change.</summary>
    public void SetReactivePropertyNumber() => Bind(ref numberBinding, cardParam?.number, SetCardParamNumber);

    public void SetReactivePropertyBookmark()
    {
        if (!mycard)
        {
            SetBookmark();
            return;
        }
        Bind(ref bookmarkBinding, cardParam?.bookmark, value =>
        {
            SetBookmark();
            if (infoType != CardInfoType.SELECT_DESTROY)
                return;
            if (value == 0)
                ReleaseMask();
            else
                SetMask();
            ShowMessage(value == 0 ? "" : GetHomeText("WARNING_BOOKMARK"), isWarning: true);
        });
    }

    public void SetReactivePropertyNew() => Bind(ref newBinding, cardParam?.isnew, isnew =>
    {
        newIcon.Active = mycard && isnew;
        // Both marks are in the same corner.
        bookmark.Position = bookmark.Position with { Y = Node.Size.X * -(newIcon.Active ? bookmarkOffsetFraction + 0.22f : bookmarkOffsetFraction) };
    });

    /// <summary>For cards that the player already uses.</summary>
    public void HideNewMark()
    {
        newBinding?.Dispose();
        newIcon.Hide();
    }

    public void SetCardParamNumber(int cardnum)
    {
        num.Active = cardnum > 0 && GetCardData()?.attribute != SoldierKind.Leader;
        countText.Value = cardnum > MaxShownCount ? $"x{MaxShownCount}+" : $"x{cardnum}";
    }

    /// <summary>For screens on which the player chooses copies.</summary>
    /// <param name="number">Copies not chosen yet.</param>
    /// <param name="maxnumber">Copies owned.</param>
    public void SetNumber(int number, int maxnumber)
    {
        // A binding would overwrite it with the owned copies.
        numberBinding?.Dispose();
        (useCount, ownedCount, freeCount) = (maxnumber - number, maxnumber, number);
        SetCardParamNumber(number);
        if (infoType == CardInfoType.SELECT_DESTROY && ownedCount > 0 && useCount == 0 && cardParam?.bookmark.Value == 1)
        {
            SetMask();
            return;
        }
        if (ownedCount == 0 || useCount == 0)
        {
            ShowMessage("");
            ReleaseMask();
            return;
        }

        var isDeck = infoType == CardInfoType.DECK;
        var isAtLimit = isDeck ? GetCardData()?.deck_limit <= useCount : freeCount == 0;
        ShowMessage((isDeck, isAtLimit) switch
        {
            (true, true) => GetHomeText("DECK_LIMIT_CARD"),
            (true, false) => GetHomeText("DECK_SET_CARD", useCount),
            (false, true) => GetHomeText("SELECT_DESTROY_LIMIT_CARD", useCount),
            _ => GetHomeText("SELECT_DESTROY_SET_CARD", useCount),
        }, isAtLimit);
        if (isAtLimit || freeCount == 0)
            SetMask();
        else
            ReleaseMask();
    }

    public void SetUseNumber(int useCount) => SetNumber(ownedCount - useCount, ownedCount);

    public void SetBookmark()
    {
        bookmark.Active = mycard && cardParam is { bookmark.Value: not 0 };
        usebookmark = mycard && cardParam is { carddata.attribute: not SoldierKind.Leader };
    }

    /// <summary>Treasures of the highest level can't be upgraded.</summary>
    public void SetHoumotsuMode()
    {
        if (GetCardData() is not { } card)
            return;
        var isMaxLevel = card.houmotsu_lv == MaxLevel;
        ShowMessage(isMaxLevel ? GetHomeText("MIX_LEVEL_MAX") : "", isWarning: true);
        if (isMaxLevel)
            SetMask();
        else
            ReleaseMask();
    }

    /// <summary>Dims cards that the player doesn't own.</summary>
    public void SetBookMode()
    {
        if (RPCCard.GetUserCard(GetCardID()) is { card_num: > 0 } || GetCardData()?.get_item == AlwaysOwned)
            ReleaseMask();
        else
            SetMask();
    }

    public void SetMask() => SetDimmed(isMasked = true);

    public void ReleaseMask() => SetDimmed(isMasked = false);

    /// <summary>Whether the card belongs to an allowed clan, or to none.</summary>
    public bool CheckClan() => clans.Count == 0 || GetCardData() is not { belonging: not 0 } card || clans.Contains(card.belonging);

    /// <param name="clanstatus">Whether the deck keeps to the limit for cards of other clans.</param>
    public void SetClanError(bool clanstatus) => armyText.Tint = clanstatus || CheckClan() ? Colours.Bone : WrongClan;

    static void Bind<T>(ref IDisposable? binding, ReactiveProperty<T>? value, Action<T> show)
    {
        binding?.Dispose();
        binding = value?.Subscribe(show);
    }

    void ShowMessage(string text, bool isWarning = false)
    {
        message.Active = text.Length > 0;
        (messageText.Value, messageText.Tint) = (text, isWarning ? Warning : Colours.Bone);
    }

    void SetDimmed(bool isDimmed)
    {
        foreach (var part in maskedParts)
            part.Tint = isDimmed ? DimmedTint : Color.White;
    }
}
