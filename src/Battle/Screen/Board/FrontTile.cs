using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Lights the rows that a side holds, one after another from its own edge, and then fades them.</summary>
sealed class FrontTile(RangeTileManager tileBase, Position fieldsize)
{
    const TileLayerLevel Level = TileLayerLevel.Field;

    /// <summary>The row where the first side's light starts. Rows that a board doesn't have take their time too.</summary>
    const int LastRow = 7;

    const float SecondsPerRow = 0.15f, EndSize = 0.95f, StartSize = 1.25f;

    public async Task FrontTileStart(Actor side, int departure, bool isMine)
    {
        if (departure == -1)
            return;
        var colour = isMine ? TileColor.COLOR_PLAYER : TileColor.COLOR_ENEMY;
        var rows = side == Actor.PLAYER
            ? Enumerable.Range(departure, Math.Max(0, LastRow - departure + 1)).Reverse().ToArray()
            : [.. Enumerable.Range(0, departure + 1)];
        foreach (var row in rows)
        {
            TileFront(colour, row);
            await Seconds(SecondsPerRow);
        }
        await Seconds(0.25f);
        foreach (var row in rows)
            TileFront(colour, row);
        await Seconds(1);
        FadeAll();
    }

    void TileFront(TileColor colour, int row)
    {
        if (row >= fieldsize.y)
            return;
        for (var x = 0; x < fieldsize.x; x++)
        {
            tileBase.SetBattleFieldColor(colour, new(x, row), Level);
            if (tileBase.GetTileSprite(x, row, Level) is not { } tile)
                continue;
            tile.Tint = Color.White;
            tile.Node.Size = new(StartSize);
            tile.Node.Resize(new(EndSize), 0.25f);
        }
    }

    void FadeAll()
    {
        for (var x = 0; x < fieldsize.x; x++)
        {
            for (var y = 0; y < fieldsize.y; y++)
            {
                if (tileBase.GetTileSprite(x, y, Level) is { } tile)
                    tile.Run(() => FadeOut(tile));
            }
        }
    }

    static async Task FadeOut(Image tile)
    {
        if (!await tile.Fade(0, 0.5f))
            return;
        tile.Node.Active = false;
        tile.Tint = Color.White;
    }
}
