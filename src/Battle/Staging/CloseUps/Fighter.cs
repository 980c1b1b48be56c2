using staticdata;

namespace Morvesk;

/// <summary>A puppet in front of the scenery of a close-up. It faces right, and moves forward and back with its blows.</summary>
sealed class Fighter : GameComponent
{
    /// <summary>The longest random delay, so that soldiers don't move as one.</summary>
    const float MaxDelay = 0.5f;

    /// <summary>Seconds until a falling figure lies still.</summary>
    const float FallSeconds = 0.55f;

    const float FadeSeconds = 0.5f;

    /// <summary>A quick blow's speed, and the time in its clip at which it lands. With two frames to start, that takes a seventh of a second.</summary>
    const float QuickSpeed = 4.6f, HitTime = 0.5f;

    static readonly Color Dark = Color.Hex(0x1C0C0A), Brown = Color.Hex(0x9A5430);

    readonly Puppet puppet;
    readonly float minDarkness;
    readonly bool isGeneral;
    bool isWindingUp;
    PuppetAnimator puppetAnimator = null!;
    Animator animator = null!;

    Fighter(Node parent, Ranks.Placement placement, float size, float lunge) : base(parent)
    {
        (Lunge, minDarkness, isGeneral) = (lunge, placement.Darkness, placement.IsGeneral);
        // Each shadow is a second figure, and there may be twenty soldiers.
        puppet = new Puppet(new Node("Puppet", parent) { Scale = new(size) }) { HasShadow = placement.IsGeneral, TakesInput = false };
    }

    /// <summary>Speed: 1 is normal, 0 stands still.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>How far a blow carries the figure.</summary>
    public float Lunge { get; set; }

    public bool HasHorse => puppet.Sheet!.HasHorse;

    /// <summary>Whether the next blow is much faster than on the board.</summary>
    public bool IsNextBlowQuick
    {
        get;
        set => (field, isWindingUp) = (value, false);
    }

    /// <summary>How dark the figure is against the lamp, from 0 to 1. Generals turn black, soldiers brown, so that they don't blur together.</summary>
    public float Darkness
    {
        set => puppet.Tint = Color.Lerp(Color.White, isGeneral || value < minDarkness ? Dark : Brown, Math.Max(value, minDarkness));
    }

    /// <summary>The figure for a general, in a size for close-ups. Without one, the board figure is used.</summary>
    public static string GetFigureName(Model general, bool isOwn) => (isOwn, general) switch
    {
        (true, { scene_player: { Length: > 0 } own }) => own,
        (false, { scene_enemy: { Length: > 0 } other }) => other,
        _ => isOwn ? general.player_unit : general.enemy_unit,
    };

    /// <param name="lunge">How far a blow carries the figure.</param>
    /// <returns>None if the figure does not exist.</returns>
    public static async Task<Fighter?> Load(Node parent, Ranks.Placement placement, Model model, string figure, float lunge)
    {
        var fighter = new Fighter(new Node("Figure", parent) { Position = placement.Position }, placement, placement.Size * model.scale / 100, lunge);
        if (!await fighter.puppet.Load(model.AssetBundle(), figure))
        {
            fighter.Stage.Log.Write("close-up", $"there is no figure {figure}");
            return null;
        }
        fighter.puppetAnimator = new PuppetAnimator(fighter.puppet) { Phase = fighter.Stage.Random.Between(0, 1) };
        fighter.Darkness = 0;
        fighter.animator = fighter.puppet.Node.Get<Animator>()!;
        return fighter;
    }

    public void Animate(string trigger) => puppetAnimator.Trigger(trigger);

    /// <summary>Makes a quick blow land now, even if too few frames were drawn for it.</summary>
    public void SkipToHit()
    {
        if (!IsNextBlowQuick)
            return;
        IsNextBlowQuick = false;
        animator.Play("Combat", HitTime / animator.GetLength("Combat"));
    }

    /// <summary>Acts after a short random delay.</summary>
    public void AnimateDelayed(string trigger) => _ = Run(async () =>
    {
        await RealSeconds(Stage.Random.Between(0, MaxDelay));
        Animate(trigger);
    });

    /// <param name="staysVisible">Whether the figure stays where it falls; otherwise it fades.</param>
    public void Die(bool isDelayed, bool staysVisible = true) => _ = Run(async () =>
    {
        if (isDelayed)
            await RealSeconds(Stage.Random.Between(0, MaxDelay));
        Animate("death");
        if (!staysVisible)
        {
            await new Group(Node).Fade(0, FadeSeconds);
            return;
        }
        // Measured on the clip, which may run slowly.
        await Until(() => animator.GetState() is { Name: "Death" } state && state.Progress * animator.GetLength("Death") >= FallSeconds);
        puppetAnimator.Set("dead", true);
    });

    protected override void OnUpdate()
    {
        if (animator?.GetState() is not { } state)
            return;
        // Only the way to the hit is quick. At first the figure may still be showing the previous blow.
        if (IsNextBlowQuick && state.Name == "Combat")
        {
            if (state.Progress * animator.GetLength("Combat") < HitTime)
                isWindingUp = true;
            else if (isWindingUp)
                IsNextBlowQuick = false;
        }
        animator.Speed = Speed * (IsNextBlowQuick ? QuickSpeed : 1);
    }

    protected override void OnLateUpdate() => puppet.Node.Position = new(puppetAnimator is null ? 0 : puppetAnimator.LungeFraction * Lunge, 0);
}
