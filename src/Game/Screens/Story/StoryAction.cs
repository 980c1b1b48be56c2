using System.Globalization;
using staticdata;

namespace Morvesk;

/// <summary>The events on the map between scenes: the army marches, places appear or are completed, an enemy blocks the way.</summary>
public sealed class StoryAction(StoryMapContorller map, StoryPartsMapDetail mapDetail, Node layer) : GameComponent(layer)
{
    readonly StoryArmy army = new(map);
    readonly StoryAEPlayer enemy = StoryBanners.CreateEnemy(layer), chapterEnd = StoryBanners.CreateChapterEnd(layer),
        newStage = StoryBanners.CreateNewStage(layer);

    SingleStage? SelectedStage => Data.Story.GetSingleStory(Stage.SingleStatus.selectstory);

    public Task Init(staticdata.Card leader) => army.Load(leader);

    /// <param name="event_type">One of <see cref="StoryEvent"/>.</param>
    public Task EventPlay(int event_type, string event_detail) => event_type switch
    {
        StoryEvent.March => SymbolUnitMove(event_detail),
        StoryEvent.PlacesAppear => SymbolOpenAction(event_detail),
        StoryEvent.PlacesCompleted => SymbolCloseAction(event_detail),
        _ => EnemyAEPlay(event_detail),
    };

    /// <summary>Announces the end of a chapter.</summary>
    public async Task StoryClear()
    {
        if (!RPCStory.GetStoryNewFlg() || SelectedStage is not { chapter_end: not 0 } stage)
            return;
        SoundManager.PlaySE(SE.Notice);
        chapterEnd.ReplaceText(0, stage.end_message);
        await chapterEnd.Play();
    }

    /// <summary>Announces a new stage, if one follows in the same chapter.</summary>
    public async Task StoryTelop()
    {
        var next = Array.Find(SD.sd_SingleStage, stage => stage.conditions.Contains(Stage.SingleStatus.selectstory));
        if (!RPCStory.GetStoryNewFlg() || next is null or { menu_type: StoryStageKind.Heading })
            return;
        SoundManager.PlaySE(SE.StoryNews);
        newStage.ReplaceText(0, GetHomeText("SINGLE_STORY_OPEN_SCENARIO_TELOP"));
        await newStage.Play();
    }

    /// <summary>Makes places appear one after another. Those already visible don't change.</summary>
    public async Task ShowPlaces(IEnumerable<int> areas)
    {
        var hidden = areas.Select(mapDetail.FindSymbol).OfType<StoryPartsIcon>().Where(static symbol => !symbol.IsVisible).ToArray();
        foreach (var symbol in hidden)
        {
            SoundManager.PlaySE(SE.Unlock);
            symbol.Appear();
            await Seconds(0.2f);
        }
        if (hidden is not [])
            await Seconds(1);
    }

    async Task SymbolUnitMove(string event_detail)
    {
        if (DataStory.SymbolSplit(event_detail) is not [var from, var to, ..] || mapDetail.FindSymbol(from) is null || mapDetail.FindSymbol(to) is null)
            return;
        SoundManager.PlaySE(SE.March);
        await army.March(DataStory.GetAreaPos(Data.Story.GetAreaMap(from)!), DataStory.GetAreaPos(Data.Story.GetAreaMap(to)!));
    }

    Task SymbolOpenAction(string event_detail) =>
        ShowPlaces(Data.Story.GetAllArea(Stage.SingleStatus.selectstory).Intersect(DataStory.SymbolSplit(event_detail)));

    async Task SymbolCloseAction(string event_detail)
    {
        foreach (var area in DataStory.SymbolSplit(event_detail))
        {
            if (mapDetail.FindSymbol(area) is not { } symbol)
                continue;
            SoundManager.PlaySE(SE.StoryNews);
            _ = Run(symbol.SymbolMainClose);
            await Seconds(0.2f);
        }
        await Seconds(1);
    }

    async Task EnemyAEPlay(string event_detail)
    {
        if (!int.TryParse(event_detail, CultureInfo.InvariantCulture, out var id) || Data.Card.GetCardData(id) is not { } card)
            return;
        await enemy.ReplaceWithMaskImage(0, card.AssetWidePicture(), card.AssetBundleCutin());
        enemy.ReplaceText(0, card.name);
        SoundManager.PlaySE(SE.StoryNews);
        await enemy.Play();
    }
}
