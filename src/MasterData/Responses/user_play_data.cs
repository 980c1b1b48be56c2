namespace Morvesk;

/// <summary>Progress in one stage of the story.</summary>
public sealed class user_play_data : IDataPool
{
    public int story_id; // SingleStage id
    public int status;
}
