using staticdata;
using static Morvesk.Platform.ExitCondition;

namespace Morvesk;

/// <summary>
/// The possible courses of a fight, with either side as the attacker. Times are seconds from the opening of the curtain; each blow has one for
/// the start of the strike and one for the hit.
/// </summary>
static class FightClips
{
    readonly record struct Blow(float StrikeTime, float HitTime);

    /// <param name="Counterattack">The target's blow; none if it cannot strike back.</param>
    sealed record FightTiming(Blow Attack, Blow? Counterattack, float Duration)
    {
        public bool IsRanged { get; init; } = true;

        /// <summary>The shorter timing for a target that falls at once or cannot strike back.</summary>
        public FightTiming WithoutCounterattack => this with { Counterattack = null, Duration = Attack.HitTime + 0.9f };
    }

    static readonly Dictionary<int, FightTiming> Timings = new()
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
    const float StartDistance = 330, RangedDistance = 40;

    /// <summary>Everything freezes for two film frames.</summary>
    const float Stop = 0.07f;

    public static readonly StateMachine Machine = CreateMachine();

    /// <summary>Selects the course of a fight.</summary>
    /// <param name="hasCounterattack">Whether both units strike.</param>
    public static int GetAttackType(Model attacker, Model target, bool isRanged, bool hasCounterattack)
    {
        if (!isRanged)
            return attacker.type == Spears ? 2 : 1;
        return (attacker.attack_type == Arrows, hasCounterattack) switch
        {
            (false, false) => 3,
            (false, true) => 5,
            (true, false) => 6,
            _ => target.attack_type == Arrows ? 7 : 8,
        };
    }

    static StateMachine CreateMachine()
    {
        var machine = new StateMachine().State("Standby");
        List<Motion> clips = [];
        foreach (var (type, timing) in Timings)
        {
            foreach (var isPlayer in new[] { true, false })
            {
                Add(CreateLeaderDeath(type, timing, isPlayer), Is("AttackType", type), Is("BattleStart_Visible"), Is("PlayerFalls", isPlayer));
                ExitCondition[] conditions = [Is("AttackType", type), Is("BattleStart_Visible", false), Is("Player", isPlayer)];
                if (!timing.IsRanged)
                    Add(CreateFight(type, timing.WithoutCounterattack, isPlayer), [.. conditions, Is("IsAnswered", false)]);
                Add(CreateFight(type, timing, isPlayer), conditions);
            }
        }
        foreach (var clip in clips)
            machine.State(clip.Name, clip, BattleState.Tag).To("Over", Ended);
        return machine.State("Over");

        void Add(Motion clip, params ExitCondition[] conditions)
        {
            clips.Add(clip);
            machine.To(clip.Name, [Fired("SceneStart"), .. conditions]);
        }
    }

    static Motion CreateFight(int type, FightTiming timing, bool isPlayer)
    {
        var (attacker, target) = isPlayer ? ("Player", "Enemy") : ("Enemy", "Player");
        var name = $"Fight {type} {attacker}{(timing.Counterattack is null ? " alone" : "")}";
        var motion = Open(new Motion(name, timing.Duration), timing, attacker, target, timing.Attack.StrikeTime - 0.1f, isSpearWall: type == 2);
        AddBlow(motion, timing, attacker, target, timing.Attack);
        if (timing.Counterattack is { } counterattack)
            AddBlow(motion, timing, target, attacker, counterattack);
        AddHitStops(motion, [timing.Attack, .. timing.Counterattack is { } other ? [other] : Array.Empty<Blow>()]);
        return motion.Scale("Field", (0, 1.1f), (timing.Attack.HitTime, 1, Ease.OutQuad), (timing.Attack.HitTime + 0.06f, 1.07f), (timing.Duration, 1.02f));
    }

