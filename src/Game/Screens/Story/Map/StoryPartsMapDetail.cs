using System.Numerics;

namespace Morvesk;

/// <summary>The objects on the map: the places of the current story, the paths between them, and the names of the lands.</summary>
public sealed class StoryPartsMapDetail(StoryMapContorller map) : GameComponent(map.Node)
{
    /// <summary>The visible part of the map in the smallest window, between the title and the list of stages.</summary>
    static readonly Rect VisibleArea = Rect.Between(new(-316, -236), new(316, 364));

    /// <summary>The areas covered there by the map button and the stage number.</summary>
    static readonly Rect[] AreasUnderButtons = [Rect.Between(new(130, -244), new(320, -140)), Rect.Between(new(-310, -260), new(-180, -200))];

    readonly Dictionary<int, StoryPartsIcon> symbolDic = [];
    readonly Dictionary<int, MapPath> paths = [];
    StoryAreaName? names;

    SingleStatus Progress => Stage.SingleStatus;

    public StoryPartsIcon? FindSymbol(int area) => symbolDic.GetValueOrDefault(area);

    /// <summary>Adds the places of all stages reached so far. Existing ones don't change.</summary>
    public void SetStory()
    {
        names ??= new(map, Data.Story.GetMapList());
        foreach (var (story, _) in Progress.statusDetail)
        {
            AddPath(story);
            foreach (var area in Data.Story.GetAllArea(story))
                if (!symbolDic.ContainsKey(area) && Data.Story.GetAreaMap(area) is { } row)
                    symbolDic.Add(area, new(map, row));
        }
    }

    /// <summary>Updates all places for the chosen stage.</summary>
    /// <param name="isselect">Whether to reveal hidden places. While a stage is played, they appear one by one.</param>
    public void SelectSymbolUpdate(bool isselect)
    {
        var story = Progress.selectstory;
        var (main, sub, route) = (Data.Story.GetMainArea(story) ?? [], Data.Story.GetSubArea(story) ?? [], Progress.GetRouteSymbol());
        foreach (var (area, symbol) in symbolDic)
        {
            var isChosen = main.Contains(area) && !Progress.CheckPreNote(story);
            var status = sub.Contains(area) ? StoryPartsIcon.Status.Neighbour
                : isChosen ? GetPlaceStatus(story)
                : main.Contains(area) || route.Contains(area) ? StoryPartsIcon.Status.Plain
                : StoryPartsIcon.Status.Hidden;
            symbol.SymbolUpdate(status, isChosen && Progress.GetStatus(story) != StoryState.Cleared);
            if (isselect && status != StoryPartsIcon.Status.Hidden)
                symbol.SetBaseCanvasGroup(1);
        }
        foreach (var (to, path) in paths)
        {
            path.Node.Active = to <= story;
            path.IsWalked = to < story || Progress.GetStatus(to) == StoryState.Cleared;
        }
    }

    /// <summary>From afar, all places on the route are plain towns.</summary>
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

    /// <summary>Moves the map to the chosen stage, if that has a place.</summary>
    public void MapUpdate()
    {
        if (Data.Story.GetSingleStory(Progress.selectstory) is { } stage && Data.Story.GetMainArea(stage.ID) is [var first, ..] && Data.Story.GetAreaMap(first) is { } area)
            map.MoveTo(stage, DataStory.GetAreaPos(area));
        PlaceNames.Arrange(GetPlacesToLabel(), VisibleArea, AreasUnderButtons);
    }

    public void MapScrollEnabled()
    {
        map.MapScrollEnabled();
        PlaceNames.Arrange(GetPlacesToLabel());
        names?.FadeAll(1);
    }

    public void MapScrollDisabled()
    {
        map.MapScrollDisabled();
        names?.FadeAll(0);
    }

    /// <summary>The chosen place first, then the route that led there, in reverse.</summary>
    (StoryPartsIcon Symbol, Vector2 Position)[] GetPlacesToLabel()
    {
        var chosen = Data.Story.GetMainArea(Progress.selectstory) ?? [];
        return [.. chosen.Concat(Enumerable.Reverse(Progress.GetRouteSymbol())).Concat(symbolDic.Keys).Distinct()
            .Where(area => FindSymbol(area) is { HasHiddenStatus: false })
            .Select(area => (symbolDic[area], map.GetFinalWindowPosition(DataStory.GetAreaPos(Data.Story.GetAreaMap(area)!))))];
    }

    StoryPartsIcon.Status GetPlaceStatus(int story) => (Data.Story.CheckBattle(story), Progress.GetStatus(story) == StoryState.Cleared) switch
    {
        (true, false) => StoryPartsIcon.Status.Battle,
        (false, false) => StoryPartsIcon.Status.Scene,
        (true, true) => StoryPartsIcon.Status.ClearedBattle,
        (false, true) => StoryPartsIcon.Status.ClearedScene,
    };

    /// <summary>Adds the army's path to a stage.</summary>
    void AddPath(int story)
    {
        if (paths.ContainsKey(story) || FindMarch(story) is not { } march)
            return;
        if (march is [var from, var to] && Data.Story.GetAreaMap(from) is { } start && Data.Story.GetAreaMap(to) is { } goal)
            paths.Add(story, new(map.map3dobject, DataStory.GetAreaPos(start), DataStory.GetAreaPos(goal)));
    }

    int[]? FindMarch(int story) => (
        from step in SD.sd_SingleStageClient
        where step.story_id == story
        let index = Array.IndexOf(step.event_type, StoryEvent.March)
        where index >= 0
        select DataStory.SymbolSplit(step.event_detail[index])).FirstOrDefault();
}
