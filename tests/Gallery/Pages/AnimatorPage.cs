using static Morvesk.Platform.ExitCondition;

namespace Morvesk.Gallery;

/// <summary>A small state machine: idle until it is told to strike or to bow.</summary>
static class AnimatorPage
{
    static readonly Motion Breathe = new Motion("Breathe") { Loops = true }.Scale("Body", (0, 1), (1, 1.01f, Ease.InOutSine), (2, 1, Ease.InOutSine));

    static readonly Motion Strike = new Motion("Strike")
        .Rotate("Body", (0, 0), (0.3f, 10, Ease.OutQuad), (0.4f, -14, Ease.InCubic), (0.9f, 0, Ease.OutSine))
        .Call(0, nameof(Fighter.SetStance), 0).Call(0.35f, nameof(Fighter.SetStance), 1)
        .Call(0.4f, nameof(Fighter.Hit), 3).Call(0.9f, nameof(Fighter.SetStance), 2);

    static readonly Motion Bow = new Motion("Bow").Rotate("Body", (0, 0), (0.5f, -35, Ease.OutQuad), (1, -35), (1.4f, 0, Ease.InOutSine));

    static readonly StateMachine Machine = new StateMachine()
        .State("Idle", Breathe).To("Striking", Fired("strike")).To("Bowing", Fired("bow"))
        .State("Striking", Strike).To("Idle", Ended)
        .State("Bowing", Bow).To("Idle", Ended);

    public static void Build(Node page)
    {
        var footer = page.Bottom(92).Row();
        var status = page.Bottom(50).Label();
        var figure = page.Box(300, 500, "Figure");
        var puppet = new Puppet(figure.Box(0, 0, "Body").At(Anchor.Bottom, -70).Box(0, 0)) { HasShadow = true };
        puppet.Node.Scale = new(0.85f);
        _ = new Fighter(figure, puppet, status);
        var animator = new Animator(figure, Machine);
        animator.Entered.Subscribe(state => page.Stage.Log.Write("state", $"{state}")).DisposeWith(page);
        footer.DarkButton("Button_Strike", "Strike", "", () => animator.Trigger("strike"));
        footer.DarkButton("Button_Bow", "Bow", "", () => animator.Trigger("bow"));
    }

    sealed class Fighter : Component
    {
        static readonly string[] Stances = ["Charge", "Combat", "Idle"];

        readonly Puppet puppet;
        readonly Text status;
        int hits;

        public Fighter(Node node, Puppet puppet, Text status) : base(node)
        {
            (this.puppet, this.status) = (puppet, status);
            var card = Stage.SD.sd_Card[0];
            Run(() => puppet.Load(card.AssetBundleCutin(), card.AssetPuppet()));
        }

        public void SetStance(int stance) => puppet.SetStance(Stances[stance]);

        public void Hit(int strength) => status.Value = $"Hit {++hits}, strength {strength}";
    }
}
