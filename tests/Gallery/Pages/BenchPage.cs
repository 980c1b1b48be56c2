using static Morvesk.Platform.ExitCondition;

namespace Morvesk.Gallery;

/// <summary>Small things to try movement, copies, particles and clips. Their keys work here too.</summary>
static class BenchPage
{
    static readonly StateMachine Nodding = new StateMachine().State("Standby").To("Scene", Fired("SceneStart"))
        .State("Scene", new Motion("Scene").Rotate("Sign", (0, 0), (0.2f, 20), (0.4f, -20), (0.6f, 0))).To("Standby", Ended);

    public static void Build(Node page)
    {
        var buttons = page.Bottom(240).Grid(190, 56, columns: 3, gap: 8);
        var bench = page.RemainingSpace();
        var (lamp, burst) = (CreateTemplate(bench, "glow-lamp"), CreateTemplate(bench, "burst"));
        Node from = new("From", bench) { Position = new(-220, 260) }, to = new("To", bench) { Position = new(220, 260) };
        Add("Move", new ObjectMoveTest(new("Moves", bench), lamp, burst, from, to).Press);
        Add("Create", new Test_CreateObject(new("Copies", bench), burst, new(0, 140), objectRotate: 30).Press);
        _ = new Test_DestroyObject(bench.Label("gone after 5 s", 22).Node);

        bench.Stage.Run(async () =>
        {
            var spark = await bench.Stage.Assets.Load<Sprite>("", "spark", owner: bench);
            Add("Particles", new ForCaputureParticle(new(new("Particles", bench), new() { Sprite = spark, Count = 24, Speed = (120, 420), Drag = 4, Sizes = [26, 0] })).Press);
        });

        var figure = new ModelViewer(new("Figure", bench) { Position = new(-140, -330) }) { unitScale = 0.8f };
        _ = figure.Run(() => figure.ChangeModel(bench.Stage.SD.sd_Model[0]));
        var unit = new UnitController(figure);
        Add("Attack", unit.BoardAttack);
        Add("Death", unit.BoardDeath);
        Add("Reset", unit.AnimReset);
        Add("March", () => unit.UnitMove(new(figure.Node.Position.X < 0 ? 280 : -280, 0)));

        var nodding = new Node("Nodding", bench) { Position = new(200, 0) };
        nodding.Picture("seal-march", 93, 158).Node.Name = "Sign";
        var animator = new Animator(nodding, Nodding);
        Add("Clip", new RecCutscene(animator, RecCutscene.List.SceneStart).StartFunc);
        Add("State", new SampleAnimator(nodding).State);

        var banner = new Node("Clips", bench) { Scale = new(0.4f), Position = new(-180, 60) };
        Add("Banner", new CutsceneStarter(KeyframeClips.All[3].Build(banner)).CutscenePlay);
        Add("Fight", () => _ = new SceneController(page));

        void Add(string name, Action action) => buttons.FlatButton($"Button_{name}", name, "", action, 190, 56);
    }

    static Node CreateTemplate(Node parent, string picture)
    {
        var template = parent.Picture(picture, 110, 110).Node;
        template.Hide();
        return template;
    }
}
