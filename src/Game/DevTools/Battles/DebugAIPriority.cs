using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// Colours each cell by the computer's rating of the best move there for the side on turn: with a card, or with a unit.
/// </summary>
sealed class DebugAIPriority : BattlePart
{
    readonly DebugTile[,] cards, units;

    public DebugAIPriority(Node node) : base(node)
    {
        (cards, units) = (CreateLayer(), CreateLayer());
        Show(null);
    }

    /// <summary>Rates the whole board again, and shows the ratings for cards or for units.</summary>
    public void Update(bool forCards)
    {
        var side = GameManager.game.data.currentPlayer;
        // A human side has no AI pattern, and can't be rated without one.
        if (side.aiPattern is null)
            side.SetAIPattern(SD.sd_AIPattern[0]);
        var computer = new NewAI(GameManager.game, side.actor, recordDetails: true);
        computer.DoOperation();
        var size = BattleField.GetFieldSize();
        var (put, act) = (new int[size.x, size.y], new int[size.x, size.y]);
        foreach (var candidate in computer.var_oper.OfType<abstractTryBoardLocator>().Where(static candidate => !candidate.disabled))
        {
            var layer = candidate is tryPutOper ? put : act;
            ref var rating = ref layer[candidate.pos.x, candidate.pos.y];
            rating = Math.Max(rating, candidate.weight);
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

    DebugTile[,] CreateLayer()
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
