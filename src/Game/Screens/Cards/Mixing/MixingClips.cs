using static Morvesk.Platform.When;

namespace Morvesk;

/// <summary>
/// The animation of a mix. The lights dive into the treasure, which swells with them. Then it turns over and becomes the next level, or it burns out.
/// </summary>
static class MixingClips
{
    public const string Result_Success = "Result_Success", Result_Fail = "Result_Fail";

    /// <summary>The share of the treasure's glow that the arriving copies add. The rest follows when all are in it.</summary>
    public const float Gathered = 0.5f;

    /// <summary>The treasure's height while it hangs and when it has come forward, and its final scale.</summary>
    public const float Hanging = 314, Shown = 170, Larger = 300 / MixingShow.CardWidth;

    const float Forward = 0.34f, SealLands = 0.42f;

    public static readonly StateMachine Machine = new StateMachine()
        .State("Hanging").To("Gathering", Fired("SceneStart"))
        .State("Gathering", new Motion("Gathering")
            .Call(0, nameof(CardGousei_SpawnOrb.GetSpawnOrbCount)).Call(0, nameof(CardGousei_SpawnOrb.ParticlePlay_At_SpawnPoint))
            .Grow("Blaze", (0, 1), (0.8f, 1.2f, Ease.OutSine))).To("Swelling", Fired("Gathered"))
        // The same for success and failure.
        .State("Swelling", Light("Swelling", (0, Gathered), (0.5f, 0.85f, Ease.InQuad)).Call(0, nameof(MixingShow.Tremble))).To("Turning", Ended, Is("Success")).To("Dying", Ended)
        .State("Turning", Light("Turning", (0, 0.85f), (0.12f, 1))
            .Set<Node>("Treasure", Widen, (0, 1), (0.2f, 0, Ease.InSine), (0.4f, 1, Ease.OutSine))).To(Result_Success, Ended)
        .State("Dying", Light("Dying", (0, 0.85f), (0.08f, 0.3f), (0.16f, 0.6f), (0.4f, 0, Ease.OutQuad))
            .Set<Image>("Shade", Opacity, (0.1f, 0), (0.4f, 0.7f)).Set<Image>("Glow", Opacity, (0, 0.8f), (0.3f, 0))
            .Grow("Blaze", (0, 1.2f), (0.4f, 0.55f, Ease.OutQuad))).To(Result_Fail, Ended)
        .State(Result_Success, ComeForward(Result_Success)
            .Set<Image>("Light", Opacity, (0.1f, 1), (0.45f, 0)).Set<Image>("Glow", Opacity, (0, 0.8f))
            .Set<Image>("Rays", Opacity, (0, 0), (0.3f, 0.6f)).Grow("Rays", (0, 0.3f), (0.5f, 1, Ease.OutCubic))
            .Set<MixingShow>("", static (show, size) => show.Result.Seal.Scale = new(size), (0.26f, 0), (0.27f, 3.4f, Ease.Step), (SealLands, 1, Ease.InQuad))
            .Call(SealLands, nameof(MixingShow.Stamp)))
        .State(Result_Fail, ComeForward(Result_Fail)
            .Set<Image>("Light", Opacity, (0, 0)).Set<Image>("Glow", Opacity, (0, 0)).Call(0, nameof(MixingShow.Smoke)));

    static Motion Light(string name, params Keyframe[] keys) => new Motion(name).Set<Image>("Light", Opacity, keys);

    /// <summary>The final state, also after skipping.</summary>
    static Motion ComeForward(string name) => new Motion(name).Call(0, nameof(CardGousei_SpawnOrb.Clear))
        .MoveY("Heart", (0, Hanging), (Forward, Shown, Ease.OutCubic)).Grow("Heart", (0, 1), (Forward, Larger, Ease.OutBack))
        .Fade("Hearth", (0, 1), (Forward, 0)).Set<Node>("Treasure", Widen, (0, 1)).Show("Treasure", 0, Forward + 0.1f);

    static void Opacity(Image image, float opacity) => image.SetAlpha(opacity);

    static void Widen(Node node, float width) => node.Scale = node.Scale with { X = width };
}
