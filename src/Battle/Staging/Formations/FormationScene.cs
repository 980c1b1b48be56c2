using System.Numerics;
using staticdata;
using static Morvesk.Platform.ExitCondition;

namespace Morvesk;

/// <summary>
/// The scene of a formation: its members march to their cells, banners with large characters fall behind them, and drums announce the name. It
/// is built from the formation's cells.
/// </summary>
sealed class FormationScene : Cutscene
{
    const int MaxMembers = FormationCells.MaxMembers;

    /// <summary>The upper edge of the banners.</summary>
    const float BannerTop = 552;

    static readonly Vector2 CanvasSize = WindowArea.MaxCanvasSize;
    static readonly Color Sand = Color.Hex(0xF2C88A);

    static readonly Motion FallIn = new Motion("FallIn").MoveY("Cloth", (0, 700), (0.3f, 0, Ease.OutBack))
        .Rotate("Cloth", (0, 3), (0.3f, -2, Ease.OutSine), (0.7f, 1.4f, Ease.InOutSine), (1.2f, 0, Ease.InOutSine));
    static readonly StateMachine BannerMachine = CreateTriggeredMachine("FallIn", FallIn);

    static readonly Motion Light = new Motion("Light").Fade("Light", (0, 0), (0.12f, 1), (0.7f, 0.8f)).Scale("Light", (0, 0.8f), (0.12f, 1.08f), (0.3f, 1));
    static readonly StateMachine CellMachine = CreateTriggeredMachine("Light", Light);

    static readonly StateMachine MemberMachine = new StateMachine()
        .State("March").To("Raise", ExitCondition.Is("Bool_Animation")).State("Raise", new Motion("Raise").Call(0, "Raise"));

    static readonly StateMachine TitleMachine = CreateTitleMachine();

    readonly FormationCells cells;
    readonly BundleMoviePlayer movie;
    readonly Animator animator;
    readonly Member[] members;
    readonly Image ground, ribbon;
    readonly Node floor, clouds;

    /// <param name="name">The scene's name, which formations and movies use for it.</param>
    public FormationScene(Node parent, string name) : base(parent)
    {
        cells = new(SD, name);
        ground = Node.Picture(CanvasSize.X, CanvasSize.Y);
        floor = new Node("Floor", Node);
        foreach (var (position, size) in cells.FreeCells)
            SetUpCell(new("Free", floor), position, size).SetAlpha(0.16f);
        var lights = Enumerable.Range(0, cells.Count).Select(CreateCell).ToArray();
        var largeCopies = new Node("Giants", Node);
        var banners = Enumerable.Range(0, cells.Count).Select(i => Banner(largeCopies, i)).ToArray();
        movie = new(new("March", Node)) { dataname = name };
        DelayStartUntil(Run(movie.InitializeAsync));

        // Distant figures first, since later ones are drawn over them.
        members = new Member[cells.Count];
        foreach (var i in Enumerable.Range(0, cells.Count).OrderByDescending(i => cells.GetMemberPosition(i).Y))
            members[i] = new(new Node("Member", Node), movie, i, cells.GetMemberScale(i));
        clouds = new("Clouds", Node);
        var dust = members.Select((_, i) => new Node("Dust", clouds) { Position = cells.GetMemberPosition(i) - new Vector2(0, 14) }).ToArray();
        foreach (var emitter in dust)
            DelayStartUntil(Run(async () => _ = new Particles(emitter, Dust with { Sprite = await Stage.Assets.Load<Sprite>("", "fx-dust") })));

        var title = new Node("Title", Node) { Position = new(0, -448) };
        var silk = title.Box(620, 120, "Silk");
        var panel = silk.Panel("ribbon-red", Ground.Kind.Lacquer);
        ribbon = panel.Get<Image>()!;
        Texts[0] = panel.Label("", 62).FitWidth(470);
        Texts[0].Node.Position = new(0, 9);
        _ = new Animator(title, TitleMachine);
        _ = new Drum(title);

        _ = new Formation_Cutscene_Animation(Node)
        {
            Obj = [.. banners, .. lights, .. dust], ObjGroup1 = [.. members.Select(static member => member.Node)], Title = title,
        };
        animator = new(Node, new StateMachine().State("Standby").To("Scene", Fired("SceneStart")).State("Scene", CreateClip(cells.Count)));
    }

    static ParticleSettings Dust => new()
    {
        Count = 10, Area = new(110, 10), Life = (0.4f, 0.8f), Direction = (10, 170), Speed = (50, 190), Drag = 3, Sizes = [24, 64, 78], Scale = (0.7f, 1.2f),
        Colors = [Sand with { A = 0.7f }, Sand with { A = 0.5f }, Sand with { A = 0 }],
    };

    /// <summary>The parameter "Player" must be set before.</summary>
    public override void Preload()
    {
        // Loaded late: it is large, and most battles see no formation.
        DelayStartUntil(ground.Load("", "ground-formation"));
        DelayStartUntil(Run(() => members[0].Preload(IsSet("Player"))));
    }

    protected override Sequence Play()
    {
        var isOwn = IsSet("Player");
        movie.SetPlayerTurn(isOwn);
        floor.Scale = clouds.Scale = new(isOwn ? 1 : -1, 1, 1);
        ribbon.Show("", isOwn ? "ribbon-red" : "ribbon-blue");
        foreach (var member in members)
            _ = Run(() => member.MarchIn(isOwn));
        foreach (var (name, value) in Parameters)
            animator.Set(name, value);
        animator.Trigger("SceneStart");
        movie.Play("_start");
        ground.Node.Scale = new(1.1f);
        return this.Sequence().Then(ground.Node.ScaleTo(1, 2.6f, Ease.OutSine));
    }

