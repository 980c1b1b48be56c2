using QaGameLib.BattleCore;

namespace Morvesk.Server;

static class CardExtensions
{
    /// <summary>Only units and spells from card packs can be sold or created for points.</summary>
    public static bool CanBeSoldOrCreated(this Card card) => card.attribute is not (SoldierKind.Leader or SoldierKind.Treasure) && card.pack != 0;

    public static Card? FindCard(this DATAPOOL data, int id) => Array.Find(data.sd_Card, card => card.ID == id);
}
