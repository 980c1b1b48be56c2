namespace Morvesk.Platform;

/// <summary>Updates all animators of a stage once per frame.</summary>
sealed class AnimatorRunner
{
    readonly List<Animator> animators = [];

    public AnimatorRunner(Stage stage) => stage.RunEachFrame(FramePhase.Animators, () => Step(stage));

    public void Add(Animator animator) => animators.Add(animator);

    void Step(Stage stage)
    {
        for (var i = 0; i < animators.Count; i++)
        {
            try
            {
                animators[i].Step(stage.Clock.Delta);
            }
            catch (Exception error)
            {
                stage.Log.Error($"animating {animators[i]}", error);
            }
        }
        animators.RemoveAll(static animator => animator.IsGone);
    }
}
