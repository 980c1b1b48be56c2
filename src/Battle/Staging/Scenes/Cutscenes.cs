namespace Morvesk;

/// <summary>All cut-scenes by the names that commands and master data use. Later ones are drawn over earlier ones.</summary>
static class Cutscenes
{
    public const string Field = "stage-opening";

    public static Dictionary<string, Cutscene> Build(Node shows)
    {
        var scenes = new Dictionary<string, Cutscene>
        {
            [Field] = new FieldScene(shows),
            [CutsceneName.Opening] = new OpeningScene(shows),
            [CutsceneName.Order] = new OrderScene(shows),
            [CutsceneName.TurnChange] = new TurnScene(shows),
            [CutsceneName.FormationBefore] = new CallScene(shows),
            [CutsceneName.SummonEpic] = new EpicScene(shows),
        };
        foreach (var formation in shows.Stage.SD.sd_Formation.Select(static row => row.cutscene).Distinct())
            scenes[formation] = new FormationScene(shows, formation);
        return scenes;
    }
}
