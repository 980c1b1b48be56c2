using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>One cell of the board: its ground, with lights, marks and terrain on it. It receives all touches there.</summary>
sealed class BoardCell : GameComponent
{
    /// <summary>The ground's share of the cell's width; the rest is frame.</summary>
    public const float GroundFraction = 0.95f;

    readonly Image ground;

    public BoardCell(Node parent, QaBoardObject cell, Vector3 position)
        : base(new Node($"Field_{cell.pos.x}_{cell.pos.y}", parent) { Size = Vector2.One, Rotation = new(90, 0, 0), LocalPosition = position })
    {
        boardObject = cell;
        ground = new(new Node("Ground", Node) { Size = new(GroundFraction) });
        ground.Show("", (cell.pos.x + cell.pos.y) % 2 == 0 ? "cell" : "cell-dark");
        _ = new CustomButtonEvent(Node)
        {
            use_OnPointerDown = true, use_OnPointerUp = true,
            use_OnBeginDrag = true, use_OnDrag = true, use_OnEndDrag = true, use_OnDrop = true,
        };
    }

    /// <summary>The engine's data about the terrain on the cell.</summary>
    public QaBoardObject boardObject { get; }

    /// <summary>Adds the border of a side's home row to the ground.</summary>
    public void MarkHomeRow(bool isOwn) =>
        new Image(new Node("Home", ground.Node).Fill()) { TakesInput = false }.Show("stage-bundle@v0", isOwn ? "bounceblue" : "bouncered");
}
