namespace Morvesk;

// Whether screens may get input. The masks also keep the pointer from what reacts by itself, such as lists and text fields.
public sealed partial class SceneManager
{
    readonly ChangeMask changemask;
    readonly Cover addmask;
    readonly Cover screenmask;
    readonly Cover networkmask;
    bool isAddMaskHeld;

    /// <summary>Whether screens get no input now.</summary>
    public bool isLock() =>
        change is not null || changemask.IsUp || addmask.IsUp || screenmask.IsUp || networkmask.IsUp || DialogManager.isOpenDialog();

    /// <summary>Locks all screens, for what a screen does by itself.</summary>
    public void ViewScreenMask(bool activeself) => screenmask.IsUp = activeself;

    /// <summary>The same as while a screen is being opened.</summary>
    public void AddSceneMaskOn() => HoldAddMask(true);

    public void AddSceneMaskOff() => HoldAddMask(false);

    /// <summary>Locks all screens while the game server is asked. Its sign comes slowly, so that a quick answer shows nothing.</summary>
    public void NetworkMaskOn() => networkmask.FadeIn();

    public void NetworkMaskOff() => networkmask.FadeOut();

    void HoldAddMask(bool isHeld)
    {
        isAddMaskHeld = isHeld;
        FollowAdded();
    }

    void FollowAdded() => addmask.IsUp = isAddMaskHeld || added.Count > 0;
}
