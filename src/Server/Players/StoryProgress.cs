namespace Morvesk.Server;

/// <summary>Where a player stands in the story.</summary>
sealed class StoryProgress
{
    public List<user_play_data> Campaigns = []; // the furthest stage of each campaign that is open
    public int Stage; // under way, or played last
    public int Step; // of that stage
    public List<int> Won = []; // SingleStage ids: their battles are won, and their ends are still to come
    public List<int> Steps = []; // SingleStageClient ids: seen in stages that are not cleared yet
}
