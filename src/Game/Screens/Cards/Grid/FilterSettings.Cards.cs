namespace Morvesk;

// Applies the filter. A card must match every row, but only one of the values chosen in it.
partial class FilterSettings
{
    /// <summary>Removes the cards that don't match from the list, and returns it.</summary>
    /// <param name="selectleaderid">The leader whose clans are shown unless the deck allows others; or 0.</param>
    public List<CardParam> SetFilter(List<CardParam> cardlist, int selectleaderid)
    {
        var states = Array.ConvertAll(filterParams, row => row.Effective);
        var armies = Armies(states[Army], selectleaderid);
        cardlist.RemoveAll(card => card.number.Value < 1 || card.carddata is not { } data
            || !Listed(Cost, data.cost) || !Open(Soldiers, data.attribute) || !Open(Level, data.houmotsu_lv) || !Listed(Rarity, data.rarity)
            || !armies.Contains(data.belonging) || !Listed(Bookmark, card.bookmark.Value)
            || !Listed(Release, data.version) || !Listed(Sub, data.sub_general) || !Formed(data.formation is [not 0, ..]));
        CheckUpdate = false;
        return cardlist;

        // Cards of a disabled entry match; cards without an entry don't.
        bool Listed(int row, int value) => filterParams[row].IndexOf(value) is >= 0 and var entry && states[row][entry] != FilterParam.Off;

        // Cards of a disabled entry don't match; cards without an entry do.
        bool Open(int row, int value) => filterParams[row].IndexOf(value) is not (>= 0 and var entry) || states[row][entry] == FilterParam.Chosen;

        bool Formed(bool hasFormation) => states[Form] is not [var without, var with, ..]
            || (without != FilterParam.Off) == (with != FilterParam.Off) || hasFormation == (with != FilterParam.Off);
    }

    /// <summary>The clans of the chosen leaders.</summary>
    HashSet<int> Armies(int[] states, int selectleaderid)
    {
        var row = filterParams[Army];
        var only = row.IndexOf(selectleaderid);
        var isNarrow = selectleaderid != 0 && almighty <= 0;
        var armies = new HashSet<int>();
        for (var i = 0; i < states.Length; i++)
        {
            if (states[i] != FilterParam.Chosen || (isNarrow && i > 0 && i != only))
                continue;
            if (row.table[i] == 0)
                armies.Add(0);
            else
                armies.UnionWith(ClansOf(row.table[i]));
        }
        return armies;
    }
}
