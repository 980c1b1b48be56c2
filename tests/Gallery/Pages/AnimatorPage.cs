using static Morvesk.Platform.When;

namespace Morvesk.Gallery;

/// <summary>A small state machine: idle until it is told to strike or to bow.</summary>
static class AnimatorPage
{
    static readonly Motion Breathe = new Motion("Breathe") { Loops = true }.Grow("Body", (0, 1), (1, 1.01f, Ease.InOutSine), (2, 1, Ease.InOutSine));

    static readonly Motion Strike = new Motion("Strike")
        .Turn("Body", (0, 0), (0.3f, 10, Ease.OutQuad), (0.4f, -14, Ease.InCubic), (0.9f, 0, Ease.OutSine))
        .Call(0, nameof(Fighter.Take), 0).Call(0.35f, nameof(Fighter.Take), 1).Call(0.4f, nameof(Fighter.Hit), 3).Call(0.9f, nameof(Fighter.Take), 2);

    static readonly Motion Bow = new Motion("Bow").Turn("Body", (0, 0), (0.5f, -35, Ease.OutQuad), (1, -35), (1.4f, 0, Ease.InOutSine));

    static readonly StateMachine Machine = new StateMachine()
        .State("Idle", Breathe).To("Striking", Fired("strike")).To("Bowing", Fired("bow"))
        .State("Striking", Strike).To("Idle", Ended)
        .State("Bowing", Bow).To("Idle", Ended);

    public static void Build(Node page)
    {
        var foot = page.Bottom(92).Row();
        var said = page.Bottom(50).Label();
        var figure = page.Place(300, 500, "Figure");
        var puppet = new Puppet(figure.Place(0, 0, "Body").At(Anchor.Bottom, -70).Place(0, 0)) { HasShadow = true };
        puppet.Node.Scale = new(0.85f);
        _ = new Fighter(figure, puppet, said);
        var animator = new Animator(figure, Machine);
        animator.Entered.Subscribe(state => page.Stage.Log.Write("state", $"{state}")).EndWith(page);
        foot.DarkButton("Button_Strike", "Strike", "", () => animator.Trigger("strike"));
        foot.DarkButton("Button_Bow", "Bow", "", () => animator.Trigger("bow"));
    }

    sealed class Fighter : Component
    {
        static readonly string[] Stances = ["Charge", "Combat", "Idle"];

        readonly Puppet puppet;
        readonly Text said;
        int hits;

        public Fighter(Node node, Puppet puppet, Text said) : base(node)
        {
            (this.puppet, this.said) = (puppet, said);
            var card = Stage.SD.sd_Card[0];
            Run(() => puppet.Load(card.AssetBundleCutin(), card.AssetPuppet()));
        }

        public void Take(int stance) => puppet.Take(Stances[stance]);

        public void Hit(int strength) => said.Value = $"Hit {++hits}, strength {strength}";
    }
}
