using staticdata;
using static Morvesk.Platform.When;

namespace Morvesk;

/// <summary>
/// The possible courses of a fight, with either side as the attacker. Times are seconds from the opening of the curtain; each blow has one for
/// the start of the strike and one for the hit.
/// </summary>
static class FightClips
{
    readonly record struct Blow(float Strike, float Hit);

    /// <param name="Answer">The target's blow; none if it cannot answer.</param>
    sealed record Course(Blow Attack, Blow? Answer, float End)
    {
        public bool IsRanged { get; init; } = true;

        /// <summary>The shorter course for a target that falls at once or cannot strike back.</summary>
        public Course Unanswered => this with { Answer = null, End = Attack.Hit + 0.9f };
    }

    static readonly Dictionary<int, Course> Courses = new()
    {
        [1] = new(new(0.8f, 0.95f), new(1.35f, 1.5f), 2.3f) { IsRanged = false },
        [2] = new(new(0.7f, 0.8f), new(1.4f, 1.55f), 2.3f) { IsRanged = false },
        [3] = new(new(0.5f, 1.2f), null, 2),
        [5] = new(new(0.4f, 1.1f), new(1.3f, 1.9f), 2.6f),
        [6] = new(new(0.5f, 1.15f), null, 2),
        [7] = new(new(0.5f, 1.15f), new(0.5f, 1.15f), 2),
        [8] = new(new(0.4f, 1.05f), new(1.2f, 1.9f), 2.6f),
    };

    /// <summary>Values of <see cref="Model.type"/> and <see cref="Model.attack_type"/>.</summary>
    const int Spears = 2, Arrows = 1;

    /// <summary>How far away troops start, and how far apart archers stay.</summary>
    const float Away = 330, Apart = 40;

    /// <summary>Everything freezes for two film frames.</summary>
    const float Stop = 0.07f;

    public static readonly StateMachine Machine = Make();

    /// <summary>Selects the course of a fight.</summary>
    /// <param name="isAnswered">Whether both units strike.</param>
    public static int TypeOf(Model attacker, Model target, bool isRanged, bool isAnswered)
    {
        if (!isRanged)
            return attacker.type == Spears ? 2 : 1;
        return (attacker.attack_type == Arrows, isAnswered) switch
        {
            (false, false) => 3,
            (false, true) => 5,
            (true, false) => 6,
            _ => target.attack_type == Arrows ? 7 : 8,
        };
    }

    static StateMachine Make()
    {
        var machine = new StateMachine().State("Standby");
        List<Motion> clips = [];
        foreach (var (type, course) in Courses)
        {
            foreach (var isPlayer in new[] { true, false })
            {
                Add(Fall(type, course, isPlayer), Is("AttackType", type), Is("BattleStart_Visible"), Is("PlayerFalls", isPlayer));
                When[] conditions = [Is("AttackType", type), Is("BattleStart_Visible", false), Is("Player", isPlayer)];
                if (!course.IsRanged)
                    Add(Fight(type, course.Unanswered, isPlayer), [.. conditions, Is("IsAnswered", false)]);
                Add(Fight(type, course, isPlayer), conditions);
            }
        }
        foreach (var clip in clips)
            machine.State(clip.Name, clip, BattleState.Tag).To("Over", Ended);
        return machine.State("Over");

        void Add(Motion clip, params When[] conditions)
        {
            clips.Add(clip);
            machine.To(clip.Name, [Fired("SceneStart"), .. conditions]);
        }
    }

    static Motion Fight(int type, Course course, bool isPlayer)
    {
        var (attacker, target) = isPlayer ? ("Player", "Enemy") : ("Enemy", "Player");
        var name = $"Fight {type} {attacker}{(course.Answer is null ? " alone" : "")}";
        var motion = Open(new Motion(name, course.End), course, attacker, target, course.Attack.Strike - 0.1f, isWall: type == 2);
        Strike(motion, course, attacker, target, course.Attack);
        if (course.Answer is { } answer)
            Strike(motion, course, target, attacker, answer);
        Freeze(motion, [course.Attack, .. course.Answer is { } other ? [other] : Array.Empty<Blow>()]);
        return motion.Grow("Field", (0, 1.1f), (course.Attack.Hit, 1, Ease.OutQuad), (course.Attack.Hit + 0.06f, 1.07f), (course.End, 1.02f));
    }

