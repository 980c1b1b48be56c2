namespace Morvesk;

sealed class FormationWindow : BattlePart, IFormationWindow
{
    public FormationWindow(Node node) : base(node)
    {
        Stage.Put<IFormationWindow>(this);
        Stage.Put(this);
    }

    public bool FormationActive { get; set; }

    public void ViewFormationWindow(bool on)
    {
    }

    public void ActiveFormationButton(bool lit)
    {
    }

    public void UpdateFormationButton(bool show)
    {
    }
}
