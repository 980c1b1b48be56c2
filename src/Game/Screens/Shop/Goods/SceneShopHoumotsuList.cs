namespace Morvesk;

/// <summary>Treasures sold for merit.</summary>
public sealed class SceneShopHoumotsuList(Node node) : SceneHomeShopItem(node, static list => new HoumotsuItem(list));
