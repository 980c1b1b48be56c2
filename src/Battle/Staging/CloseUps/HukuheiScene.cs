using static Morvesk.Platform.ExitCondition;

namespace Morvesk;

/// <summary>An ambush: reeds part at night, eyes shine, and a blade flashes.</summary>
sealed class HukuheiScene : BattlePart
{
    static readonly string[] Pictures = ["glow-lamp", "ambush-eyes", "ambush-reeds", "stroke"];

    static readonly Color Night = Color.Hex(0x0E1626), Moon = Color.Hex(0x9FB8D8);

    static readonly Motion Clip = new Motion("Ambush", 1.6f)
        .Set<BattleWipe_V>("Wiped", static (wipe, range) => wipe.range = range, (0, 0), (0.16f, 1, Ease.OutQuad))
        .MoveX("LeftReeds", (0, -130), (0.3f, -136), (0.62f, -330, Ease.InOutSine), (0.98f, -320), (1.1f, -470, Ease.OutQuad))
        .MoveX("RightReeds", (0, 130), (0.3f, 136), (0.62f, 330, Ease.InOutSine), (0.98f, 320), (1.1f, 470, Ease.OutQuad))
        .Rotate("LeftReeds", (0, 0), (0.3f, 1.5f), (0.62f, 7, Ease.InOutSine), (1.1f, 16, Ease.OutQuad))
        .Rotate("RightReeds", (0, 0), (0.3f, -1.5f), (0.62f, -7, Ease.InOutSine), (1.1f, -16, Ease.OutQuad))
        .Fade("Eyes", (0.42f, 0), (0.58f, 1)).Scale("Eyes", (0.42f, 0.9f), (0.98f, 1), (1.12f, 1.3f, Ease.OutQuad))
        .Fade("Sign", (0.72f, 0), (0.8f, 1)).Scale("Sign", (0.72f, 2.2f), (0.86f, 1, Ease.InQuad))
        .Fade("Blade", (0.98f, 0), (1.02f, 1), (1.3f, 1), (1.5f, 0)).MoveX("Blade", (0.98f, -320), (1.12f, -110, Ease.OutQuad))
        .Call(0, "Rustle").Call(0.98f, "Strike");

    public HukuheiScene(Node node) : base(node)
    {
        var (width, height) = (WindowArea.MaxCanvasSize.X, WindowArea.MaxCanvasSize.Y);
        var content = new Node("Wiped", node).Fill();
        _ = new BattleWipe_V(content);
        _ = new Image(content.Box(width, height)) { Tint = Night, TakesInput = false };
        var moon = content.Picture("glow-lamp", 900, 900);
        (moon.Tint, moon.Node.Position) = (Moon, new(0, 120));
        CreateHiddenNode("Eyes", content).Picture("ambush-eyes", 460, 230).Node.Position = new(0, 40);
        foreach (var (name, side) in new[] { ("LeftReeds", 1), ("RightReeds", -1) })
        {
            var reeds = new Node(name, content) { Position = new(0, -660) };
            var picture = reeds.Picture("ambush-reeds", 640, 1200).Node;
            (picture.Pivot, picture.Scale) = (new(0.5f, 0), new(side, 1, 1));
        }
        var blade = CreateHiddenNode("Blade", content).Picture("stroke", 1080, 720).Node;
        (blade.Position, blade.Angle) = (new(0, 0), -18);
        var sign = CreateHiddenNode("Sign", content).Label("伏", 300);
        (sign.Tint, sign.Outline, sign.Node.Position) = (Colours.Vermilion, new(Colours.Bone, 8), new(0, 300));
        Animator = new(node, new StateMachine().State("Standby").To("Ambush", Fired("SceneStart")).State("Ambush", Clip, DuelState.Tag).To("Over", Ended).State("Over"));
    }

    public Animator Animator { get; }

    public Task LoadPictures() => All(Pictures.Select(name => Stage.Assets.Load<Sprite>("", name)));

    public void Rustle() => SoundManager.PlaySE(SE.Ambush);

    public void Strike() => SoundManager.PlaySE(SE.LightSword);

    static Node CreateHiddenNode(string name, Node parent)
    {
        var part = new Node(name, parent);
        _ = new Group(part) { Opacity = 0 };
        return part;
    }
}
