using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Loads the pictures of cards.</summary>
public interface IUnitDataLoder
{
    Task LoadSleeve(QaPlayer player, QaPlayer enemy);

    Task LoadUnitGraphic(QaUnitParam card);
}
