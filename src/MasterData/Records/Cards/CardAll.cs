namespace staticdata;

/// <summary>A card of the collection, and its premium variant if there is one.</summary>
public sealed class CardAll : IStaticData
{
    public int ID;
    public int cardid;
    public int premium;
    public int premiumcardid; // Card id of the premium variant
}
