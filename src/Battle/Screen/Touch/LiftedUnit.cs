namespace Morvesk;

/// <summary>
/// Shows a unit in front of the veil. Units that cannot be chosen are lifted too, since they may stand in front of a lit cell, but stay dark.
/// </summary>
sealed class LiftedUnit
{
    readonly UnitView view;
    readonly List<Canvas> lifted = [];

    public LiftedUnit(UnitParams unit, Node? stand, bool isCandidate)
    {
        view = unit.GetView();
        Lift(view.Figure.Node);
        Lift(view.Status.Node);
        if (isCandidate && stand is not null)
            Lift(stand);
        SetDimmed(!isCandidate);
    }

    public void Restore()
    {
        foreach (var canvas in lifted)
            canvas.Destroy();
        SetDimmed(false);
    }

    void Lift(Node node) => lifted.Add(new(node) { Order = ChoiceScreen.LiftedOrder });

    void SetDimmed(bool isDimmed)
    {
        view.Figure.SetDimmed(isDimmed);
        view.Status.SetDimmed(isDimmed);
    }
}
