using static Morvesk.Platform.ExitCondition;

namespace Morvesk;

/// <summary>
/// The clips of a duel: the challenger steps in and speaks, the other one answers, and three blows decide. Or nobody answers.
/// </summary>
static class DuelClips
{
    public const string Standby = "Standby", PlayerIntro = "PlayerIntro", EnemyIntro = "EnemyIntro";

    /// <summary>How far from their places, on either side, the generals start.</summary>
    public const float EntryDistance = 420;

    /// <summary>The values of "Result", as seen by the player's side.</summary>
    public const int Won = 0, Drawn = 1, Lost = 2;

    const float IntroSeconds = 1.7f, FightSeconds = 2.3f, UnansweredSeconds = 1.7f;

    public static readonly StateMachine Machine = CreateMachine();

    static StateMachine CreateMachine()
    {
        var machine = new StateMachine()
            .State(Standby).To(PlayerIntro, Fired("DuelStart"), Is("Player")).To(EnemyIntro, Fired("DuelStart"), Is("Player", false));
        foreach (var (intro, other, isPlayer) in new[] { (PlayerIntro, EnemyIntro, true), (EnemyIntro, PlayerIntro, false) })
        {
            machine.State(intro, CreateIntro(intro, isPlayer)).To($"{intro} alone", Ended, Is("HasDuelSkill", false)).To(other, Ended, Is("Player", isPlayer));
            foreach (var result in new[] { Won, Drawn, Lost })
                machine.To($"Result {result}", Ended, Is("Result", result));
        }
        foreach (var result in new[] { Won, Drawn, Lost })
            machine.State($"Result {result}", CreateFight(result), DuelState.Tag).To("Over", Ended);
        machine.State($"{PlayerIntro} alone", CreateUnansweredDuel("Player", "Enemy"), DuelState.Tag).To("Over", Ended);
        machine.State($"{EnemyIntro} alone", CreateUnansweredDuel("Enemy", "Player"), DuelState.Tag).To("Over", Ended);
        return machine.State("Over");
    }

    static Motion CreateIntro(string name, bool isPlayer)
    {
        var (speaker, other, side) = isPlayer ? ("Player", "Enemy", -1) : ("Enemy", "Player", 1);
        return new Motion(name, IntroSeconds)
            // Already open when the second general steps in.
            .Set<BattleWipe_V>("Wiped", static (wipe, range) => wipe.range = Math.Max(wipe.range, range), (0, 0), (0.2f, 1, Ease.OutQuad))
            .MoveX(speaker, (0, side * EntryDistance), (0.35f, 0, Ease.OutCubic))
            .Call(0, $"Charge_{speaker}").Call(0.35f, $"Idle_{speaker}")
            .Fade($"{speaker}Speech", (0.25f, 0), (0.35f, 1)).Scale($"{speaker}Speech", (0.25f, 0.6f), (0.42f, 1, Ease.OutBack))
            .Set<Group>($"{other}Speech", FadeSpeech, (0, 1), (0.1f, 0));
    }

    static Motion CreateFight(int result)
    {
        var motion = new Motion($"Result {result}", FightSeconds)
            .Set<Group>("PlayerSpeech", FadeSpeech, (0, 1), (0.1f, 0)).Set<Group>("EnemySpeech", FadeSpeech, (0, 1), (0.1f, 0))
            .Call(0, "Combat_Player").Call(0.15f, "Clash").Call(0.35f, "Combat_Enemy").Call(0.5f, "Clash");
        foreach (var (attacker, target) in new[] { ("Player", "Enemy"), ("Enemy", "Player") })
        {
            if (result != (attacker == "Player" ? Lost : Won))
                motion.Call(0.8f, $"Combat_{attacker}").Call(0.95f, $"DamageAndDeath_{target}");
        }
        return AddStamp(motion, 1.6f)
            .Scale("Field", (0, 1), (0.94f, 1.02f), (0.95f, 1.14f), (1.5f, 1.1f), (1.8f, 1, Ease.InOutSine))
            .Set<DuelSceneManager>("", static (scene, isOn) => scene.AnimStart = isOn > 0, (0.94f, 0), (0.95f, 1, Ease.Step))
            .Set<DuelSceneManager>("", static (scene, speed) => scene.AnimSpeed = speed, (0.95f, 0.05f), (1.05f, 0.05f), (1.3f, 0.5f), (1.5f, 1));
    }

    /// <summary>Nobody answers: wind blows where the other one should stand.</summary>
    static Motion CreateUnansweredDuel(string challenger, string missing) => AddStamp(new Motion($"{challenger} alone", UnansweredSeconds), 0.9f)
        .Call(0, $"Wind_{missing}").Call(0.3f, challenger == "Player" ? "Ability_Player" : "Ability_Rnrmy")
        .Fade($"{challenger}Speech", (0, 0), (0.12f, 1)).Scale($"{challenger}Speech", (0, 0.8f), (0.15f, 1, Ease.OutBack));

    /// <summary>Fades a speech balloon, but never makes a hidden one visible again.</summary>
    static void FadeSpeech(Group speech, float opacity) => speech.Opacity = Math.Min(speech.Opacity, opacity);

    static Motion AddStamp(Motion motion, float time) => motion
        .Fade("Seal", (time, 0), (time + 0.1f, 1)).Scale("Seal", (time, 3), (time + 0.16f, 1, Ease.InQuad)).Call(time + 0.16f, "Stamp");
}
