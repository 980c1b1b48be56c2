namespace Morvesk;

// Applies the filter. A card must match every row, but only one of the values chosen in it.
partial class FilterSettings
{
    /// <summary>Removes the cards that don't match from the list, and returns it.</summary>
    /// <param name="selectleaderid">The leader whose clans are shown unless the deck allows others; or 0.</param>
    public List<CardParam> SetFilter(List<CardParam> cardlist, int selectleaderid)
    {
        var states = Array.ConvertAll(filterParams, row => row.EffectiveStates);
        var chosenClans = GetChosenClans(states[Army], selectleaderid);
        cardlist.RemoveAll(card => card.number.Value < 1 || card.carddata is not { } data
            || !Matches(Cost, data.cost) || !MatchesIfListed(SoldierTypes, data.attribute)
            || !MatchesIfListed(TreasureLevel, data.houmotsu_lv) || !Matches(Rarity, data.rarity)
            || !chosenClans.Contains(data.belonging) || !Matches(Bookmark, card.bookmark.Value)
            || !Matches(Release, data.version) || !Matches(SubLeaders, data.sub_general) || !MatchesFormation(data.formation is [not 0, ..]));
        CheckUpdate = false;
        return cardlist;

        // Cards of a disabled entry match; cards without an entry don't.
        bool Matches(int row, int value) => filterParams[row].FindEntryFor(value) is >= 0 and var entry && states[row][entry] != FilterParam.Off;

        // Cards of a disabled entry don't match; cards without an entry do.
        bool MatchesIfListed(int row, int value) => filterParams[row].FindEntryFor(value) is not (>= 0 and var entry) || states[row][entry] == FilterParam.Chosen;

        bool MatchesFormation(bool hasFormation) => states[Formations] is not [var without, var with, ..]
            || (without != FilterParam.Off) == (with != FilterParam.Off) || hasFormation == (with != FilterParam.Off);
    }

    /// <summary>The clans of the chosen leaders.</summary>
    HashSet<int> GetChosenClans(int[] states, int selectleaderid)
    {
        var row = filterParams[Army];
        var leaderEntry = row.FindEntryFor(selectleaderid);
        var isRestricted = selectleaderid != 0 && almighty <= 0;
        var chosenClans = new HashSet<int>();
        for (var i = 0; i < states.Length; i++)
        {
            if (states[i] != FilterParam.Chosen || (isRestricted && i > 0 && i != leaderEntry))
                continue;
            if (row.table[i] == 0)
                chosenClans.Add(0);
            else
                chosenClans.UnionWith(GetLeaderClans(row.table[i]));
        }
        return chosenClans;
    }
}
