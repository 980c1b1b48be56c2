namespace Morvesk;

/// <summary>The panel that tells about one unit.</summary>
public interface IUnitStatus
{
    void Reset();

    /// <summary>Tells what has changed meanwhile. Of whom the opponent has hidden it tells nothing more.</summary>
    void Refresh();

    /// <summary>Closes it if it shows this unit, or if a leader has fallen.</summary>
    void CheckResetUnit(UnitParams unit);

    void InitializeView(bool on);
}
