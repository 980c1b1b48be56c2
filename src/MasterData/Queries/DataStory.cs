using System.Globalization;
using System.Numerics;

namespace Morvesk;

/// <summary>Campaigns, their stages and the story map.</summary>
public sealed class DataStory(IStaticDataPool data, Func<DATAPOOL> answers)
{
    /// <summary>Card id of the leader whose story the player is browsing.</summary>
    public int leaderid { get; set; }

    /// <summary>Called when the player has chosen a deck, to start the battle.</summary>
    public Action? OnSelectDeck { get; set; }

    public StoryMap? GetStoryMap(int id) => Array.Find(data.SD.sd_StoryMap, row => row.ID == id);
    public StoryMap[] GetMapList() => data.SD.sd_StoryMap;
    public StoryAreaMap? GetAreaMap(int id) => Array.Find(data.SD.sd_StoryAreaMap, row => row.ID == id);
    public SingleScenario? GetSingleScenario(int id) => Array.Find(data.SD.sd_SingleScenario, row => row.ID == id);
    public SingleStage? GetSingleStory(int storyId) => Array.Find(data.SD.sd_SingleStage, row => row.ID == storyId);
    public SingleStageClient? GetSingleStoryAction(int id) => Array.Find(data.SD.sd_SingleStageClient, row => row.ID == id);
    public StoryTips? GetStoryTips(int tipsId) => Array.Find(data.SD.sd_StoryTips, row => row.tips_id == tipsId);

    /// <summary>The first stage that requires this one to be cleared.</summary>
    public int GetNextStory(int storyId) =>
        data.SD.sd_SingleStage.Require(row => row.conditions.Contains(storyId), $"what follows stage {storyId}").ID;

    public bool CheckBattle(int storyId) => GetStage(storyId).menu_type == StoryStageKind.Battle;

    public static float GetSingleStageOffsetY(SingleStage stage) => -(stage.map_offsetY / 100f);
    public static float GetSingleStageMapRotate(SingleStage stage) => stage.map_rotate / 100f;
    public static Vector2 GetAreaPos(StoryAreaMap area) => new(area.icon_posx / 100f, area.icon_posy / 100f);
    public static Vector2 GetAreaNamePos(StoryMap map) => new(map.posx / 100f, map.posy / 100f);

    public static int[] SymbolSplit(string text) => Array.ConvertAll(text.Split(','), piece => int.Parse(piece, CultureInfo.InvariantCulture));

    public int[]? GetMainArea(int storyId) => ParseAreas(GetStage(storyId).main_area_id);
    public int[]? GetSubArea(int storyId) => ParseAreas(GetStage(storyId).sub_area_id);
    public int[] GetAllArea(int storyId) => [.. GetMainArea(storyId) ?? [], .. GetSubArea(storyId) ?? []];

    /// <summary>The scenarios that the last story answer unlocked, if any.</summary>
    /// <param name="selectstory">The stage that the player selected last.</param>
    public List<int>? GetOpenScenario(int selectstory) =>
        GetStage(selectstory).release_id is { Length: > 0 } released && answers().story_detail is { new_flag: true } ? [.. released] : null;

    SingleStage GetStage(int storyId) => data.SD.sd_SingleStage.Require(row => row.ID == storyId, storyId);

    static int[]? ParseAreas(string ids) => ids is "" ? null : SymbolSplit(ids);
}
