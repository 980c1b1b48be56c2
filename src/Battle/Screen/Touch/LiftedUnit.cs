namespace Morvesk;

/// <summary>
/// Holds a unit before the veil. One that cannot be chosen comes along, since it may stand before a cell that is lit, but stays in the dark.
/// </summary>
sealed class LiftedUnit
{
    readonly UnitView look;
    readonly List<Canvas> lifted = [];

    public LiftedUnit(UnitParams unit, Node? stand, bool isOffered)
    {
        look = unit.Look();
        Lift(look.Figure.Node);
        Lift(look.Status.Node);
        if (isOffered && stand is not null)
            Lift(stand);
        Darken(!isOffered);
    }

    public void Return()
    {
        foreach (var canvas in lifted)
            canvas.Destroy();
        Darken(false);
    }

    void Lift(Node node) => lifted.Add(new(node) { Order = ChoiceScreen.Lit });

    void Darken(bool isDark)
    {
        look.Figure.Darken(isDark);
        look.Status.Darken(isDark);
    }
}
