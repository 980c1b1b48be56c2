using Morvesk.Content.Story.Battles;
using staticdata;

namespace Morvesk.Content.Story;

/// <summary>The story of one leader, as it is told in a night.</summary>
public sealed record Night(SingleScenario Campaign)
{
    public List<SingleStage> Stages { get; } = [];
    public List<SingleStageClient> StageSteps { get; } = [];

    /// <summary>The rows of all scenes by their ids.</summary>
    public Dictionary<string, adventure_data[]> Scenes { get; } = [];
    public List<StoryBattle> Battles { get; } = [];
}
