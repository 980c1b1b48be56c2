namespace Morvesk;

public static class AnimatorWaits
{
    /// <summary>
    /// Waits until the state of a layer has run once, or one with another tag has begun. After <see cref="Animator.Play"/> a frame must
    /// pass first, since the new state begins only then.
    /// </summary>
    public static Task WaitAnimation(this Animator animator, int layerNo = 0)
    {
        var tag = animator.GetState(layerNo).TagHash;
        // An animator that is hidden or switched off would never get there.
        return Until(() => !animator.IsActive || animator.GetState(layerNo) is var now && (now.TagHash != tag || now.Progress >= 1));
    }
}
