namespace Morvesk;

/// <summary>Treasures for merit.</summary>
public sealed class SceneShopHoumotsuList(Node node) : SceneHomeShopItem(node, static list => new HoumotsuItem(list));
