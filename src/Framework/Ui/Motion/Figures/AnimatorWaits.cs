namespace Morvesk;

public static class AnimatorWaits
{
    /// <summary>
    /// Until the state that a layer is in has run once, or one with another tag has come. After <see cref="Animator.Play"/> a frame must
    /// pass before, since the new state begins only then.
    /// </summary>
    public static Task WaitAnimation(this Animator animator, int layerNo = 0)
    {
        var tag = animator.State(layerNo).TagHash;
        // One that is hidden or switched off would never get there.
        return Until(() => !animator.IsActive || animator.State(layerNo) is var now && (now.TagHash != tag || now.Progress >= 1));
    }
}