    /// <summary>
    /// A leader's last fight. The leader's own blow, if any, comes first. At the deadly blow time slows down and the lamp flares; then it goes dark.
    /// </summary>
    /// <param name="isPlayer">Whether the fallen leader is the player's.</param>
    static Motion Fall(int type, Course course, bool isPlayer)
    {
        var (leader, killer) = isPlayer ? ("Player", "Enemy") : ("Enemy", "Player");
        var (last, deadly) = course switch
        {
            { Answer: null } => ((Blow?)null, new Blow(0.75f, 1.4f)),
            { IsRanged: true } => (new Blow(0.6f, 1.25f), new Blow(1.3f, 1.95f)),
            _ => (new Blow(0.95f, 1.1f), new Blow(1.75f, 1.9f)),
        };
        var hit = deadly.Hit;
        var motion = Open(new Motion($"Fall {type} {leader}", hit + 1.7f), course, killer, leader, 0.9f);
        if (last is { } blow)
            Strike(motion, course, leader, killer, blow);
        Strike(motion, course, killer, leader, deadly);
        return motion
            .Fade("Strips", (0, 1), (0.6f, 1), (0.75f, 0))
            .Fade("Light", (hit - 0.02f, 0), (hit, 1), (hit + 1.7f, 1))
            .Grow("Sign", (hit, 1.5f), (hit + 0.12f, 1, Ease.InQuad), (hit + 1.5f, 1.08f))
            .Fade("Night", (hit + 1, 0), (hit + 1.5f, 1, Ease.InQuad))
            .Fade("Plaques", (hit + 1, 1), (hit + 1.5f, 0, Ease.InQuad))
            .Grow("Field", (0, 1.1f), (hit - 0.02f, 1), (hit, 1.16f), (hit + 1.6f, 1.05f))
            .Set<BattleSceneManager>("", static (scene, shade) => scene.Shade = shade, (hit - 0.01f, 0), (hit, 1))
            .Set<BattleSceneManager>("", static (scene, pace) => scene.Pace = pace, (hit, 1), (hit + 0.01f, 0), (hit + 0.3f, 0.12f), (hit + 0.7f, 0.5f), (hit + 1, 1))
            .Call(hit, "LeaderFalls").Call(hit + 1.6f, "LightsOut");
    }

    /// <summary>Opens the curtain and brings the troops to where they fight.</summary>
    static Motion Open(Motion motion, Course course, string attacker, string target, float arrival, bool isWall = false)
    {
        motion.Set<BattleWipe_V>("Wiped", static (wipe, range) => wipe.range = range, (0, 0), (0.22f, 1, Ease.OutQuad));
        foreach (var troop in new[] { attacker, target })
        {
            var side = troop == "Player" ? -1 : 1;
            if (course.IsRanged)
            {
                motion.MoveX(troop, (0, side * (Apart + 30)), (0.4f, side * Apart, Ease.OutQuad));
                continue;
            }
            motion.MoveX(troop, isWall && troop == attacker ? Steps(side, arrival) : [(0, side * Away), (arrival, 0, Ease.InOutSine)])
                .Call(0, $"Charge_{troop}").Call(0, $"March_{troop}", (int)(arrival * 100));
        }
        return motion;
    }

    /// <summary>Spearmen advance in line: a step, a halt, a step.</summary>
    static Keyframe[] Steps(int side, float arrival) =>
        [(0, side * Away), .. Enumerable.Range(1, 3).SelectMany(step => (Keyframe[])
            [(arrival * (step - 0.35f) / 3, side * Away * (3 - step) / 3, Ease.InOutSine), (arrival * step / 3, side * Away * (3 - step) / 3)])];

    static void Strike(Motion motion, Course course, string striker, string struck, Blow blow)
    {
        motion.Call(blow.Strike, $"Combat_{striker}").Call(blow.Hit, $"DamageAndDeath_{struck}");
        if (course.IsRanged)
            motion.Call(blow.Strike, $"Shoot_{striker}", (int)MathF.Round((blow.Hit - blow.Strike) * 100));
    }

    static void Freeze(Motion motion, IEnumerable<Blow> blows) => motion.Set<BattleSceneManager>("", static (scene, pace) => scene.Pace = pace,
        [(0, 1), .. blows.Select(static blow => blow.Hit).Distinct().SelectMany(static hit => (Keyframe[])[(hit, 0, Ease.Step), (hit + Stop, 1, Ease.Step)])]);
}
