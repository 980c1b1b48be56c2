using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// The board as the player sees it, his own home row nearest to him. It knows where everything stands, colours the cells, and remembers
/// which of them the chosen unit or card may go to.
/// </summary>
sealed partial class BattleField : BattlePart, IBattleField
{
    /// <summary>A cell is so wide and deep in the world.</summary>
    public const float CellSize = 2;

    /// <summary>With so many rows the board lies in the middle of the world by itself.</summary>
    const int AJUST_HEIGHT = 5;

    /// <summary>What of the table is seen around the cells.</summary>
    const float Frame = 0.3f;

    /// <summary>Loaded before the battle, like all lights: what answers a touch must not come late.</summary>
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
        Stage.Put<IBattleField>(this);
        Stage.Put(this);
        // What others lay into the world later lies on the cells.
        fieldParent = new("fieldparent", CameraUtil.World) { Scale = new(CellSize) };
        tileParent = new("tileParent", fieldParent);
        foreach (var picture in (IEnumerable<string>)[.. RangeTileManager.Pictures, .. Marks])
            Node.GetAbove<SceneBase>()!.WaitFor(Run(() => Stage.Assets.Load<Sprite>("", picture)));
    }

    public RangeTileManager GetTileBase => tileBase;

    Actor Mine => BattleData.myActor;

    /// <summary>Builds the board of the battle that begins.</summary>
    public void Initialize()
    {
        qaBoard = GameManager.game.data.board;
        var size = qaBoard.boardSize;
        fieldParent.LocalPosition = new(0, 0, Shift(size.y));
        cells = new BoardCell[size.x, size.y];
        foreach (var board in qaBoard.boardData)
        {
            var cell = cells[board.pos.x, board.pos.y] = new(tileParent, board, LocalPosition(board.pos, size));
            if (board.pos.y == HomeRow(Mine) || board.pos.y == HomeRow(BattleData.enemyActor))
                cell.MarkHome(board.pos.y == HomeRow(Mine));
        }

        tileBase = new(cells);
        frontTile = new(tileBase, size);
        terrainEffect = new(cells);
        var corner = GetBattleFiledPosition(new(0, 0));
        var opposite = GetBattleFiledPosition(new(size.x - 1, size.y - 1));
        var (one, other) = (new Vector2(corner.X, corner.Z), new Vector2(opposite.X, opposite.Z));
        var edge = new Vector2(CellSize / 2 + Frame);
        var table = Rect.Between(Vector2.Min(one, other) - edge, Vector2.Max(one, other) + edge);
        StageSpawnController.FrameSet(table);
        CameraUtil.ResetView(table);
        FieldUnitCursor.Initialize();
        _ = Run(StageEffect.EffectPlay);
        foreach (var board in qaBoard.boardData)
            _ = Run(() => terrainEffect.SetTerrain(board, comes: false));
    }

    public Position GetFieldSize() => qaBoard.boardSize;

    /// <summary>The cell, or none beside the board.</summary>
    public BoardCell? GetField(Position cell) => IsOnBoard(cell) ? cells[cell.x, cell.y] : null;

    /// <summary>The cell to which an element of the screen belongs.</summary>
    public BoardCell? GetField(Node element) => element.GetAbove<BoardCell>();

    /// <summary>The middle of a cell in the world.</summary>
    public Vector3 GetBattleFiledPosition(Position cell) => cells[cell.x, cell.y].Node.WorldPosition;

    public Task FrontTile(Actor side, int row) => frontTile.FrontTileStart(side, row, side == Mine);

    public Task SetTerrain(QaBoardObject cell) => terrainEffect.SetTerrain(cell, comes: true);

    public void ClearField() => tileBase.ClearField();

    public void ClearField(TileLayerLevel layer) => tileBase.ClearField(layer);

    public void SetTileColor(TileColor colour, Position cell, TileLayerLevel layer) => tileBase.SetBattleFieldColor(colour, cell, layer);

    bool IsOnBoard(Position cell) => cell.x >= 0 && cell.y >= 0 && cell.x < cells.GetLength(0) && cell.y < cells.GetLength(1);

    /// <summary>Where a side begins.</summary>
    int HomeRow(Actor side) => side == Actor.PLAYER ? qaBoard.boardSize.y - 1 : 0;

    float Shift(int rows) =>
        Mine == Actor.PLAYER ? rows - AJUST_HEIGHT : BattleSettings.boardType is 1 or 3 or 5 ? 0.9f : 0;

    /// <summary>In cells. Whoever plays the second deck sees the board turned round.</summary>
    Vector3 LocalPosition(Position cell, Position size) => Mine == Actor.PLAYER
        ? new(cell.x - size.x / 2, 0, size.x / 2 - cell.y)
        : new(size.x / 2 - cell.x, 0, cell.y - size.y / 2);
}
