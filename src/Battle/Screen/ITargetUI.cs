namespace Morvesk;

/// <summary>The choice of targets or cards.</summary>
public interface ITargetUI
{
    bool TapActive { get; }

    SelectType selectType { get; }

    int AbilityID { get; }

    /// <param name="number">How many to choose. All abilities use 100, which means any number.</param>
    void OpenTargetUI(IReadOnlyList<UnitParams> units, int number, int abilityID, SelectType type);

    /// <summary>Ids of the cards to keep.</summary>
    /// <param name="overTime">Whether time is up: then all are kept.</param>
    short[] SelectUid(bool overTime);

    void CloseTargetUI();
}

public enum SelectType
{
    Unit,
    Field,
    Card,
}
