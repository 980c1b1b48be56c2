using staticdata;

namespace Morvesk;

/// <summary>A puppet before the scenery of a close-up. It faces right, and its blows carry it forward and back.</summary>
sealed class Fighter : GameComponent
{
    /// <summary>So late soldiers may begin, so that they don't move like one.</summary>
    const float LongestDelay = 0.5f;

    /// <summary>After which a figure has fallen, and stays down.</summary>
    const float FallSeconds = 0.55f;

    const float FadeSeconds = 0.5f;

    /// <summary>A quick blow lands after a seventh of a second, two frames for its start included.</summary>
    const float Quickness = 4.6f, Landing = 0.5f;

    static readonly Color Dark = Color.Hex(0x1C0C0A), Brown = Color.Hex(0x9A5430);

    readonly Puppet puppet;
    readonly float ownShade;
    readonly bool isGeneral;
    bool isWindingUp;
    Acting acting = null!;
    Animator animator = null!;

    Fighter(Node place, Ranks.Place spot, float size, float lunge) : base(place)
    {
        (Lunge, ownShade, isGeneral) = (lunge, spot.Shade, spot.IsGeneral);
        // A shadow is drawn as a second figure, and there may be twenty soldiers.
        puppet = new Puppet(new Node("Puppet", place) { Scale = new(size) }) { HasShadow = spot.IsGeneral, TakesInput = false };
    }

    /// <summary>1 is normal, 0 stands still.</summary>
    public float Pace { get; set; } = 1;

    /// <summary>How far a blow carries it.</summary>
    public float Lunge { get; set; }

    public bool HasHorse => puppet.Sheet!.HasHorse;

    /// <summary>Whether its next blow lands much sooner than on the board.</summary>
    public bool IsQuick
    {
        get;
        set => (field, isWindingUp) = (value, false);
    }

    /// <summary>How dark it stands before the lamp, from 0 to 1. Generals become black, soldiers brown, so that they don't run together.</summary>
    public float Shade
    {
        set => puppet.Tint = Color.Mix(Color.White, isGeneral || value < ownShade ? Dark : Brown, Math.Max(value, ownShade));
    }

    /// <summary>A general's own figure, large enough for a close-up. Who has none comes as he stands on the board.</summary>
    public static string FigureOf(Model general, bool isOwn) => (isOwn, general) switch
    {
        (true, { scene_player: { Length: > 0 } own }) => own,
        (false, { scene_enemy: { Length: > 0 } other }) => other,
        _ => isOwn ? general.player_unit : general.enemy_unit,
    };

    /// <param name="lunge">How far a blow carries it.</param>
    /// <returns>None when there is no such figure.</returns>
    public static async Task<Fighter?> Load(Node troop, Ranks.Place spot, Model model, string figure, float lunge)
    {
        var fighter = new Fighter(new Node("Figure", troop) { Position = spot.Foot }, spot, spot.Size * model.scale / 100, lunge);
        if (!await fighter.puppet.Load(model.AssetBundle(), figure))
        {
            fighter.Stage.Log.Write("close-up", $"there is no figure {figure}");
            return null;
        }
        fighter.acting = new Acting(fighter.puppet) { Phase = fighter.Stage.Random.Between(0, 1) };
        fighter.Shade = 0;
        fighter.animator = fighter.puppet.Node.Get<Animator>()!;
        return fighter;
    }

    public void Act(string trigger) => acting.Trigger(trigger);

    /// <summary>Its quick blow hits now, however few frames there were for it.</summary>
    public void Land()
    {
        if (!IsQuick)
            return;
        IsQuick = false;
        animator.Play("Combat", Landing / animator.LengthOf("Combat"));
    }

    /// <summary>Soon, in its own time.</summary>
    public void ActSoon(string trigger) => _ = Run(async () =>
    {
        await RealSeconds(Stage.Random.Between(0, LongestDelay));
        Act(trigger);
    });

    /// <param name="stays">Whether it lies where it falls, or fades while it does.</param>
    public void Die(bool soon, bool stays = true) => _ = Run(async () =>
    {
        if (soon)
            await RealSeconds(Stage.Random.Between(0, LongestDelay));
        Act("death");
        if (!stays)
        {
            await new Group(Node).Fade(0, FadeSeconds);
            return;
        }
        // In its own time, which may run slowly.
        await Until(() => animator.State() is { Name: "Death" } state && state.Progress * animator.LengthOf("Death") >= FallSeconds);
        acting.Set("dead", true);
    });

    protected override void OnUpdate()
    {
        if (animator?.State() is not { } state)
            return;
        // Once the blow has landed, it takes its time. The blow before may still be seen when it begins.
        if (IsQuick && state.Name == "Combat")
        {
            if (state.Progress * animator.LengthOf("Combat") < Landing)
                isWindingUp = true;
            else if (isWindingUp)
                IsQuick = false;
        }
        animator.Speed = Pace * (IsQuick ? Quickness : 1);
    }

    protected override void OnLateUpdate() => puppet.Node.Position = new(acting is null ? 0 : acting.Reach * Lunge, 0);
}
