using QaGameLib.BattleCore;
using R3;

namespace Morvesk;

// What lies over the picture: copies, protection, the NEW mark, and the shade over cards that cannot be used.
partial class CardInformation
{
    const int HighestLevel = 3, Most = 999, AlwaysOwned = 5;

    static readonly Color Masked = new(0.5f, 0.5f, 0.5f);
    static readonly Color Warning = Color.Hex(0xFF7070);
    static readonly Color WrongClan = new(1, 0.25f, 0.2f);

    int usenum;
    int maxnum;
    int nownum;
    bool maskstatus;
    IDisposable? numberbinding, bookmarkbinding, newbinding;

    /// <summary>Shows the copies held, and follows them.</summary>
    public void SetReactivePropertyNumber() => Follow(ref numberbinding, cardparam?.number, SetCardParamNumber);

    public void SetReactivePropertyBookmark()
    {
        if (!mycard)
        {
            SetBookmark();
            return;
        }
        Follow(ref bookmarkbinding, cardparam?.bookmark, value =>
        {
            SetBookmark();
            if (cardinfotype != CardInfoType.SELECT_DESTROY)
                return;
            if (value == 0)
                ReleaseMask();
            else
                SetMask();
            Say(value == 0 ? "" : Home("WARNING_BOOKMARK"), isWarning: true);
        });
    }

    public void SetReactivePropertyNew() => Follow(ref newbinding, cardparam?.isnew, isnew =>
    {
        newicon.Active = mycard && isnew;
        // Both marks belong to the same corner.
        bookmark.Position = bookmark.Position with { Y = Node.Size.X * -(newicon.Active ? corner + 0.22f : corner) };
    });

    /// <summary>For cards that are in use already.</summary>
    public void HideNew()
    {
        newbinding?.Dispose();
        newicon.Hide();
    }

    public void SetCardParamNumber(int cardnum)
    {
        num.Active = cardnum > 0 && GetCardData()?.attribute != Soldier.Leader;
        textnum.Value = cardnum > Most ? $"x{Most}+" : $"x{cardnum}";
    }

    /// <summary>For screens where copies are chosen.</summary>
    /// <param name="number">Copies that are still free.</param>
    /// <param name="maxnumber">Copies held.</param>
    public void SetNumber(int number, int maxnumber)
    {
        // A binding would write the copies held over it.
        numberbinding?.Dispose();
        (usenum, maxnum, nownum) = (maxnumber - number, maxnumber, number);
        SetCardParamNumber(number);
        if (cardinfotype == CardInfoType.SELECT_DESTROY && maxnum > 0 && usenum == 0 && cardparam?.bookmark.Value == 1)
        {
            SetMask();
            return;
        }
        if (maxnum == 0 || usenum == 0)
        {
            Say("");
            ReleaseMask();
            return;
        }

        var isDeck = cardinfotype == CardInfoType.DECK;
        var isLimit = isDeck ? GetCardData()?.deck_limit <= usenum : nownum == 0;
        Say((isDeck, isLimit) switch
        {
            (true, true) => Home("DECK_LIMIT_CARD"),
            (true, false) => Home("DECK_SET_CARD", usenum),
            (false, true) => Home("SELECT_DESTROY_LIMIT_CARD", usenum),
            _ => Home("SELECT_DESTROY_SET_CARD", usenum),
        }, isLimit);
        if (isLimit || nownum == 0)
            SetMask();
        else
            ReleaseMask();
    }

    public void SetUseNumber(int usenum) => SetNumber(maxnum - usenum, maxnum);

    public void SetBookmark()
    {
        bookmark.Active = mycard && cardparam is { bookmark.Value: not 0 };
        usebookmark = mycard && cardparam is { carddata.attribute: not Soldier.Leader };
    }

    /// <summary>Treasures of the highest level cannot be raised.</summary>
    public void SetHoumotsuMode()
    {
        if (GetCardData() is not { } card)
            return;
        var isHighest = card.houmotsu_lv == HighestLevel;
        Say(isHighest ? Home("MIX_LEVEL_MAX") : "", isWarning: true);
        if (isHighest)
            SetMask();
        else
            ReleaseMask();
    }

    /// <summary>What the player doesn't own is dark.</summary>
    public void SetBookMode()
    {
        if (RPCCard.GetUserCard(GetCardID()) is not null || GetCardData()?.get_item == AlwaysOwned)
            ReleaseMask();
        else
            SetMask();
    }

    public void SetMask() => Darken(maskstatus = true);

    public void ReleaseMask() => Darken(maskstatus = false);

    public bool CheckSubLeader() => GetCardData() is { sub_general: not 0 };

    /// <summary>Darkens whoever cannot be the sub-leader.</summary>
    public void SetSubLeaderMode(bool mode)
    {
        if (!maskstatus)
            Darken(mode && !CheckSubLeader());
    }

    /// <summary>Whether the card may serve under the clans that were set.</summary>
    public bool CheckClan() => clans.Count == 0 || GetCardData() is not { belonging: not 0 } card || clans.Contains(card.belonging);

    /// <param name="clanstatus">Whether the deck takes as many cards of other clans as it has.</param>
    public void SetClanError(bool clanstatus) => textarmy.Tint = clanstatus || CheckClan() ? Colours.Bone : WrongClan;

    static void Follow<T>(ref IDisposable? binding, ReactiveProperty<T>? value, Action<T> show)
    {
        binding?.Dispose();
        binding = value?.Subscribe(show);
    }

    void Say(string words, bool isWarning = false)
    {
        message.Active = words.Length > 0;
        (textmessage.Value, textmessage.Tint) = (words, isWarning ? Warning : Colours.Bone);
    }

    void Darken(bool isDark)
    {
        foreach (var part in masked)
            part.Tint = isDark ? Masked : Color.White;
    }
}
