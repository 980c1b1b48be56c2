namespace Morvesk;

/// <summary>The choice of targets.</summary>
public interface ITargetUI
{
    bool TapActive { get; }

    SelectType selectType { get; }

    int AbilityID { get; }

    /// <param name="number">How many to choose; 100 for any number.</param>
    void OpenTargetUI(IReadOnlyList<UnitParams> units, int number, int abilityID, SelectType type);

    /// <summary>What has been chosen.</summary>
    /// <param name="overTime">Time is up: fills the choice with what is offered first.</param>
    short[] SelectUid(bool overTime);

    void CloseTargetUI();
}

public enum SelectType
{
    Unit,
    Field,
    Card,
}
