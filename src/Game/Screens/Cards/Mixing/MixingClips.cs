using static Morvesk.Platform.ExitCondition;

namespace Morvesk;

/// <summary>
/// The animation of a mix. The lights dive into the treasure, which swells with them. Then it turns over and becomes the next level, or it burns out.
/// </summary>
static class MixingClips
{
    public const string Result_Success = "Result_Success", Result_Fail = "Result_Fail";

    /// <summary>The share of the treasure's glow that the arriving copies add. The rest follows when all are in it.</summary>
    public const float GatheredLightOpacity = 0.5f;

    /// <summary>The treasure's height while it hangs and when it has come forward, and its final scale.</summary>
    public const float HangingY = 314, FinalY = 170, FinalScale = 300 / MixingShow.CardWidth;

    const float ForwardTime = 0.34f, StampTime = 0.42f;

    public static readonly StateMachine Machine = new StateMachine()
        .State("Hanging").To("Gathering", Fired("SceneStart"))
        .State("Gathering", new Motion("Gathering")
            .Call(0, nameof(CardGousei_SpawnOrb.GetSpawnOrbCount)).Call(0, nameof(CardGousei_SpawnOrb.ParticlePlay_At_SpawnPoint))
            .Scale("Blaze", (0, 1), (0.8f, 1.2f, Ease.OutSine))).To("Swelling", Fired("Gathered"))
        // The same for success and failure.
        .State("Swelling", CreateLightMotion("Swelling", (0, GatheredLightOpacity), (0.5f, 0.85f, Ease.InQuad)).Call(0, nameof(MixingShow.Tremble))).To("Turning", Ended, Is("Success")).To("Dying", Ended)
        .State("Turning", CreateLightMotion("Turning", (0, 0.85f), (0.12f, 1))
            .Set<Node>("Treasure", SetScaleX, (0, 1), (0.2f, 0, Ease.InSine), (0.4f, 1, Ease.OutSine))).To(Result_Success, Ended)
        .State("Dying", CreateLightMotion("Dying", (0, 0.85f), (0.08f, 0.3f), (0.16f, 0.6f), (0.4f, 0, Ease.OutQuad))
            .Set<Image>("Shade", SetOpacity, (0.1f, 0), (0.4f, 0.7f)).Set<Image>("Glow", SetOpacity, (0, 0.8f), (0.3f, 0))
            .Scale("Blaze", (0, 1.2f), (0.4f, 0.55f, Ease.OutQuad))).To(Result_Fail, Ended)
        .State(Result_Success, CreateFinalMotion(Result_Success)
            .Set<Image>("Light", SetOpacity, (0.1f, 1), (0.45f, 0)).Set<Image>("Glow", SetOpacity, (0, 0.8f))
            .Set<Image>("Rays", SetOpacity, (0, 0), (0.3f, 0.6f)).Scale("Rays", (0, 0.3f), (0.5f, 1, Ease.OutCubic))
            .Set<MixingShow>("", static (show, size) => show.Result.Seal.Scale = new(size), (0.26f, 0), (0.27f, 3.4f, Ease.Step), (StampTime, 1, Ease.InQuad))
            .Call(StampTime, nameof(MixingShow.Stamp)))
        .State(Result_Fail, CreateFinalMotion(Result_Fail)
            .Set<Image>("Light", SetOpacity, (0, 0)).Set<Image>("Glow", SetOpacity, (0, 0)).Call(0, nameof(MixingShow.Smoke)));

    static Motion CreateLightMotion(string name, params Keyframe[] keys) => new Motion(name).Set<Image>("Light", SetOpacity, keys);

    /// <summary>The final state, also after skipping.</summary>
    static Motion CreateFinalMotion(string name) => new Motion(name).Call(0, nameof(CardGousei_SpawnOrb.Clear))
        .MoveY("Heart", (0, HangingY), (ForwardTime, FinalY, Ease.OutCubic)).Scale("Heart", (0, 1), (ForwardTime, FinalScale, Ease.OutBack))
        .Fade("Hearth", (0, 1), (ForwardTime, 0)).Set<Node>("Treasure", SetScaleX, (0, 1)).Show("Treasure", 0, ForwardTime + 0.1f);

    static void SetOpacity(Image image, float opacity) => image.SetAlpha(opacity);

    static void SetScaleX(Node node, float width) => node.Scale = node.Scale with { X = width };
}
