namespace Morvesk;

// Locks for the screens. The masks also keep the pointer from controls that react by themselves, such as lists and text fields.
public sealed partial class SceneManager
{
    readonly ChangeMask changeMask;
    readonly Cover addMask;
    readonly Cover screenMask;
    readonly Cover networkMask;
    bool isAddMaskHeld;

    /// <summary>Whether all screens are locked.</summary>
    public bool isLock() =>
        change is not null || changeMask.IsUp || addMask.IsUp || screenMask.IsUp || networkMask.IsUp || DialogManager.isOpenDialog();

    /// <summary>Locks or unlocks all screens, for something that a screen does by itself.</summary>
    public void ViewScreenMask(bool activeself) => screenMask.IsUp = activeself;

    /// <summary>Locks all screens, as while a screen is being opened.</summary>
    public void AddSceneMaskOn() => HoldAddMask(true);

    public void AddSceneMaskOff() => HoldAddMask(false);

    /// <summary>Locks all screens while the game server is asked. The waiting sign fades in slowly, so that a quick answer does not show it.</summary>
    public void NetworkMaskOn() => networkMask.FadeIn();

    public void NetworkMaskOff() => networkMask.FadeOut();

    void HoldAddMask(bool isHeld)
    {
        isAddMaskHeld = isHeld;
        FollowAdded();
    }

    void FollowAdded() => addMask.IsUp = isAddMaskHeld || added.Count > 0;
}
