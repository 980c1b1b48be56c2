namespace Morvesk.Server;

/// <summary>A player's progress in the stories.</summary>
sealed class StoryProgress
{
    public List<user_play_data> Campaigns = []; // the furthest stage of each campaign that is open
    public int Stage; // the current stage, or the last one played
    public int Step; // the current step of that stage
    public List<int> Won = []; // SingleStage ids of stages whose battle is won but which are not finished
    public List<int> Steps = []; // SingleStageClient ids of steps seen in stages that are not cleared yet
}
