using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Makes one of the player's moves by taps, as soon as that is possible.</summary>
sealed class OneMove(TourPlayer player) : BattlePart(new("Move", player.Stage.Root))
{
    /// <param name="cardOrCell">A cell such as "c3", or the name of a card in the hand.</param>
    /// <param name="targetCell">A cell; a1 is the far left corner as seen by the player who began.</param>
    public async Task Make(string cardOrCell, string targetCell)
    {
        await player.Until(() => IsReady, "the player's turn never came");
        await TapAt(ParseCell(cardOrCell) is { } start ? GetTapPosition(start) : GetTapPosition(cardOrCell));
        await TapAt(GetTapPosition(ParseCell(targetCell) ?? throw new Failure($"There is no cell {targetCell}.")));
        await TapAt(GetTapPosition(ParseCell(targetCell)!.Value));
        Node.Destroy();
    }

    bool IsReady => BattleData.turnPlayer == BattleData.myActor && InitializeDraw.CheckFinish() && BattleCommandManager.IsEmpty && BattleCommandManager.EndCommand();

    static Position? ParseCell(string word) => word is [>= 'a' and <= 'j' and var column, >= '1' and <= '8' and var row] ? new(column - 'a', row - '1') : null;

    Vector2 GetTapPosition(Position cell) => BattleField.GetField(cell)!.Node.Bounds.Center;

    /// <summary>Only the left part of a card is visible.</summary>
    Vector2 GetTapPosition(string card)
    {
        var held = CanvasCardUI.MyHand.FirstOrDefault(unit => unit.GetCardData().name == card) ?? throw new Failure($"{card} is not in the hand.");
        return held.GetView().Node.Bounds.Center - new Vector2(held.GetView().Node.Bounds.Width / 4, 0);
    }

    async Task TapAt(Vector2 position)
    {
        await player.BeginPressAt(position);
        await player.Release();
        await Seconds(0.35f);
    }
}
