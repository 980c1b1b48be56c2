namespace Morvesk;

/// <summary>The panel that describes a unit.</summary>
public interface IUnitStatus
{
    void Reset();

    /// <summary>Updates the panel, but reveals nothing new about a unit that the opponent has hidden.</summary>
    void Refresh();

    /// <summary>Called when a unit has fallen. Closes the panel if it shows this unit, or if a leader fell.</summary>
    void CheckResetUnit(UnitParams unit);

    void InitializeView(bool on);
}
