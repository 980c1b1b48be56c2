using staticdata;

namespace Morvesk;

// The backs of the cards.
public sealed partial class RPCDeck
{
    /// <summary>The sleeves that the player owns; null before the server has listed them.</summary>
    public ItemSleeve[]? GetSleeveList() => DATA.sleeve_list is not { } owned ? null : Array.FindAll(SD.sd_ItemSleeve, row => owned.Contains(row.ID));

    /// <summary>A deck without a sleeve shows the first one.</summary>
    public ItemSleeve? GetSleeveData(int sleeveid) => Array.Find(SD.sd_ItemSleeve, row => row.ID == (sleeveid == 0 ? FirstSleeve : sleeveid));

    public static string GetSleeveGraID(ItemSleeve sleevedata) => sleevedata.gra_id;

    public int GetSleeveNum() => SD.sd_ItemSleeve.Length;

    public ItemSleeve? GetSleeveDataFromIndex(int index) => SD.sd_ItemSleeve.ElementAtOrDefault(index);
}
