namespace Morvesk;

/// <summary>The screens and dialogs that calls to the game server need.</summary>
public interface ICallScreens
{
    /// <summary>Locks or unlocks all screens. Locks are not counted: the first unlock ends them all.</summary>
    void SetLocked(bool isLocked);

    /// <summary>Shows a notice until it is closed. Texts that are empty come from the dialog table.</summary>
    /// <exception cref="SceneTitleException">The player has gone back to the title.</exception>
    Task ShowNotice(string noticeid, string title = "", string message = "");

    /// <summary>Shows a notice that offers something; the right button accepts, and the caller then does it.</summary>
    /// <returns>Whether the player has chosen that button.</returns>
    /// <exception cref="SceneTitleException">The player has gone back to the title.</exception>
    Task<bool> Confirm(string noticeid);

    /// <summary>Leaves all screens for this one.</summary>
    void SetScene(string sceneid, object? argument = null);

    /// <summary>Opens a screen over the others.</summary>
    void AddScene(string sceneid, object? argument = null);

    /// <summary>Closes all other screens.</summary>
    void RemoveOthers(string sceneid);
}