    /// <summary>The parts are numbered: banners, then cells, then dust, one each per member.</summary>
    static Motion CreateClip(int count)
    {
        var clip = new Motion("Scene", 2.6f).Call(1.05f, "CharAnimation", 0).Call(1.45f, "ObjGroup1_Animator_Bool_Animation_true");
        for (var i = 0; i < count; i++)
        {
            clip.Call(0.1f + i * 0.12f, "Animator_Trigger_Animation", i).Call(1.3f + i * 0.13f, "Animator_Trigger_Animation", count + i)
                .Call(FormationMovie.GetArrivalTime(i) - 0.1f, "PlayParticle", 2 * count + i);
        }
        return clip;
    }

    /// <summary>One drum stroke per member.</summary>
    static StateMachine CreateTitleMachine()
    {
        var machine = new StateMachine().State("Away", new Motion("Away").Scale("Silk", (0, 0)));
        for (var count = 1; count <= MaxMembers; count++)
            machine.To($"Come {count}", Fired("Trigger_Animation"), ExitCondition.Is("CharCount", count));
        for (var count = 1; count <= MaxMembers; count++)
        {
            var entry = new Motion($"Come {count}").Scale("Silk", (0, 0), (0.04f, 1.9f), (0.16f, 1, Ease.InQuad), (1.4f, 1.04f));
            for (var stroke = 0; stroke < count; stroke++)
                entry.Call(0.14f + stroke * 0.15f, "Beat");
            machine.State($"Come {count}", entry);
        }
        return machine;
    }

    static StateMachine CreateTriggeredMachine(string state, Motion motion) =>
        new StateMachine().State("Waiting").To(state, Fired("Trigger_Animation")).State(state, motion);

    Node CreateCell(int member)
    {
        var cell = new Node("Cell", floor);
        SetUpCell(cell, cells.GetMemberPosition(member), cells.GetMemberScale(member)).SetAlpha(0.8f);
        var light = new Node("Light", cell);
        _ = new Group(light) { Opacity = 0 };
        _ = new Image(light.Box(186, 186)) { Tint = Colours.Gold with { A = 0.6f } };
        light.Picture("glow-frame", 236, 236);
        _ = new Animator(cell, CellMachine);
        return cell;
    }

    static Image SetUpCell(Node cell, Vector2 position, float size)
    {
        (cell.Position, cell.Scale) = (position, new Vector3(1, 0.56f, 1) * size);
        return cell.Picture("cell-chosen", 200, 200);
    }

    /// <summary>Banners hang from left to right for both sides, so that they can be read. Behind each is a large pale copy.</summary>
    Node Banner(Node largeCopies, int member)
    {
        var (step, size) = cells.Count switch { <= 2 => (240f, 1f), 3 => (190, 0.92f), _ => (146, 0.75f) };
        var isMiddle = cells.Count == 3 && member == 1;
        var x = (member - (cells.Count - 1) / 2f) * step;
        var largeCopy = Images[member + MaxMembers] = largeCopies.Picture(250, 560);
        (largeCopy.Node.Position, largeCopy.Node.Scale, largeCopy.Tint) = (new(x * 1.3f, 60), new(2.3f), Colours.Bone with { A = 0.13f });
        var banner = new Node("Banner", Node) { Position = new(x, BannerTop + (isMiddle ? 22 : -30)), Scale = new(size * (isMiddle ? 1.08f : 1)) };
        var cloth = new Node("Cloth", banner) { Position = new(0, 700) };
        Images[member] = cloth.Picture(250, 560);
        Images[member].Node.Pivot = new(0.5f, 1);
        _ = new Animator(banner, BannerMachine);
        return banner;
    }

    /// <summary>A common soldier who follows the figure in the movie.</summary>
    sealed class Member : GameComponent
    {
        const float Size = 0.96f;

        readonly BundleMoviePlayer movie;
        readonly int index;
        readonly float size;
        Fighter? soldier;

        public Member(Node node, BundleMoviePlayer movie, int index, float size) : base(node)
        {
            (this.movie, this.index, this.size) = (movie, index, size);
            _ = new Animator(node, MemberMachine);
        }

        /// <summary>Loads the figure before it is needed.</summary>
        public Task Preload(bool isOwn) => FindModel() is { } model
            ? Stage.Assets.Load<PuppetSheet>(model.AssetBundle(), GetFigureName(model, isOwn), owner: this)
            : Task.CompletedTask;

        public async Task MarchIn(bool isOwn)
        {
            soldier?.Node.Destroy();
            // By then the movie has moved it to its starting point.
            await NextFrame;
            if (FindModel() is not { } model)
                return;
            soldier = await Fighter.Load(Node, new(default, Size * size), model, GetFigureName(model, isOwn), lunge: 0);
            soldier?.Animate("charge");
            await Seconds(FormationMovie.GetArrivalTime(index));
            soldier?.Animate("idle");
        }

        Model? FindModel() => Array.Find(SD.sd_Model, static row => row.ID == SoldierKind.Spears);

        /// <summary>Larger figures than in a fight.</summary>
        static string GetFigureName(Model model, bool isOwn) => $"{(isOwn ? model.player_unit : model.enemy_unit)}_scene";

        public void Raise() => soldier?.Animate("skill");

        protected override void OnLateUpdate() => Node.Position = movie.GetLocalPosition(index);
    }

    sealed class Drum(Node node) : GameComponent(node)
    {
        public void Beat() => SoundManager.PlaySE(SE.DrumBeat);
    }
}
