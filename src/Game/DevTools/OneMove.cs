using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Makes one of the player's moves by taps, as soon as that is possible.</summary>
sealed class OneMove(TourPlayer player) : BattlePart(new("Move", player.Stage.Root))
{
    /// <param name="who">A cell such as "c3", or the name of a card in the hand.</param>
    /// <param name="target">A cell; a1 is the far left corner as seen by the player who began.</param>
    public async Task Make(string who, string target)
    {
        await player.Until(() => IsReady, "the player's turn never came");
        await TapOn(CellOf(who) is { } start ? PlaceOf(start) : PlaceOf(who));
        await TapOn(PlaceOf(CellOf(target) ?? throw new Failure($"There is no cell {target}.")));
        await TapOn(PlaceOf(CellOf(target)!.Value));
        Node.Destroy();
    }

    bool IsReady => BattleData.turnPlayer == BattleData.myActor && InitializeDraw.CheckFinish() && BattleCommandManager.IsEmpty && BattleCommandManager.EndCommand();

    static Position? CellOf(string word) => word is [>= 'a' and <= 'j' and var column, >= '1' and <= '8' and var row] ? new(column - 'a', row - '1') : null;

    Vector2 PlaceOf(Position cell) => BattleField.GetField(cell)!.Node.Bounds.Center;

    /// <summary>Only the left part of a card is visible.</summary>
    Vector2 PlaceOf(string card)
    {
        var held = CanvasCardUI.GoUnitsB.FirstOrDefault(unit => unit.GetCardData().name == card) ?? throw new Failure($"{card} is not in the hand.");
        return held.Look().Node.Bounds.Center - new Vector2(held.Look().Node.Bounds.Width / 4, 0);
    }

    async Task TapOn(Vector2 place)
    {
        await player.PressAt(place);
        await player.Release();
        await Seconds(0.35f);
    }
}
