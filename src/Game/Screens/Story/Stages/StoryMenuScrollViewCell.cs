namespace Morvesk;

/// <summary>A stage in the list, with its title, its opponent and its reward.</summary>
public sealed partial class StoryMenuScrollViewCell : GameComponent
{
    readonly Node statusNewImage, statusClearImage, rewardSumiCGroup, start;
    readonly Group group;

    /// <param name="index">The index in the list.</param>
    public StoryMenuScrollViewCell(Node list, SingleStatusDettail item, int index) : base(list.Box(Width, Height, $"{BUTTON_MENU}-{item.story_id}-{index}"))
    {
        Index = index;
        _ = new HitArea(Node);
        _ = new CustomButtonClickEvent(Node);
        var story = Data.Story.GetSingleStory(item.story_id)!;
        var page = Node.Panel("panel-parchment", Ground.Kind.Parchment);
        (statusNewImage, statusClearImage, rewardSumiCGroup, start) = Stage.SingleStatus.CheckPreNote(item.story_id) ? AddHeading(page, story) : AddStage(page, story);
        group = new(Node);
        SetStatus(item.status);
    }

    public int Index { get; }

    public void SetStatus(int status)
    {
        statusNewImage.Active = status == StoryState.New;
        statusClearImage.Active = rewardSumiCGroup.Active = status == StoryState.Cleared;
    }

    /// <summary>Only the stage in the middle has a start button.</summary>
    public void SelectCell(bool visible)
    {
        start.Active = visible;
        _ = group.Fade(visible ? 1 : 0.62f, 0.2f);
    }
}
