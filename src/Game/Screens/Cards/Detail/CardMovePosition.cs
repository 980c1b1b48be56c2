using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// Where a soldier type can move, strike and shoot, relative to its own cell. Ahead is up. The marks differ in shape and can share a cell.
/// </summary>
public sealed class CardMovePosition : GameComponent
{
    readonly List<Node> rangeCells = [];
    readonly Node moveParent;
    readonly Node attackParent;

    public CardMovePosition(Node parent) : base(parent.Box(7 * 24, 7 * 24, "Reach"))
    {
        moveParent = Node.Box(0, 0, "Moves");
        attackParent = Node.Box(0, 0, "Attacks");
        Node.Picture("reach-own", iconW, iconH);
    }

    /// <summary>The size of a cell.</summary>
    public float iconW { get; init; } = 24;

    /// <inheritdoc cref="iconW"/>
    public float iconH { get; init; } = 24;

    /// <param name="type">The card's soldier type.</param>
    public void SetPosition(int type)
    {
        Clear();
        foreach (var cell in SD.sd_BattleRuleMove.Where(row => row.type == type).SelectMany(row => row.pos).Where(cell => (cell.x, cell.y) != default))
        {
            Mark(moveParent, "reach-move", cell.x, cell.y);
            Mark(attackParent, "reach-strike", cell.x, cell.y);
            SetExtendRange(type, cell.x, cell.y);
        }
        MarkShots(type, 0, 0);
    }

    /// <summary>Shows the cells around a unit that a skill reaches.</summary>
    public void SetSkillReach(IEnumerable<staticdata.GridPoint> cells)
    {
        Clear();
        foreach (var cell in cells)
            Mark(attackParent, "reach-shot", cell.x, cell.y);
    }

    /// <summary>Adds the cells that the type can shoot at after moving to a cell.</summary>
    public void SetExtendRange(int type, int posx, int posy)
    {
        if (type == SoldierKind.MountedArchers)
            MarkShots(type, posx, posy);
    }

    void Clear()
    {
        rangeCells.ForEach(mark => mark.Destroy());
        rangeCells.Clear();
    }

    void MarkShots(int type, int posx, int posy)
    {
        foreach (var cell in SD.sd_BattleRuleRangeAttack.Where(row => row.type == type).SelectMany(row => row.pos).Where(cell => (cell.x, cell.y) != default))
            Mark(attackParent, "reach-shot", cell.x + posx, cell.y + posy);
    }

    void Mark(Node parent, string picture, int x, int y)
    {
        var mark = parent.Picture(picture, iconW, iconH).Node;
        (mark.Name, mark.Position) = (picture, new Vector2(x * iconW, -y * iconH));
        rangeCells.Add(mark);
    }
}
