namespace Morvesk;

/// <summary>
/// Shows a unit in front of the veil. Units that cannot be chosen are lifted too, since they may stand in front of a lit cell, but stay dark.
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
