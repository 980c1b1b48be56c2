namespace Morvesk;

public interface IFormationWindow
{
    /// <summary>A formation has been called and is not over yet.</summary>
    bool FormationActive { get; set; }

    void ViewFormationWindow(bool on);

    /// <summary>Lights the button: a formation stands ready.</summary>
    void ActiveFormationButton(bool lit);

    void UpdateFormationButton(bool show);
}
