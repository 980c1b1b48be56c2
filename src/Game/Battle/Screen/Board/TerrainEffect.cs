using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Shows what lies on the cells: fire, water, fences. What has lain there for half its time looks it.</summary>
sealed class TerrainEffect(BoardCell[,] cells)
{
    readonly Dictionary<Position, Image> shown = [];

    public async Task SetTerrain(QaBoardObject board)
    {
        var ground = board.sdata;
        if (ground.ID == 0)
        {
            EndTerrain(board.pos);
            return;
        }
        var cell = cells[board.pos.x, board.pos.y];
        var picture = new Image(new Node("TerrainEffect", cell.Node) { Size = new(0.95f) }) { TakesInput = false };
        var name = board.turn == board.maxturn / 2 && ground.model_elapsed.Length > 0 ? ground.Asset_Elapsed() : ground.Asset();
        await picture.Load(ground.AssetBundle(), name);
        EndTerrain(board.pos);
        shown[board.pos] = picture;
    }

    void EndTerrain(Position cell)
    {
        if (!shown.Remove(cell, out var picture))
            return;
        picture.Run(async () =>
        {
            await picture.Fade(0, 0.3f);
            picture.Node.Destroy();
        });
    }
}
