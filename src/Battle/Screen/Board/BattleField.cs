using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// The board as the player sees it, with their own home row nearest. It knows where everything is, colours the cells, and remembers
/// where the selected unit or card may go.
/// </summary>
sealed partial class BattleField : BattlePart, IBattleField
{
    /// <summary>Width and depth of a cell in the world.</summary>
    public const float CellSize = 2;

    /// <summary>With this many rows, the board needs no shift to be centred in the world.</summary>
    const int AJUST_HEIGHT = 5;

    /// <summary>Width of the table's edge around the cells.</summary>
    const float FrameWidth = 0.3f;

    /// <summary>Loaded before the battle, like all lights, so that touches get an immediate response.</summary>
    static readonly string[] Marks =
        ["mark-closed", "mark-break", "mark-back", "tooltip", "ring-own", "ring-own-done", "ring-other", "ring-other-done"];

    readonly Node fieldParent, tileParent;
    BoardCell[,] cells = new BoardCell[0, 0];
    RangeTileManager tileBase = null!;
    FrontTile frontTile = null!;
    TerrainEffect terrainEffect = null!;
    QaBoard qaBoard = null!;

    public BattleField(Node node) : base(node)
    {
        Stage.Register<IBattleField>(this);
        Stage.Register(this);
        // Elements added to the world later are drawn over the cells.
        fieldParent = new("fieldparent", CameraUtil.World) { Scale = new(CellSize) };
        tileParent = new("tileParent", fieldParent);
        foreach (var picture in (IEnumerable<string>)[.. RangeTileManager.Pictures, .. Marks])
            Node.GetInParents<SceneBase>()!.DelayOpeningUntil(Run(() => Stage.Assets.Load<Sprite>("", picture)));
    }

    public RangeTileManager GetTileBase => tileBase;

    Actor MySide => BattleData.myActor;

    /// <summary>Builds the board for a new battle.</summary>
    public void Initialize()
    {
        qaBoard = GameManager.game.data.board;
        var size = qaBoard.boardSize;
        fieldParent.LocalPosition = new(0, 0, GetBoardOffset(size.y));
        cells = new BoardCell[size.x, size.y];
        foreach (var cell in qaBoard.boardData)
        {
            var boardCell = cells[cell.pos.x, cell.pos.y] = new(tileParent, cell, GetLocalPosition(cell.pos, size));
            if (cell.pos.y == GetHomeRow(MySide) || cell.pos.y == GetHomeRow(BattleData.enemyActor))
                boardCell.MarkHomeRow(cell.pos.y == GetHomeRow(MySide));
        }

        tileBase = new(cells);
        frontTile = new(tileBase, size);
        terrainEffect = new(cells);
        var corner = GetBattleFiledPosition(new(0, 0));
        var opposite = GetBattleFiledPosition(new(size.x - 1, size.y - 1));
        var (one, other) = (new Vector2(corner.X, corner.Z), new Vector2(opposite.X, opposite.Z));
        var edge = new Vector2(CellSize / 2 + FrameWidth);
        var table = Rect.Between(Vector2.Min(one, other) - edge, Vector2.Max(one, other) + edge);
        StageSpawnController.SetFrame(table);
        CameraUtil.ResetView(table);
        FieldUnitCursor.Initialize();
        _ = Run(StageEffect.EffectPlay);
        foreach (var cell in qaBoard.boardData)
            _ = Run(() => terrainEffect.SetTerrain(cell, isNew: false));
    }

    public Position GetFieldSize() => qaBoard.boardSize;

    /// <summary>The cell, or none outside the board.</summary>
    public BoardCell? GetField(Position cell) => IsOnBoard(cell) ? cells[cell.x, cell.y] : null;

    /// <summary>The cell that contains an element of the screen.</summary>
    public BoardCell? GetField(Node element) => element.GetInParents<BoardCell>();

    /// <summary>The centre of a cell in the world.</summary>
    public Vector3 GetBattleFiledPosition(Position cell) => cells[cell.x, cell.y].Node.WorldPosition;

    public Task FrontTile(Actor side, int row) => frontTile.FrontTileStart(side, row, side == MySide);

    public Task SetTerrain(QaBoardObject cell) => terrainEffect.SetTerrain(cell, isNew: true);

    public void ClearField() => tileBase.ClearField();

    public void ClearField(TileLayerLevel layer) => tileBase.ClearField(layer);

    public void SetTileColor(TileColor colour, Position cell, TileLayerLevel layer) => tileBase.SetBattleFieldColor(colour, cell, layer);

    bool IsOnBoard(Position cell) => cell.x >= 0 && cell.y >= 0 && cell.x < cells.GetLength(0) && cell.y < cells.GetLength(1);

    /// <summary>The row where a side starts.</summary>
    int GetHomeRow(Actor side) => side == Actor.PLAYER ? qaBoard.boardSize.y - 1 : 0;

    float GetBoardOffset(int rows) =>
        MySide == Actor.PLAYER ? rows - AJUST_HEIGHT : BattleSettings.boardType is 1 or 3 or 5 ? 0.9f : 0;

    /// <summary>In cells. The player of the second deck sees the board turned round.</summary>
    Vector3 GetLocalPosition(Position cell, Position size) => MySide == Actor.PLAYER
        ? new(cell.x - size.x / 2, 0, size.x / 2 - cell.y)
        : new(size.x / 2 - cell.x, 0, cell.y - size.y / 2);
}
