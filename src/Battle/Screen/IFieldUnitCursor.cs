using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The rings below the units.</summary>
public interface IFieldUnitCursor
{
    void SetFieldCursor();

    void SetSelectCursor(int index, Position cell);
}
