namespace Morvesk;

/// <summary>The panel that describes a unit.</summary>
public interface IUnitStatus
{
    void Reset();

    /// <summary>Updates the panel, or closes it if its unit is now hidden or gone.</summary>
    void Refresh();

    /// <summary>Called when a unit has fallen. Closes the panel if it shows this unit, or if a leader fell.</summary>
    void CheckResetUnit(UnitParams unit);

    void InitializeView(bool on);
}
