namespace Morvesk;

/// <summary>All cut-scenes by the names that commands and master data use. Later ones are drawn over earlier ones.</summary>
static class Cutscenes
{
    public const string Field = "stage-opening";

    public static Dictionary<string, Cutscene> Build(Node parent)
    {
        var scenes = new Dictionary<string, Cutscene>
        {
            [Field] = new FieldScene(parent),
            [CutsceneName.Opening] = new OpeningScene(parent),
            [CutsceneName.TurnOrder] = new TurnOrderScene(parent),
            [CutsceneName.TurnChange] = new TurnScene(parent),
            [CutsceneName.FormationCall] = new FormationCallScene(parent),
            [CutsceneName.SummonEpic] = new EpicScene(parent),
        };
        foreach (var formation in parent.Stage.SD.sd_Formation.Select(static row => row.cutscene).Distinct())
            scenes[formation] = new FormationScene(parent, formation);
        return scenes;
    }
}
