using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Shows the terrain on the cells: fire, water, fences. After half its time, terrain can look worn.</summary>
sealed class TerrainEffect(BoardCell[,] cells)
{
    readonly Dictionary<Position, (GroundModel Model, int ID)> shown = [];

    /// <param name="isNew">Whether it is new, rather than there from the start.</param>
    public async Task SetTerrain(QaBoardObject boardObject, bool isNew)
    {
        var (ground, cell) = (boardObject.sdata, boardObject.pos);
        if (ground.ID == 0)
        {
            EndTerrain(cell);
            return;
        }
        var model = new GroundModel(cells[cell.x, cell.y], ground);
        await model.Load(boardObject.turn <= boardObject.maxturn / 2 && ground.model_elapsed.Length > 0 ? ground.Asset_Elapsed() : ground.Asset());
        if (isNew && (!shown.TryGetValue(cell, out var before) || before.ID != ground.ID))
            model.Appear();
        EndTerrain(cell);
        shown[cell] = (model, ground.ID);
    }

    void EndTerrain(Position cell)
    {
        if (shown.Remove(cell, out var gone))
            _ = gone.Model.Run(gone.Model.Disappear);
    }
}
