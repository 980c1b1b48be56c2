namespace staticdata;

/// <summary>The events in a step of the story.</summary>
public sealed class SingleStageClient : IStaticData
{
    public int ID;
    public int chapter_end;
    public int chapter_id;
    public string[] event_detail = [];
    public int[] event_type = [];
    public int story_id; // SingleStage id
}
