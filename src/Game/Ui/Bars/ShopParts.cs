namespace Morvesk;

/// <summary>Records that the screens of the shop hand to each other.</summary>
public static partial class ShopParts
{
    /// <summary>The pages of the shop.</summary>
    public enum ShopType { Default = -1, Customize = 1, BuyCard = 2, Houmotsu = 3 }
}
