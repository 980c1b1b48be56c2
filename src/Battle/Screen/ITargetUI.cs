namespace Morvesk;

/// <summary>The choice of targets.</summary>
public interface ITargetUI
{
    bool TapActive { get; }

    SelectType selectType { get; }

    int AbilityID { get; }

    /// <param name="number">How many to choose. All abilities ask for 100: any number.</param>
    void OpenTargetUI(IReadOnlyList<UnitParams> units, int number, int abilityID, SelectType type);

    /// <summary>The cards that are to be kept.</summary>
    /// <param name="overTime">Time is up: all are kept.</param>
    short[] SelectUid(bool overTime);

    void CloseTargetUI();
}

public enum SelectType
{
    Unit,
    Field,
    Card,
}
