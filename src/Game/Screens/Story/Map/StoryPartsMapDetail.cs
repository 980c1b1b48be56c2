using System.Numerics;

namespace Morvesk;

/// <summary>What stands on the land: the places of the open story, the ways between them, and the names of the lands.</summary>
public sealed class StoryPartsMapDetail(StoryMapContorller land) : GameComponent(land.Node)
{
    /// <summary>What is seen of the land in the smallest window, between the title and the list of stages.</summary>
    static readonly Rect Room = Rect.Between(new(-316, -236), new(316, 364));

    /// <summary>What lies over it there: the button for the map, and the number of the stage.</summary>
    static readonly Rect[] Covered = [Rect.Between(new(130, -244), new(320, -140)), Rect.Between(new(-310, -260), new(-180, -200))];

    readonly Dictionary<int, StoryPartsIcon> symbolDic = [];
    readonly Dictionary<int, StoryWay> ways = [];
    StoryAreaName? names;

    SingleStatus Progress => Stage.SingleStatus;

    public StoryPartsIcon? Symbol(int area) => symbolDic.GetValueOrDefault(area);

    /// <summary>Puts up the places of all stages that were reached. Who stands there already stays as he is.</summary>
    public void SetStory()
    {
        names ??= new(land, Data.Story.GetMapList());
        foreach (var (story, _) in Progress.statusDetail)
        {
            AddWay(story);
            foreach (var area in Data.Story.GetAllArea(story))
                if (!symbolDic.ContainsKey(area) && Data.Story.GetAreaMap(area) is { } row)
                    symbolDic.Add(area, new(land, row));
        }
    }

    /// <summary>Shows what each place is for the chosen stage.</summary>
    /// <param name="isselect">Whether hidden ones are shown. While a stage is played, its places appear in their own time.</param>
    public void SelectSymbolUpdate(bool isselect)
    {
        var story = Progress.selectstory;
        var (main, sub, route) = (Data.Story.GetMainArea(story) ?? [], Data.Story.GetSubArea(story) ?? [], Progress.GetRouteSymbol());
        foreach (var (area, symbol) in symbolDic)
        {
            var isChosen = main.Contains(area) && !Progress.CheckPreNote(story);
            var status = sub.Contains(area) ? StoryPartsIcon.Status.Near
                : isChosen ? StatusOf(story)
                : main.Contains(area) || route.Contains(area) ? StoryPartsIcon.Status.Plain
                : StoryPartsIcon.Status.Hidden;
            symbol.SymbolUpdate(status, isChosen && Progress.GetStatus(story) != StoryState.Cleared);
            if (isselect && status != StoryPartsIcon.Status.Hidden)
                symbol.SetBaseCanvasGroup(1);
        }
        foreach (var (to, way) in ways)
        {
            way.Node.Active = to <= story;
            way.IsWalked = to < story || Progress.GetStatus(to) == StoryState.Cleared;
        }
    }

    /// <summary>From afar every place of the way is a plain town.</summary>
    public void MapModeSymbolView()
    {
        var route = Progress.GetRouteSymbol();
        foreach (var (area, symbol) in symbolDic)
        {
            symbol.SymbolUpdate(route.Contains(area) ? StoryPartsIcon.Status.Plain : StoryPartsIcon.Status.Hidden);
            if (route.Contains(area))
                symbol.SetBaseCanvasGroup(1);
        }
    }

    /// <summary>Lets the land go to the chosen stage. Without a place of its own it stays where it is.</summary>
    public void MapUpdate()
    {
        if (Data.Story.GetSingleStory(Progress.selectstory) is { } stage && Data.Story.GetMainArea(stage.ID) is [var first, ..] && Data.Story.GetAreaMap(first) is { } area)
            land.MoveTo(stage, DataStory.GetAreaPos(area));
        PlaceNames.Arrange(Places(), Room, Covered);
    }

    public void MapScrollEnabled()
    {
        land.MapScrollEnabled();
        PlaceNames.Arrange(Places());
        names?.Fade(1);
    }

    public void MapScrollDisabled()
    {
        land.MapScrollDisabled();
        names?.Fade(0);
    }

    /// <summary>The chosen place comes first, then as the way has led here, backwards.</summary>
    (StoryPartsIcon Symbol, Vector2 Place)[] Places()
    {
        var chosen = Data.Story.GetMainArea(Progress.selectstory) ?? [];
        return [.. chosen.Concat(Enumerable.Reverse(Progress.GetRouteSymbol())).Concat(symbolDic.Keys).Distinct()
            .Where(area => Symbol(area) is { IsHidden: false })
            .Select(area => (symbolDic[area], land.Seen(DataStory.GetAreaPos(Data.Story.GetAreaMap(area)!))))];
    }

    StoryPartsIcon.Status StatusOf(int story) => (Data.Story.CheckBattle(story), Progress.GetStatus(story) == StoryState.Cleared) switch
    {
        (true, false) => StoryPartsIcon.Status.Battle,
        (false, false) => StoryPartsIcon.Status.Scene,
        (true, true) => StoryPartsIcon.Status.ClearedBattle,
        (false, true) => StoryPartsIcon.Status.ClearedScene,
    };

    /// <summary>The way that the army takes to a stage.</summary>
    void AddWay(int story)
    {
        if (ways.ContainsKey(story) || MarchTo(story) is not { } march)
            return;
        if (march is [var from, var to] && Data.Story.GetAreaMap(from) is { } start && Data.Story.GetAreaMap(to) is { } goal)
            ways.Add(story, new(land.map3dobject, DataStory.GetAreaPos(start), DataStory.GetAreaPos(goal)));
    }

    int[]? MarchTo(int story) => (
        from step in SD.sd_SingleStageClient
        where step.story_id == story
        let march = Array.IndexOf(step.event_type, StoryEvent.March)
        where march >= 0
        select DataStory.SymbolSplit(step.event_detail[march])).FirstOrDefault();
}