    /// <summary>
    /// A leader's last fight. The leader's own blow, if any, comes first. At the fatal blow time slows down and the lamp flares; then it goes dark.
    /// </summary>
    /// <param name="isPlayer">Whether the fallen leader is the player's.</param>
    static Motion CreateLeaderDeath(int type, FightTiming timing, bool isPlayer)
    {
        var (leader, killer) = isPlayer ? ("Player", "Enemy") : ("Enemy", "Player");
        var (leaderBlow, fatalBlow) = timing switch
        {
            { Counterattack: null } => ((Blow?)null, new Blow(0.75f, 1.4f)),
            { IsRanged: true } => (new Blow(0.6f, 1.25f), new Blow(1.3f, 1.95f)),
            _ => (new Blow(0.95f, 1.1f), new Blow(1.75f, 1.9f)),
        };
        var hit = fatalBlow.HitTime;
        var motion = Open(new Motion($"Fall {type} {leader}", hit + 1.7f), timing, killer, leader, 0.9f);
        if (leaderBlow is { } blow)
            AddBlow(motion, timing, leader, killer, blow);
        AddBlow(motion, timing, killer, leader, fatalBlow);
        return motion
            .Fade("Strips", (0, 1), (0.6f, 1), (0.75f, 0))
            .Fade("Light", (hit - 0.02f, 0), (hit, 1), (hit + 1.7f, 1))
            .Scale("Sign", (hit, 1.5f), (hit + 0.12f, 1, Ease.InQuad), (hit + 1.5f, 1.08f))
            .Fade("Night", (hit + 1, 0), (hit + 1.5f, 1, Ease.InQuad))
            .Fade("Plaques", (hit + 1, 1), (hit + 1.5f, 0, Ease.InQuad))
            .Scale("Field", (0, 1.1f), (hit - 0.02f, 1), (hit, 1.16f), (hit + 1.6f, 1.05f))
            .Set<BattleSceneManager>("", static (scene, darkness) => scene.FigureDarkness = darkness, (hit - 0.01f, 0), (hit, 1))
            .Set<BattleSceneManager>("", static (scene, speed) => scene.FigureSpeed = speed, (hit, 1), (hit + 0.01f, 0), (hit + 0.3f, 0.12f), (hit + 0.7f, 0.5f), (hit + 1, 1))
            .Call(hit, "LeaderFalls").Call(hit + 1.6f, "LightsOut");
    }

    /// <summary>Opens the curtain and brings the troops to where they fight.</summary>
    static Motion Open(Motion motion, FightTiming timing, string attacker, string target, float arrivalTime, bool isSpearWall = false)
    {
        motion.Set<BattleWipe_V>("Wiped", static (wipe, range) => wipe.range = range, (0, 0), (0.22f, 1, Ease.OutQuad));
        foreach (var troop in new[] { attacker, target })
        {
            var side = troop == "Player" ? -1 : 1;
            if (timing.IsRanged)
            {
                motion.MoveX(troop, (0, side * (RangedDistance + 30)), (0.4f, side * RangedDistance, Ease.OutQuad));
                continue;
            }
            motion.MoveX(troop, isSpearWall && troop == attacker
                    ? CreateSteps(side, arrivalTime)
                    : [(0, side * StartDistance), (arrivalTime, 0, Ease.InOutSine)])
                .Call(0, $"Charge_{troop}").Call(0, $"March_{troop}", (int)(arrivalTime * 100));
        }
        return motion;
    }

    /// <summary>Spearmen advance in line: a step, a halt, a step.</summary>
    static Keyframe[] CreateSteps(int side, float arrivalTime) =>
        [(0, side * StartDistance), .. Enumerable.Range(1, 3).SelectMany(step => (Keyframe[])
            [(arrivalTime * (step - 0.35f) / 3, side * StartDistance * (3 - step) / 3, Ease.InOutSine),
                (arrivalTime * step / 3, side * StartDistance * (3 - step) / 3)])];

    static void AddBlow(Motion motion, FightTiming timing, string attacker, string target, Blow blow)
    {
        motion.Call(blow.StrikeTime, $"Combat_{attacker}").Call(blow.HitTime, $"DamageAndDeath_{target}");
        if (timing.IsRanged)
            motion.Call(blow.StrikeTime, $"Shoot_{attacker}", (int)MathF.Round((blow.HitTime - blow.StrikeTime) * 100));
    }

    static void AddHitStops(Motion motion, IEnumerable<Blow> blows) => motion.Set<BattleSceneManager>("", static (scene, speed) => scene.FigureSpeed = speed,
        [(0, 1), .. blows.Select(static blow => blow.HitTime).Distinct()
            .SelectMany(static hit => (Keyframe[])[(hit, 0, Ease.Step), (hit + Stop, 1, Ease.Step)])]);
}
