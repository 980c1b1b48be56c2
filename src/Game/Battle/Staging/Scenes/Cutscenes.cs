namespace Morvesk;

/// <summary>All cut-scenes by their names, which commands and master data use. Later ones lie over earlier ones.</summary>
static class Cutscenes
{
    public const string Field = "stage-opening", Formation = "formation";

    public static Dictionary<string, Cutscene> Build(Node shows) => new()
    {
        [Field] = new FieldScene(shows),
        [CutsceneName.Opening] = new OpeningScene(shows),
        [CutsceneName.Order] = new OrderScene(shows),
        [CutsceneName.TurnChange] = new TurnScene(shows),
        [CutsceneName.FormationBefore] = new CallScene(shows),
        [Formation] = new FormationScene(shows),
        [CutsceneName.SummonEpic] = new EpicScene(shows),
    };
}
