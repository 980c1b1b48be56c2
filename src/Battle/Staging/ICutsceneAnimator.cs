using Stage = staticdata.Stage;

namespace Morvesk;

/// <summary>Fills and plays cut-scenes by name. Slots that a scene does not have are ignored.</summary>
public interface ICutsceneAnimator
{
    /// <summary>Shows the scene, plays it to its end or until it is skipped, hides it, and then calls <paramref name="end"/>.</summary>
    Task PlayCutscene(string scene, Action? end = null);

    /// <summary>Plays the stage's own opening, which a tap skips.</summary>
    Task PlayOpeningCutscene(Stage stage, Action end);

    /// <summary>Starts a scene without waiting for it.</summary>
    void StartCutscene(string scene);

    void SetText(string scene, int slot, string text);

    void SetImage(string scene, int slot, string bundle, string name);

    /// <summary>Puts the unit's large picture into a slot, facing right or left.</summary>
    void SetCutin(string scene, int slot, UnitParams unit, bool facesRight);

    void SetBattleImage(string scene, int slot, UnitParams unit, bool player);

    void SetObjectVisible(string scene, int slot, bool on);

    /// <summary>Sets a switch (0 or 1) or a number that the scene uses.</summary>
    void SetParameter(string scene, string name, int value);

    void CutSceneActive(string scene, bool on);

    /// <summary>Whether the player has tapped the current mask.</summary>
    bool IsSkipped { get; }

    /// <summary>Sets whether a tap ends the current scene.</summary>
    void SkipMask(bool on);
}
