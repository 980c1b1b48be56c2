namespace Morvesk.Content.Texts.Shop;

/// <summary>The end of offers that are there to stay.</summary>
static class Always
{
    /// <summary>New Year 2100 in epoch seconds. To the countdown of an offer, 0 would be long past.</summary>
    public const long End = 4102444800;
}
