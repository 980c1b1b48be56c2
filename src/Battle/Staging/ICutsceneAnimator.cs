using Stage = staticdata.Stage;

namespace Morvesk;

/// <summary>Fills and plays cut-scenes, which go by their names. What a scene does not have is passed over.</summary>
public interface ICutsceneAnimator
{
    /// <summary>Shows the scene, plays it to its end or until it is skipped, hides it, and then calls <paramref name="end"/>.</summary>
    Task PlayCutscene(string scene, Action? end = null);

    /// <summary>The stage's own opening; a tap skips it.</summary>
    Task PlayOpeningCutscene(Stage stage, Action end);

    /// <summary>Begins a scene that nobody waits for.</summary>
    void StartCutscene(string scene);

    void SetText(string scene, int slot, string text);

    void SetImage(string scene, int slot, string bundle, string name);

    /// <summary>The unit's large picture, looking to the right or to the left.</summary>
    void SetCutin(string scene, int slot, UnitParams unit, bool right);

    void SetBattleImage(string scene, int slot, UnitParams unit, bool player);

    void ShowObject(string scene, int slot, bool on);

    /// <summary>A switch (0 or 1) or a number that the scene knows.</summary>
    void SetParameter(string scene, string name, int value);

    void CutSceneActive(string scene, bool on);

    /// <summary>The player has tapped the mask that lies there now.</summary>
    bool IsSkipped { get; }

    /// <summary>While it is on, a tap ends the scene that plays.</summary>
    void SkipMask(bool on);
}
