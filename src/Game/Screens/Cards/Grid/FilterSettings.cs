using staticdata;

namespace Morvesk;

/// <summary>
/// Which cards a grid shows, and in which order. The grid creates it, the filter screen stores the player's choices in it, and a deck's
/// leader restricts it: see <see cref="SetLeaderID"/> and <see cref="UpdateDeck"/>.
/// </summary>
public sealed partial class FilterSettings
{
    /// <summary>Indices of the rows. The entries of <see cref="Army"/> are leaders, who stand for their clans.</summary>
    public const int Cost = 0, SoldierTypes = 1, Rarity = 2, Army = 3, Bookmark = 4, Premium = 5, Release = 6, SubLeaders = 7, Formations = 8, TreasureLevel = 9;

    /// <summary>Entries in the row of soldier types.</summary>
    const int Leaders = 0, Treasures = 7;

    static readonly int[] FILTER_IDS = [100, 201, 300, 400, 500, 600, 700, 800, 900, 1000];

    readonly IStaticDataPool data;
    readonly FilterParam[] filterParams;
    bool isMixMode;
    int almighty;
    int leaderId;

    /// <param name="isMixMode">Whether it is for mixing treasures, where other levels can be chosen.</param>
    public FilterSettings(IStaticDataPool data, bool isMixMode = false)
    {
        this.data = data;
        var queries = new DataCard(data);
        filterParams = Array.ConvertAll(FILTER_IDS, id => new FilterParam(queries.GetFilter(isMixMode && id == 1000 ? 1001 : id) ?? new CardFilter()));
    }

    /// <summary>The clans of the deck's leader.</summary>
    public IReadOnlyList<int> clans { get; private set; } = [];

    /// <summary>Whether the player has set any filter.</summary>
    public bool IsOn => Array.Exists(filterParams, row => !row.all);

    public FilterParam GetFilter(int index) => filterParams[index];

    /// <summary>Whether the choices have changed since the list was last filtered.</summary>
    public bool CheckUpdate { get; private set; }

    public bool CheckMixMode() => isMixMode;

    /// <summary>Stores the player's choices in a row.</summary>
    public void SetFilter(int index, int[] newparam)
    {
        var row = filterParams[index];
        CheckUpdate |= !newparam.AsSpan().SequenceEqual(row.current);
        newparam.AsSpan(0, Math.Min(newparam.Length, row.current.Length)).CopyTo(row.current);
    }

    /// <summary>Excludes leaders: they aren't part of a deck's cards.</summary>
    public void SetDeckFilter() => Disable(SoldierTypes, Leaders);

    /// <summary>Excludes what can't be sold.</summary>
    public void SetSelectDestroyFilter()
    {
        Disable(SoldierTypes, Leaders, Treasures);
        Disable(Rarity, 0);
        Disable(TreasureLevel, 1, 2, 3);
    }

    /// <summary>Excludes all but treasures.</summary>
    public void SetMixFilter()
    {
        Disable(SoldierTypes, 0, 1, 2, 3, 4, 5, 6);
        Disable(TreasureLevel, 0);
        isMixMode = true;
    }

    /// <summary>Shows only cards that can be sub-leaders, or all again.</summary>
    public void SetSubLeaderMode(bool issubleadermode)
    {
        CheckUpdate = true;
        var row = filterParams[SubLeaders];
        if (row.current.Length > 1)
            (row.current[0], row.current[1]) = (FilterParam.Off, issubleadermode ? FilterParam.Chosen : FilterParam.Off);
    }

    public void InitializeLeaderID() => filterParams[Army].current.AsSpan(1).Clear();

    /// <summary>Restricts the choice to the clans of this leader. 0 changes nothing.</summary>
    public void SetLeaderID(int leader_id)
    {
        if (leader_id == 0)
            return;
        leaderId = leader_id;
        var row = filterParams[Army];
        for (var i = 1; i < row.current.Length; i++)
        {
            if (i != row.FindEntryFor(leader_id))
                row.current[i] = FilterParam.Disabled;
        }
        clans = GetLeaderClans(leader_id);
    }

    public void ResetLeaderID()
    {
        var row = filterParams[Army].current;
        for (var i = 1; i < row.Length; i++)
            row[i] = Math.Max(row[i], FilterParam.Off);
    }

    /// <summary>Updates the allowed clans for a deck. Returns whether the grid may need an update.</summary>
    public bool UpdateDeck(List<CardParam> deck)
    {
        var before = almighty;
        almighty = deck.Select(card => card.carddata).OfType<Card>().Gyokuji(data);
        if (almighty < 1)
            SetLeaderID(leaderId);
        else
            ResetLeaderID();
        return almighty != before;
    }

    /// <summary>Whether the deck allows cards of other clans.</summary>
    public bool CheckAlmightyMode() => almighty > 0;

    /// <summary>Whether a deck keeps to the limit for cards of other clans. Each copy counts.</summary>
    public bool CheckAlmighty(List<CardParam> deck) =>
        deck.SelectMany(card => Enumerable.Repeat(card.carddata, card.number.Value)).OfType<Card>().ToArray().RespectsClanLimit(leaderId, data);

    List<int> GetLeaderClans(int leader) => [.. data.SD.sd_Clan.Where(clan => clan.leaderid.Contains(leader)).Select(clan => clan.ID)];

    void Disable(int index, params int[] entries)
    {
        foreach (var entry in entries.Where(entry => entry < filterParams[index].current.Length))
            filterParams[index].current[entry] = FilterParam.Disabled;
    }
}
