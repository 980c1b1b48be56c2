namespace Morvesk;

// What passes. Rows narrow the list together; within a row any chosen value will do.
partial class FilterSettings
{
    /// <summary>Removes what does not pass from the list, and hands it back.</summary>
    /// <param name="selectleaderid">The leader of a deck, whose clans are wanted unless the deck lets others in; or 0.</param>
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

        // A disabled entry lets its cards pass; who has no entry does not.
        bool Listed(int row, int value) => filterParams[row].IndexOf(value) is >= 0 and var entry && states[row][entry] != FilterParam.Off;

        // A disabled entry removes its cards; who has no entry passes.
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
