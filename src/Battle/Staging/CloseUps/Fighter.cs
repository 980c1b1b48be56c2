using staticdata;

namespace Morvesk;

/// <summary>A puppet in front of the scenery of a close-up. It faces right, and moves forward and back with its blows.</summary>
sealed class Fighter : GameComponent
{
    /// <summary>The longest random delay, so that soldiers don't move as one.</summary>
    const float LongestDelay = 0.5f;

    /// <summary>Seconds until a falling figure lies still.</summary>
    const float FallSeconds = 0.55f;

    const float FadeSeconds = 0.5f;

    /// <summary>A quick blow's speed, and the time in its clip at which it lands. With two frames to start, that takes a seventh of a second.</summary>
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
        // Each shadow is a second figure, and there may be twenty soldiers.
        puppet = new Puppet(new Node("Puppet", place) { Scale = new(size) }) { HasShadow = spot.IsGeneral, TakesInput = false };
    }

    /// <summary>Speed: 1 is normal, 0 stands still.</summary>
    public float Pace { get; set; } = 1;

    /// <summary>How far a blow carries the figure.</summary>
    public float Lunge { get; set; }

    public bool HasHorse => puppet.Sheet!.HasHorse;

    /// <summary>Whether the next blow is much faster than on the board.</summary>
    public bool IsQuick
    {
        get;
        set => (field, isWindingUp) = (value, false);
    }

    /// <summary>How dark the figure is against the lamp, from 0 to 1. Generals turn black, soldiers brown, so that they don't blur together.</summary>
    public float Shade
    {
        set => puppet.Tint = Color.Mix(Color.White, isGeneral || value < ownShade ? Dark : Brown, Math.Max(value, ownShade));
    }

    /// <summary>The figure for a general, in a size for close-ups. Without one, the board figure is used.</summary>
    public static string FigureOf(Model general, bool isOwn) => (isOwn, general) switch
    {
        (true, { scene_player: { Length: > 0 } own }) => own,
        (false, { scene_enemy: { Length: > 0 } other }) => other,
        _ => isOwn ? general.player_unit : general.enemy_unit,
    };

    /// <param name="lunge">How far a blow carries the figure.</param>
    /// <returns>None if the figure does not exist.</returns>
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

    /// <summary>Makes a quick blow land now, even if too few frames were drawn for it.</summary>
    public void Land()
    {
        if (!IsQuick)
            return;
        IsQuick = false;
        animator.Play("Combat", Landing / animator.LengthOf("Combat"));
    }

    /// <summary>Acts after a short random delay.</summary>
    public void ActSoon(string trigger) => _ = Run(async () =>
    {
        await RealSeconds(Stage.Random.Between(0, LongestDelay));
        Act(trigger);
    });

    /// <param name="stays">Whether the figure stays where it falls; otherwise it fades.</param>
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
        // Measured on the clip, which may run slowly.
        await Until(() => animator.State() is { Name: "Death" } state && state.Progress * animator.LengthOf("Death") >= FallSeconds);
        acting.Set("dead", true);
    });

    protected override void OnUpdate()
    {
        if (animator?.State() is not { } state)
            return;
        // Only the way to the hit is quick. At first the figure may still be showing the previous blow.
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
