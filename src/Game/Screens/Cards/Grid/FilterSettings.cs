using staticdata;

namespace Morvesk;

/// <summary>
/// Which cards a grid shows, and in which order. The grid makes one, the filter screen writes the player's choices into it, and a deck's
/// leader narrows it: see <see cref="SetLeaderID"/> and <see cref="UpdateDeck"/>.
/// </summary>
public sealed partial class FilterSettings
{
    /// <summary>The rows, by their place.</summary>
    public const int Cost = 0, Soldiers = 1, Rarity = 2, Army = 3, Bookmark = 4, Premium = 5, Release = 6, Sub = 7, Form = 8, Level = 9;

    const int Leaders = 0, Treasures = 7;

    static readonly int[] FILTER_IDS = [100, 201, 300, 400, 500, 600, 700, 800, 900, 1000];

    readonly IStaticDataPool data;
    readonly FilterParam[] filterParams;
    bool isMixMode;
    int almighty;
    int leaderId;

    /// <param name="isMixMode">For the mixing of treasures, which has levels of its own.</param>
    public FilterSettings(IStaticDataPool data, bool isMixMode = false)
    {
        this.data = data;
        var queries = new DataCard(data);
        filterParams = Array.ConvertAll(FILTER_IDS, id => new FilterParam(queries.GetFilter(isMixMode && id == 1000 ? 1001 : id) ?? new CardFilter()));
    }

    /// <summary>The clans of the deck's leader.</summary>
    public IReadOnlyList<int> clans { get; private set; } = [];

    /// <summary>Whether the player has narrowed the list.</summary>
    public bool IsOn => Array.Exists(filterParams, row => !row.all);

    public FilterParam GetFilter(int index) => filterParams[index];

    /// <summary>Whether something was chosen since the last filtering.</summary>
    public bool CheckUpdate { get; private set; }

    public bool CheckMixMode() => isMixMode;

    /// <summary>Takes over what the player has chosen in a row.</summary>
    public void SetFilter(int index, int[] newparam)
    {
        var row = filterParams[index];
        CheckUpdate |= !newparam.AsSpan().SequenceEqual(row.current);
        newparam.AsSpan(0, Math.Min(newparam.Length, row.current.Length)).CopyTo(row.current);
    }

    /// <summary>No leaders: they aren't part of a deck's cards.</summary>
    public void SetDeckFilter() => Disable(Soldiers, Leaders);

    /// <summary>Only what can be sold.</summary>
    public void SetSelectDestroyFilter()
    {
        Disable(Soldiers, Leaders, Treasures);
        Disable(Rarity, 0);
        Disable(Level, 1, 2, 3);
    }

    /// <summary>Only treasures.</summary>
    public void SetMixFilter()
    {
        Disable(Soldiers, 0, 1, 2, 3, 4, 5, 6);
        Disable(Level, 0);
        isMixMode = true;
    }

    /// <summary>Shows only those who can be sub-leaders, or everybody again.</summary>
    public void SetSubLeaderMode(bool issubleadermode)
    {
        CheckUpdate = true;
        var row = filterParams[Sub];
        if (row.current.Length > 1)
            (row.current[0], row.current[1]) = (FilterParam.Off, issubleadermode ? FilterParam.Chosen : FilterParam.Off);
    }

    public void InitializeLeaderID() => filterParams[Army].current.AsSpan(1).Clear();

    /// <summary>From now on only the clans of this leader are offered. 0 changes nothing.</summary>
    public void SetLeaderID(int leader_id)
    {
        if (leader_id == 0)
            return;
        leaderId = leader_id;
        var row = filterParams[Army];
        for (var i = 1; i < row.current.Length; i++)
        {
            if (i != row.IndexOf(leader_id))
                row.current[i] = FilterParam.Disabled;
        }
        clans = ClansOf(leader_id);
    }

    public void ResetLeaderID()
    {
        var row = filterParams[Army].current;
        for (var i = 1; i < row.Length; i++)
            row[i] = Math.Max(row[i], FilterParam.Off);
    }

    /// <summary>Follows the cards of a deck. Tells whether that changes what the grid may show.</summary>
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

    /// <summary>Whether the deck lets other clans in.</summary>
    public bool CheckAlmightyMode() => almighty > 0;

    /// <summary>Whether a deck has no more cards of other clans than it may have. Each copy counts.</summary>
    public bool CheckAlmighty(List<CardParam> deck) =>
        deck.SelectMany(card => Enumerable.Repeat(card.carddata, card.number.Value)).OfType<Card>().ToArray().KeepsToClans(leaderId, data);

    List<int> ClansOf(int leader) => [.. data.SD.sd_Clan.Where(clan => clan.leaderid.Contains(leader)).Select(clan => clan.ID)];

    void Disable(int index, params int[] entries)
    {
        foreach (var entry in entries.Where(entry => entry < filterParams[index].current.Length))
            filterParams[index].current[entry] = FilterParam.Disabled;
    }
}
