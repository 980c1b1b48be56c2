namespace Morvesk;

// Whether screens may get input. The masks also keep the pointer from what reacts by itself, such as lists and text fields.
public sealed partial class SceneManager
{
    readonly ChangeMask changeMask;
    readonly Cover addMask;
    readonly Cover screenMask;
    readonly Cover networkMask;
    bool isAddMaskHeld;

    /// <summary>Whether screens get no input now.</summary>
    public bool isLock() =>
        change is not null || changeMask.IsUp || addMask.IsUp || screenMask.IsUp || networkMask.IsUp || DialogManager.isOpenDialog();

    /// <summary>Locks all screens, for what a screen does by itself.</summary>
    public void ViewScreenMask(bool activeself) => screenMask.IsUp = activeself;

    /// <summary>The same as while a screen is being opened.</summary>
    public void AddSceneMaskOn() => HoldAddMask(true);

    public void AddSceneMaskOff() => HoldAddMask(false);

    /// <summary>Locks all screens while the game server is asked. Its sign comes slowly, so that a quick answer shows nothing.</summary>
    public void NetworkMaskOn() => networkMask.FadeIn();

    public void NetworkMaskOff() => networkMask.FadeOut();

    void HoldAddMask(bool isHeld)
    {
        isAddMaskHeld = isHeld;
        FollowAdded();
    }

    void FollowAdded() => addMask.IsUp = isAddMaskHeld || added.Count > 0;
}
