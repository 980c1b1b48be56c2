namespace Morvesk.Content.Texts.Shop;

/// <summary>The end date of permanent offers.</summary>
static class PermanentOffer
{
    /// <summary>New Year 2100 in epoch seconds. With 0, the countdown of an offer would be over.</summary>
    public const long End = 4102444800;
}
