using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The stands and brackets below the units.</summary>
public interface IFieldUnitCursor
{
    void SetFieldCursor();

    void SetSelectCursor(int index, Position cell);
}
