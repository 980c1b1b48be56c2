namespace Morvesk;

// Locks for the screens. The masks also keep the pointer from controls that react by themselves, such as lists and text fields.
public sealed partial class SceneManager
{
    readonly TransitionMask transitionMask;
    readonly Cover addSceneMask;
    readonly Cover screenMask;
    readonly Cover networkMask;
    bool isAddSceneMaskHeld;

    /// <summary>Whether all screens are locked.</summary>
    public bool isLock() =>
        change is not null || transitionMask.IsBlocking || addSceneMask.IsBlocking || screenMask.IsBlocking
        || networkMask.IsBlocking || DialogManager.isOpenDialog();

    /// <summary>Locks or unlocks all screens, for something that a screen does by itself.</summary>
    public void ViewScreenMask(bool activeself) => screenMask.IsBlocking = activeself;

    /// <summary>Locks all screens, as while a screen is being opened.</summary>
    public void AddSceneMaskOn() => SetAddSceneMaskHeld(true);

    public void AddSceneMaskOff() => SetAddSceneMaskHeld(false);

    /// <summary>Locks all screens while the game server is asked. The loading indicator fades in slowly, so that a quick answer does not show it.</summary>
    public void NetworkMaskOn() => networkMask.FadeIn();

    public void NetworkMaskOff() => networkMask.FadeOut();

    void SetAddSceneMaskHeld(bool isHeld)
    {
        isAddSceneMaskHeld = isHeld;
        UpdateAddSceneMask();
    }

    void UpdateAddSceneMask() => addSceneMask.IsBlocking = isAddSceneMaskHeld || loadingScreens.Count > 0;
}
