namespace staticdata;

/// <summary>Pairs a card with its premium variant.</summary>
public sealed class CardAll : IStaticData
{
    public int ID;
    public int cardid;
    public int premium;
    public int premiumcardid; // Card id of the premium variant
}
