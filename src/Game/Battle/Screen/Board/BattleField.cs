using QaGameLib.BattleCore;

namespace Morvesk;

sealed class BattleField : BattlePart, IBattleField
{
    public BattleField(Node node) : base(node)
    {
        Stage.Put<IBattleField>(this);
        Stage.Put(this);
    }

    public void ClearField()
    {
    }

    public void ClearField(TileLayerLevel layer)
    {
    }

    public void SetTileColor(TileColor colour, Position cell, TileLayerLevel layer)
    {
    }

    public void UpdateRenderRange(UnitParams unit, TileLayerLevel layer, bool onlyview, bool enemy, bool pre)
    {
    }

    public void ClearRangeMark()
    {
    }

    public void ReleaseCursor()
    {
    }

    public Task FrontTile(Actor side, int row) => Task.CompletedTask;

    public Task SetTerrain(QaBoardObject cell) => Task.CompletedTask;
}
