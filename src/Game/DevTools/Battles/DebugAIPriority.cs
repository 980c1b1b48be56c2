using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// Colours each cell by what the computer would think it worth for the side on turn: for its cards, or for its units. The heaviest thing counts that it could do there.
/// </summary>
sealed class DebugAIPriority : BattlePart
{
    readonly DebugTile[,] cards, units;

    public DebugAIPriority(Node node) : base(node)
    {
        (cards, units) = (Layer(), Layer());
        Show(null);
    }

    /// <summary>Weighs the whole board again, and shows one of the two layers.</summary>
    public void Update(bool forCards)
    {
        var side = GameManager.game.data.currentPlayer;
        // The computer has no opinion on the moves of people, until it is asked.
        if (side.aiPattern is null)
            side.AskComputer(SD.sd_AIPattern[0]);
        var computer = new NewAI(GameManager.game, side.actor, explains: true);
        computer.DoOperation();
        var size = BattleField.GetFieldSize();
        var (put, act) = (new int[size.x, size.y], new int[size.x, size.y]);
        foreach (var candidate in computer.var_oper.OfType<abstractTryBoardLocator>().Where(static candidate => !candidate.disabled))
        {
            var layer = candidate is tryPutOper ? put : act;
            ref var worth = ref layer[candidate.pos.x, candidate.pos.y];
            worth = Math.Max(worth, candidate.weight);
        }
        UpdatePriority(put);
        UpdatePriorityA(act);
        Show(forCards ? cards : units);
    }

    public void Hide() => Show(null);

    void UpdatePriority(int[,] priority) => Colour(cards, priority);

    void UpdatePriorityA(int[,] priority) => Colour(units, priority);

    void Show(DebugTile[,]? shown)
    {
        foreach (var layer in (DebugTile[][,])[cards, units])
        {
            foreach (var tile in layer)
                tile.Node.Active = layer == shown;
        }
    }

    DebugTile[,] Layer()
    {
        var size = BattleField.GetFieldSize();
        var tiles = new DebugTile[size.x, size.y];
        for (var x = 0; x < size.x; x++)
        {
            for (var y = 0; y < size.y; y++)
                tiles[x, y] = new(BattleField.GetField(new Position(x, y))!.Node);
        }
        return tiles;
    }

    static void Colour(DebugTile[,] tiles, int[,] priority)
    {
        var max = priority.Cast<int>().Max();
        for (var x = 0; x < tiles.GetLength(0); x++)
        {
            for (var y = 0; y < tiles.GetLength(1); y++)
                tiles[x, y].SetColor(priority[x, y], max);
        }
    }
}
