namespace Morvesk.Platform;

/// <summary>Updates all animators of a stage once per frame.</summary>
sealed class AnimatorRunner
{
    readonly List<Animator> running = [];

    public AnimatorRunner(Stage stage) => stage.During(Phase.Animators, () => Step(stage));

    public void Add(Animator animator) => running.Add(animator);

    void Step(Stage stage)
    {
        for (var i = 0; i < running.Count; i++)
        {
            try
            {
                running[i].Step(stage.Clock.Delta);
            }
            catch (Exception error)
            {
                stage.Log.Error($"animating {running[i]}", error);
            }
        }
        running.RemoveAll(static animator => animator.IsGone);
    }
}
