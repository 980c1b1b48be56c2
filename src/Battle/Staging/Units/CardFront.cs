using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The picture and numbers of a card. They fill a node that must be as large as <see cref="Size"/>.</summary>
sealed class CardFront
{
    public static readonly Vector2 Size = new(74, 99);

    const float Left = -26, Right = 25, Top = 35, Bottom = -37, SignSize = 20;

    readonly Image picture, type;
    readonly StatPlate cost, attack, health;
    UnitParams? unit;

    public CardFront(Node node)
    {
        picture = new(new Node("Picture", node).Fill()) { TakesInput = false };
        type = node.Picture(SignSize, SignSize);
        attack = new(node, "stat-attack");
        health = new(node, "stat-health");
        cost = new(node, "stat-cost") { Position = new(Left, Top) };
        ViewParams(false);
    }

    public void Show(UnitParams card)
    {
        unit = card;
        picture.Show(card.GetCardData().AssetBundleCard(), $"{card.GetCardData().AssetCard()}_hand");
        type.Show("", SoldierSigns.GetBadge(card.GetCardData().attribute, isOwn: true));
        attack.Node.Active = health.Node.Active = !card.IsSpell;
        UpdateParam(card.ShownRecord);
    }

    /// <summary>In the hand the next card covers the right part, so all numbers are on the left edge there.</summary>
    public void ViewParams(bool hand)
    {
        attack.Position = new(Left, hand ? Bottom + 22 : Bottom);
        health.Position = new(hand ? Left : Right, Bottom);
        type.Node.Position = hand ? new(Left, Top - 22) : new(Right, Top);
    }

    public void UpdateParam(QaUnitParam record)
    {
        cost.Show(record.cost, record.sdata.cost, isCost: true);
        attack.Show(record.ATK(), record.maxatk);
        health.Show(record.HP(), record.maxhp);
    }
}
