using QaGameLib.BattleCore;

namespace Morvesk.Server;

static class CardExtensions
{
    /// <summary>Only units and spells of a card pack can be sold for points and made out of them.</summary>
    public static bool IsTradable(this Card card) => card.attribute is not (Soldier.Leader or Soldier.Treasure) && card.pack != 0;

    public static Card? FindCard(this DATAPOOL data, int id) => Array.Find(data.sd_Card, card => card.ID == id);
}
