namespace Morvesk;

public interface IFormationWindow
{
    /// <summary>Whether a formation has been called and is not over yet.</summary>
    bool FormationActive { get; set; }

    void ViewFormationWindow(bool on);

    /// <summary>Lights the button when a formation is ready.</summary>
    void ActiveFormationButton(bool lit);

    void UpdateFormationButton(bool show);
}
