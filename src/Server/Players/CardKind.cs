namespace Morvesk.Server;

/// <summary>Cards that are no units, told by their attribute.</summary>
static class CardKind
{
    public const int Leader = 1;
    public const int Treasure = 9999;

    /// <summary>Only units and spells of a card pack can be sold for points and made out of them.</summary>
    public static bool IsTradable(this Card card) => card.attribute is not (Leader or Treasure) && card.pack != 0;

    public static Card? FindCard(this DATAPOOL data, int id) => Array.Find(data.sd_Card, card => card.ID == id);
}
