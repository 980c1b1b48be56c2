namespace staticdata;

/// <summary>The voice of a card: a cue for each occasion.</summary>
public sealed class Voice : IStaticData
{
    public int ID;
    public string actor_name = "";
    public string battle_cue = "";
    public string before_cue = "";
    public string emotion_cue = "";
    public string greeting_cue = "";
    public string result_cue = "";
    public string scenario_cue = "";
    public string title_cue = "";
    public string tutorial_cue = "";
    public int version; // of the asset bundle
}
