using System.Numerics;

namespace Morvesk;

/// <summary>
/// Lets a puppet act by the triggers "idle", "charge", "combat", "skill", "damage" and "death"; with "dead" it stays down. It keeps
/// breathing meanwhile. Create it once the puppet is loaded.
/// </summary>
public sealed class PuppetAnimator : Component
{
    /// <summary>Seconds by which cloth and feathers lag behind.</summary>
    const float ClothDelay = 0.07f, SashDelay = 0.12f;

    static readonly Color LampLight = Color.Hex(0xFFE6B0);

    readonly Puppet puppet;
    readonly Animator animator;
    readonly Group group;
    readonly float[] start, baseAngles;
    Vector2 startShift;
    PuppetMotion? currentMotion;
    string lastTrigger = "";
    float now;

    public PuppetAnimator(Puppet puppet) : base(puppet.Node)
    {
        this.puppet = puppet;
        (start, baseAngles) = ([.. puppet.Angles], [.. puppet.Angles]);
        group = Node.Get<Group>() ?? new(Node);
        animator = new(Node, PuppetMotions.GetStateMachine(puppet.Sheet ?? throw new InvalidOperationException("The puppet is not loaded.")));
    }

    /// <summary>How far the puppet breathes ahead of others, in breaths.</summary>
    public float Phase { get; init; }

    /// <summary>How far the current motion carries it towards its target, or back.</summary>
    public float LungeFraction { get; private set; }

    /// <summary>Whether the puppet has fallen.</summary>
    public bool IsDown => animator.GetState().Name is PuppetMotions.Death or PuppetMotions.Gone or PuppetMotions.Down;

    /// <summary>The latest trigger counts: an earlier one that has not begun yet is dropped.</summary>
    public void Trigger(string name)
    {
        animator.ResetTrigger(lastTrigger);
        animator.Trigger(lastTrigger = name);
    }

    public void Set(string name, bool isOn) => animator.Set(name, isOn);

    /// <summary>Puts the puppet into the pose that a motion has at a given time.</summary>
    public void ApplyMotion(PuppetMotion motion, float time)
    {
        if (motion != currentMotion || time < now)
            Begin(motion);
        now = time;
        var (body, cloth, sash) = (motion.At(time), motion.At(time - ClothDelay), motion.At(time - SashDelay));
        var breath = (float)(Stage.Clock.Now / Breath.Period % 1) + Phase;
        var parts = puppet.Sheet!.Parts;
        for (var i = 0; i < baseAngles.Length; i++)
        {
            var (from, to, progress) = parts[i].Joint switch
            {
                "Cloak" or "Flags" => cloth,
                "Sash" or "HorseTail" => sash,
                _ => body,
            };
            baseAngles[i] = float.Lerp(FindPose(from)?.Angles[i] ?? start[i], FindPose(to)?.Angles[i] ?? 0, progress);
            puppet.Angles[i] = baseAngles[i] + Breath.GetAngle(parts[i].Joint, breath);
        }
        puppet.Shift = Vector2.Lerp(FindPose(body.From)?.Shift ?? startShift, FindPose(body.To)?.Shift ?? default, body.Progress)
            + new Vector2(0, Keyframe.ValueAt(time, motion.Height));
        puppet.AddedLight = LampLight with { A = Keyframe.ValueAt(time, motion.AddedLight) };
        group.Opacity = Keyframe.ValueAt(time, motion.Opacity);
        LungeFraction = Keyframe.ValueAt(time, motion.LungeFraction);
    }

    protected override void OnDisable() => currentMotion = null;

    /// <summary>Starts a motion from the current pose, or from "Idle" if the puppet has only just appeared.</summary>
    void Begin(PuppetMotion motion)
    {
        if (currentMotion is null)
            puppet.SetStance("Idle");
        (currentMotion is null ? puppet.Angles : baseAngles).CopyTo(start, 0);
        startShift = puppet.Shift;
        currentMotion = motion;
    }

    PuppetPose? FindPose(string stance) => puppet.Sheet!.Stances.GetValueOrDefault(stance);
}
