using System.Numerics;

namespace Morvesk;

/// <summary>
/// Lets a puppet act by the triggers "idle", "charge", "combat", "skill", "damage" and "death"; with "dead" it stays down. It keeps
/// breathing meanwhile. Create it once the puppet is loaded.
/// </summary>
public sealed class Acting : Component
{
    /// <summary>Seconds by which cloth and feathers lag behind.</summary>
    const float ClothDelay = 0.07f, SashDelay = 0.12f;

    static readonly Color LampLight = Color.Hex(0xFFE6B0);

    readonly Puppet puppet;
    readonly Animator animator;
    readonly Group group;
    readonly float[] start, calm;
    Vector2 startShift;
    Act? playing;
    string wish = "";
    float now;

    public Acting(Puppet puppet) : base(puppet.Node)
    {
        this.puppet = puppet;
        (start, calm) = ([.. puppet.Angles], [.. puppet.Angles]);
        group = Node.Get<Group>() ?? new(Node);
        animator = new(Node, Acts.Of(puppet.Sheet ?? throw new InvalidOperationException("The puppet is not loaded.")));
    }

    /// <summary>How far the puppet breathes ahead of others, in breaths.</summary>
    public float Phase { get; init; }

    /// <summary>How far the act carries it towards its target, or back.</summary>
    public float Reach { get; private set; }

    /// <summary>Whether the puppet has fallen.</summary>
    public bool IsDown => animator.State().Name is Acts.Death or Acts.Gone or Acts.Down;

    /// <summary>The latest trigger counts: an earlier one that has not begun yet is dropped.</summary>
    public void Trigger(string name)
    {
        animator.ResetTrigger(wish);
        animator.Trigger(wish = name);
    }

    public void Set(string name, bool isOn) => animator.Set(name, isOn);

    /// <summary>Puts the puppet into the pose that an act has at a given time.</summary>
    public void Take(Act act, float time)
    {
        if (act != playing || time < now)
            Begin(act);
        now = time;
        var (body, cloth, sash) = (act.At(time), act.At(time - ClothDelay), act.At(time - SashDelay));
        var breath = (float)(Stage.Clock.Now / Breath.Pace % 1) + Phase;
        var parts = puppet.Sheet!.Parts;
        for (var i = 0; i < calm.Length; i++)
        {
            var (from, to, share) = parts[i].Joint switch
            {
                "Cloak" or "Flags" => cloth,
                "Sash" or "HorseTail" => sash,
                _ => body,
            };
            calm[i] = float.Lerp(PoseOf(from)?.Angles[i] ?? start[i], PoseOf(to)?.Angles[i] ?? 0, share);
            puppet.Angles[i] = calm[i] + Breath.Turn(parts[i].Joint, breath);
        }
        puppet.Shift = Vector2.Lerp(PoseOf(body.From)?.Shift ?? startShift, PoseOf(body.To)?.Shift ?? default, body.Share)
            + new Vector2(0, Keyframe.ValueAt(time, act.Height));
        puppet.Light = LampLight with { A = Keyframe.ValueAt(time, act.Light) };
        group.Opacity = Keyframe.ValueAt(time, act.Opacity);
        Reach = Keyframe.ValueAt(time, act.Reach);
    }

    protected override void OnDisable() => playing = null;

    /// <summary>Starts an act from the current pose, or from "Idle" if the puppet has only just appeared.</summary>
    void Begin(Act act)
    {
        if (playing is null)
            puppet.Take("Idle");
        (playing is null ? puppet.Angles : calm).CopyTo(start, 0);
        startShift = puppet.Shift;
        playing = act;
    }

    PuppetPose? PoseOf(string stance) => puppet.Sheet!.Stances.GetValueOrDefault(stance);
}
