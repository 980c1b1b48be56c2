namespace Morvesk.Gallery;

/// <summary>Cut-scenes that are made of timelines: the draw for the first turn, and formations with two, three and four members.</summary>
static class TimelinesPage
{
    public static void Build(Node page)
    {
        var stage = page.Stage;
        var choices = page.Bottom(150).Grid(300, 64, columns: 2, gap: 8);
        var effects = new Node("Shows", page);
        var manager = new CutsceneManager(effects);
        var loading = stage.Run(manager.customMovieInitialize);

        Add("Order", async () =>
        {
            await manager.LoadCutscene(CUTSCENE_GAME.ORDER);
            manager.SetOrder(0);
            await manager.PlayCutscene(CUTSCENE_GAME.ORDER);
        });
        foreach (var formation in stage.SD.sd_Formation.Where(static row => row.cutscene is "formation-1" or "formation-3" or "formation-5").DistinctBy(static row => row.cutscene))
            Add(formation.name, async () =>
            {
                await loading;
                await manager.LoadFormationCutscene(formation);
                await Wait.All(formation.fpos_c.Select(name => manager.LoadFormationName(name, formation.AssetBundle())));
                manager.ChangeFormationTexture(formation);
                await manager.PlayCutscene(formation.cutscene);
            });

        void Add(string name, Func<Task> play) =>
            choices.FlatButton($"Button_{name.Replace(" ", "")}", name, "", async () =>
            {
                manager.AllCutosceneDisable();
                await play();
                await Seconds(0.5f);
                manager.AllCutosceneDisable();
            }, width: 300, height: 64);
    }
}
